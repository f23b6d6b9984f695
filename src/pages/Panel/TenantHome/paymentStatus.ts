import { getText } from '#/core/texts/strings';

type Status = string | null | undefined;

/** The card processor's words about one payment. */
export interface PaymentStatuses {
  paysafePurchaseStatus?: Status;
  paysafeAuthorizationStatus?: Status;
  paysafeRefundStatus?: Status;
  paysafeStandaloneCreditStatus?: Status;
}

const tones: Record<string, 'green' | 'blue' | 'orange'> = {
  completed: 'green',
  pending: 'blue',
  processing: 'blue',
  failed: 'orange',
  returned: 'orange',
  cancelled: 'orange',
};

const toneOf = (status: Status) => tones[status?.toLowerCase() ?? ''] ?? 'grey';

/** How one status reads and looks, whatever its letter case. One that is unknown keeps its own word. */
export function describeStatus(status: string, isRefund = false) {
  const key = status.toLowerCase();
  const text =
    (isRefund && getText(`leaseDetails.receipt.${key}Refund`)) ||
    getText(`enums.paymentStatus.${key}`) ||
    getText(`enums.status.${status}`) ||
    status;
  return { text, tone: toneOf(status) };
}

/** How an online payment stands. A failure wins over whatever else went well. */
export function paymentStatus(statuses: PaymentStatuses) {
  const payment = [statuses.paysafePurchaseStatus, statuses.paysafeAuthorizationStatus];
  const refund = [statuses.paysafeRefundStatus, statuses.paysafeStandaloneCreditStatus];
  const all = [...payment, ...refund];
  const told = all.find((status) => toneOf(status) === 'orange') ?? all.find(Boolean);
  return describeStatus(told || 'processing', !!told && !payment.includes(told));
}

/** A payment that the company entered is completed unless its status says otherwise. */
export const manualPaymentStatus = (status: Status) =>
  describeStatus(!status || status === 'Applied' ? 'completed' : status);
