import { NavigationManager } from '#/frame/NavigationManager';
import type { TenantTransaction } from './LeaseForTenant';

const charges = ['Charge', 'CustomCharge', 'WithholdDepositCharge', 'DepositCharge'];

export const isCharge = ({ transactionType }: TenantTransaction) => charges.includes(transactionType);

/** The page that shows a transaction: its receipt or invoice; none where there is nothing to open. */
export function pageOf(transaction: TenantTransaction) {
  const { navigable, paymentType } = transaction;
  if (!navigable) return null;
  if (paymentType === 'ManuallyEntered') return 'ManuallyPaymentReceipt';
  if (paymentType === 'Online') return 'PaymentReceipt';
  return isCharge(transaction) ? 'LeasesPaymentInvoice' : null;
}

/** Opens what there is; `receiptPage` shows the receipts of online payments. */
export function openTransaction(item: TenantTransaction, leaseId: number, receiptPage = 'PaymentReceipt') {
  const page = pageOf(item);
  if (page === 'PaymentReceipt') NavigationManager.panel.push(receiptPage, { item, leaseId });
  else if (page) NavigationManager.panel.push(page, { item });
}
