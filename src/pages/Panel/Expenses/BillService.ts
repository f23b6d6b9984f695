import { dayjs } from '#/core/dates';
import { momentToDateTimeObject } from '#/core/formats';
import type { FileContent } from '#/core/records/FileContent';
import type { PickedFile } from '#/core/records/PickedFile';
import { DataService } from '#/frame/DataService';
import type { Method } from '#/network/apiEndpoints';
import { endpoints } from '#/network/apiEndpoints';
import { createRecord } from '#/network/createRecord';
import { NetworkRequest } from '#/network/NetworkRequest';
import { NetworkService } from '#/network/NetworkService';
import type { ToBody } from '#/network/writes';
import type { BillJson } from './Bill';
import { Bill } from './Bill';
import { BillPayment } from './BillPayment';

const { bills, billPayments } = endpoints;

const dayParts = (day?: string | null) => (day ? momentToDateTimeObject(day, true) : null);

export type Payor = 'Owner' | 'PropertyManagement';
export type Payee = 'Vendor' | 'PropertyManagement' | 'CondoAssociation';

export interface BillBuilding {
  id: number;
  name: string;
  isCondo?: boolean;
}

export interface BillUnit {
  id: number;
  name: string;
}

export interface BillOptions {
  availableExpenseCategories?: {
    id: number;
    expenseCategoryName: string;
    expenseSubCategories?: { id: number; expenseSubCategoryName: string }[];
  }[];
  availablePaymentMethodOptions?: string[];
  availableProjects?: { id: number; projectName: string; projectBuildings?: { id: number }[] }[];
  availableVendors?: { id: number; vendorName: string }[];
}

export interface Tax {
  id: number;
  name: string;
  /** A fraction: 0.05 is 5 %. */
  rate: number;
}

export interface TaxOptions {
  availableTaxGroups?: { id: number; name: string; taxInfoList: Tax[] }[];
  availableTaxes?: Tax[];
}

/** Whole, with its days in parts; without a ticket it has no such field. */
export const savedBill: ToBody<BillJson> = (newest, edit) => {
  const { issueId, ...bill } = edit(newest);
  return {
    ...bill,
    ...(issueId && { issueId }),
    dueDateDto: dayParts(bill.dueDate),
    billingDateDto: dayParts(bill.billingDate),
  };
};

/** What a bill owes at the moment of paying. */
export interface PaymentProposal {
  amountOwing: number;
  totalAmount?: number;
  amountPaid?: number;
  notAppliedPaymentAmount?: number;
  paymentMethodOptions?: string[];
}

const get = <Reply>(endpoint: string, params?: object) =>
  new NetworkRequest(endpoint).prepare({ params: params as any }).execute<Reply>();

/** Bills are never queued: who approves or pays one wants to know that it has happened. */
const send = <Reply>(endpoint: string, bodyParams?: object, method: Method = 'POST') =>
  NetworkService.sendResource<Reply>({ method, endpoint, bodyParams, needsReply: true });

/** Which taxes hold, and which vendors work in a building, depends on the day. */
const today = () => {
  const { day, month, year } = momentToDateTimeObject(dayjs());
  return { day, month, year };
};

export const BillService = {
  createOptions: async () => (await get<{ data: BillOptions }>(bills.createOptions)).data ?? {},
  fetchBuildings: async (payor: Payor) =>
    (await get<{ list: BillBuilding[] }>(bills.createOptionsBuildings(payor))).list ?? [],
  fetchUnits: async (buildingId: number) =>
    (
      await get<{ data: { availableUnits?: BillUnit[]; vendorsInBuilding?: number[] } }>(
        bills.fetchUnitsByBuildingPayeePayor(buildingId, 'PropertyManagement', 'Vendor'),
        today(),
      )
    ).data ?? {},
  /** Each vendor has taxes of its own; all other payees share theirs. */
  fetchTaxes: async (payor: Payor, payee: Payee, vendorId: number | null) =>
    (
      await (payee === 'Vendor'
        ? get<{ data: TaxOptions }>(
            bills.expensesBillsCreateOptsPayeeVendors(vendorId!, payor, payee),
            today(),
          )
        : get<{ data: TaxOptions }>(bills.expensesBillsCreateOptsPayeePM(payor, payee)))
    ).data ?? {},

  uploadReceipt: (content: PickedFile) =>
    NetworkService.upload({ uploadEndpoint: bills.uploadReceipt, partName: 'file', content }),
  createBill: (bodyParams: object) =>
    createRecord({ endpoint: bills.createBill, key: 'CREATE_BILL', bodyParams, needsReply: true }),
  /** Null takes the ticket away. */
  changeTicket: (bill: BillJson, issueId: number | null) =>
    new DataService(Bill).save(bill.id, {
      endpoint: bills.updateBill,
      before: bill,
      after: { issueId },
      toBody: 'savedBill',
      // All that shows of the ticket comes with the next answer.
      shown: {},
      needsReply: true,
    }),
  exportBill: (id: number) => send<FileContent | null>(bills.exportBill(id), {}),

  approve: (id: number) => send(bills.approveBill(id)),
  deny: (id: number) => send(bills.denyBill(id)),
  revokeApproval: (id: number) => send(bills.revokeApprovedBill(id)),
  revokeDenial: (id: number) => send(bills.revokeDenyBill(id)),

  fetchPaymentProposal: async (id: number) =>
    (await get<{ data: PaymentProposal }>(bills.singlePaymentRequest(id))).data,
  /** Never waits, but must not arrive twice: should the app end before the answer, its user is asked to look. */
  enterPayment: async (id: number, bodyParams: object) =>
    NetworkService.sendResource({
      about: await new DataService(Bill).nameOf(id),
      method: 'POST',
      endpoint: bills.payments(id),
      bodyParams,
      queueIfOffline: true,
      needsReply: true,
      actionQueueKey: `PAY_BILL_${id}`,
    }),
  /** Waits for the connection if it must, and shows as cancelled at once. */
  async cancelPayment(id: number) {
    const service = new DataService(BillPayment);
    return service.send(id, {
      method: 'POST',
      endpoint: billPayments.cancelPayment,
      queueIfOffline: true,
      actionQueueKey: `CANCEL_PAYMENT_${id}`,
      shown: await service.editTo(id, { billPaymentStatus: 'Cancelled' }),
    });
  },
  cancelRecurringBill: (id: number) => send(bills.calcelRecurringBill(id)),
};
