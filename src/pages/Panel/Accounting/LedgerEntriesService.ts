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

/** The charges and payments of single leases. */
export const LedgerEntriesService = {
  /** Answers `QUEUED` when the payment waits for the connection: each payment under a key of its own. */
  addPayment: async (leaseId: number, bodyParams: object) =>
    NetworkService.sendResource<Entered>({
      about: await new DataService(Lease).nameOf(leaseId),
      method: 'POST',
      endpoint: ledgerEntries.manualPayment(leaseId),
      bodyParams,
      queueIfOffline: true,
      actionQueueKey: `ADD_PAYMENT_${leaseId}_${generateId()}`,
    }),

  createDepositCharge: (leaseId: number, bodyParams: object) =>
    NetworkService.sendResource<Entered>({
      method: 'POST',
      endpoint: receivePayments.createDepositCharge(leaseId),
      bodyParams,
      needsReply: true,
    }),

  receiveDepositPayment: (leaseId: number, bodyParams: object) =>
    NetworkService.sendResource<Entered>({
      method: 'POST',
      endpoint: ledgerEntries.manualPayment(leaseId),
      bodyParams,
      needsReply: true,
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
