import { endpoints } from '#/network/apiEndpoints';
import type { ListModel } from '#/network/ListModel';
import { NetworkRequest } from '#/network/NetworkRequest';
import type { PaymentStatuses } from './paymentStatus';

type Id = number | string;
type Text = string | null;

/** What the card processor and the server tell of one online payment. */
export interface Receipt extends PaymentStatuses {
  description?: Text;
  buildings?: Text;
  spaces?: Text;
  paymentAuthor?: Text;
  orderId?: Text;
  referenceNumber?: Text;
  authorisationCode?: Text;
  timeStamp?: Text;
  cardType?: Text;
  cardLastDigits?: Text;
  paymentMethod?: Text;
  amount?: number | null;
  onlinePaymentFee?: number | null;
  totalAmount?: number | null;
  merchantName?: Text;
  merchantUrl?: Text;
  transactionDescription?: Text;
  isDeposit?: boolean;
}

export interface ReceiptReply extends PaymentStatuses {
  /** Of an insurance policy. */
  id?: number;
  receipt?: Receipt | null;
  /** "R-5012": the last refund, whose ledger entry is 5012. */
  lastRefundLedgerEntryGeneratedId?: Text;
}

/** The receipt of one online payment, by the id of its ledger entry. */
export const LeaseReceipt = (leaseId: Id) =>
  ({
    baseUrl: `Leases/${leaseId}/LedgerEntries`,
    urlSuffix: 'OnlinePayment/RetrieveReceipt',
    detailsKey: `lease-receipt-${leaseId}`,
  }) satisfies ListModel;

export const LeaseForTenantService = {
  resendEmail: (leaseId: Id, entryId: Id) =>
    new NetworkRequest(endpoints.leases.resendEmail(leaseId, entryId)).prepare({ method: 'POST' }).execute(),
};
