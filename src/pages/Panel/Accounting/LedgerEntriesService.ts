import { generateId } from '#/core/generateId';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { endpoints } from '#/network/apiEndpoints';
import { RequestError } from '#/network/errors';
import { NetworkRequest } from '#/network/NetworkRequest';
import { NetworkService } from '#/network/NetworkService';
import { Lease } from '#/pages/Panel/Lease/Lease';

const { ledgerEntries, receivePayments } = endpoints;

/** What a payment or a deposit charge answers. */
interface Entered {
  ledgerEntryId: number;
}

/** An open charge that a payment can settle. */
export interface OpenCharge {
  id: number;
  spaceName?: string | null;
  dueDate: string;
  amount: number;
}

export interface CreditOptions {
  paymentMethodOptions?: string[];
  referenceDebitLedgerOptions?: OpenCharge[];
}

export interface ChargeCategory {
  id: number;
  categoryName: string;
}

/** It must not arrive twice: should the app end before the answer, its user is asked to look. */
const enter = async (
  leaseId: number,
  endpoint: string,
  bodyParams: object,
  options: { needsReply?: boolean; actionQueueKey?: string },
) =>
  NetworkService.sendResource<Entered>({
    about: await new DataService(Lease).nameOf(leaseId),
    method: 'POST',
    endpoint,
    bodyParams,
    queueIfOffline: true,
    ...options,
  });

const paymentKey = (leaseId: number) => `ADD_PAYMENT_${leaseId}_${generateId()}`;

/** The charges and payments of single leases. */
export const LedgerEntriesService = {
  /** Answers `QUEUED` when the payment waits for the connection: each payment under a key of its own. */
  addPayment: (leaseId: number, bodyParams: object) =>
    enter(leaseId, ledgerEntries.manualPayment(leaseId), bodyParams, { actionQueueKey: paymentKey(leaseId) }),

  createDepositCharge: (leaseId: number, bodyParams: object) =>
    enter(leaseId, receivePayments.createDepositCharge(leaseId), bodyParams, {
      needsReply: true,
      actionQueueKey: `CREATE_DEPOSIT_CHARGE_${leaseId}`,
    }),

  receiveDepositPayment: (leaseId: number, bodyParams: object) =>
    enter(leaseId, ledgerEntries.manualPayment(leaseId), bodyParams, {
      needsReply: true,
      actionQueueKey: paymentKey(leaseId),
    }),

  /** What a payment can be made with and for. Rent and deposits are kept apart, so that neither settles the other. */
  fetchCreditOptions: (leaseId: number, isDepositPayment: boolean): Promise<CreditOptions> =>
    NetworkService.getResource({
      save: true,
      endpoint: ledgerEntries.createOptions(leaseId),
      id: leaseId,
      storageKey: isDepositPayment ? 'DEPOSIT_CREDIT_OPTIONS' : 'RENT_CREDIT_OPTIONS',
      queryParams: { isManualCharge: false, ...(isDepositPayment && { isDepositPayment }) },
      toState(reply: CreditOptions | null) {
        if (!reply) throw new RequestError(strings.errors.internetRequired);
        return reply;
      },
    }),

  async fetchChargeCategories(leaseId: number): Promise<ChargeCategory[]> {
    const reply = await new NetworkRequest(ledgerEntries.createOptionsDebit(leaseId)).prepare().execute();
    return reply.customChargeCategoryOptions ?? [];
  },
};
