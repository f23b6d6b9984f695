import { Separator } from '#/components/labels/Separator';
import type { BillRow } from './Bill';
import { BillDateDueDate } from './BillDateDueDate';
import { BillHeader } from './BillHeader';
import { PayorPayee } from './PayorPayee';

/** What every card says of a bill first. */
export const BillSummary = ({ item }: { item: Partial<BillRow> }) => (
  <>
    <BillHeader item={item} isShowOwnAmount />
    <Separator />
    <PayorPayee payor={item.payorName} payee={item.payeeName} />
    <Separator />
    <BillDateDueDate billDate={item.billingDate} dueDate={item.dueDate} />
  </>
);
