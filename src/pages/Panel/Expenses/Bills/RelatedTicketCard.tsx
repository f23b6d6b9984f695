import { useDispatch } from 'react-redux';
import { GenericCard } from '#/components/cards/GenericCard';
import { DialogButton } from '#/components/dialogs/DialogButton';
import { strings } from '#/core/texts/strings';
import { useSubmit } from '#/frame/useSubmit';
import { TicketSummaryItem } from '#/pages/Panel/Ticket/TicketSummaryItem';
import type { BillJson } from '../Bill';
import { BillService } from '../BillService';
import { reloadBills } from '../expenseSlices';
import { usePickTicket } from '../usePickTicket';

/** The ticket that a bill belongs to, and the way to another one. */
export function RelatedTicketCard({ bill, canEdit }: { bill: BillJson; canEdit?: boolean }) {
  const dispatch = useDispatch();
  const pickTicket = usePickTicket();
  const { submit, isBusy } = useSubmit();
  const texts = strings.expensesBillDetails.details;

  const change = (issueId: number | null) =>
    submit(() => BillService.changeTicket(bill, issueId), {
      success: texts.billUpdateSuccess,
      onDone: () => reloadBills(dispatch),
    });

  return (
    <GenericCard
      title={texts.relatedTicket}
      rightBtn={
        canEdit &&
        bill.isQuickBill &&
        !bill.isBilled && (
          <DialogButton
            disabled={isBusy}
            onPress={() =>
              pickTicket({
                ticket: bill.issueId ? { id: bill.issueId } : null,
                buildingName: bill.buildingName,
                onPick: (ticket) => change(ticket?.id ?? null),
              })
            }
          >
            {strings.common.edit}
          </DialogButton>
        )
      }
    >
      <TicketSummaryItem
        ticket={{
          generatedId: bill.issueGeneratedId ?? '',
          category: bill.issueCategoryName ?? '',
          categoryId: bill.issueCategoryId,
          descriptionFirst100: bill.issueDescription,
        }}
      />
    </GenericCard>
  );
}
