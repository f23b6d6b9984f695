import { NavigationManager } from '#/frame/NavigationManager';
import type { TenantTransaction } from './LeaseForTenant';

const charges = ['Charge', 'CustomCharge', 'WithholdDepositCharge', 'DepositCharge'];

/** The page that shows a transaction: its receipt or invoice; none where there is nothing to open. */
export function pageOf({ navigable, paymentType, transactionType }: TenantTransaction) {
  if (!navigable) return null;
  if (paymentType === 'ManuallyEntered') return 'ManuallyPaymentReceipt';
  if (paymentType === 'Online') return 'PaymentReceipt';
  return charges.includes(transactionType) ? 'LeasesPaymentInvoice' : null;
}

export function openTransaction(transaction: TenantTransaction, leaseId: number) {
  const page = pageOf(transaction);
  if (page) NavigationManager.panel.push(page, { item: transaction, leaseId });
}
