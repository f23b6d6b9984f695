import { BillTypeTag } from '#/components/cards/BillTypeTag';
import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { ListItem } from '#/components/lists/ListItem';
import { Separator } from '#/components/theme/Separator';
import { strings } from '#/core/texts/strings';
import { TicketSummaryItem } from '#/pages/Panel/Ticket/TicketSummaryItem';
import type { BillRow } from './Bill';
import { BillSummary } from './BillSummary';

type Props = {
  item: Partial<BillRow>;
  /** Without it the card takes no taps. */
  onClick?: () => void;
  isUnavailable?: boolean;
};

/** A bill or an expense in a list. */
export function BillListItem({ item, onClick, isUnavailable }: Props) {
  const { issueGeneratedId, issueCategoryName, issueCategoryId, projectName, billableType } = item;
  return (
    <ListItem
      isCard
      isUnavailable={isUnavailable}
      callBackHandler={onClick}
      rows={
        <>
          <BillSummary item={item} />
          {!!item.issueId && (
            <>
              <Separator />
              <TicketSummaryItem
                ticket={{
                  generatedId: issueGeneratedId ?? '',
                  category: issueCategoryName ?? '',
                  categoryId: issueCategoryId,
                  descriptionFirst100: item.descriptionBrief ?? item.issueDescription,
                }}
              />
            </>
          )}
          {!!projectName && (
            <>
              <Separator />
              <KeyValueRow title={strings.bills.billData.projectName} value={projectName} />
            </>
          )}
          {!!billableType && (
            <>
              <Separator />
              <BillTypeTag billType={billableType} />
            </>
          )}
        </>
      }
    />
  );
}
