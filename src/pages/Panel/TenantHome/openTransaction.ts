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

/** Opens what there is; `receiptPage` shows the receipts of online payments. */
export function openTransaction(item: TenantTransaction, leaseId: number, receiptPage = 'PaymentReceipt') {
  const page = pageOf(item);
  if (page === 'PaymentReceipt')
    NavigationManager.panel.push(receiptPage, {
      item,
      leaseId,
      id: item.id,
      receiptId: item.id,
      receiptType: 'Lease',
    });
  else if (page) NavigationManager.panel.push(page, { item });
}
