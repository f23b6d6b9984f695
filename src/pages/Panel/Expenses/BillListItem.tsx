import { FactLine } from '#/components/cards/Fact';
import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { BillTypeTag } from '#/components/labels/BillTypeTag';
import { ListItem } from '#/components/lists/ListItem';
import { strings } from '#/core/texts/strings';
import { Ticket } from '#/pages/Panel/Ticket/Ticket';
import type { BillRow } from './Bill';
import { BillFacts, BillHead } from './BillFacts';

type Props = {
  item: Partial<BillRow>;
  /** Without it the card takes no taps. */
  onClick?: () => void;
  isUnavailable?: boolean;
};

/** A bill or an expense in a list. */
export function BillListItem({ item, onClick, isUnavailable }: Props) {
  const { issueGeneratedId, issueCategoryName, projectName, billableType } = item;
  return (
    <ListItem
      isCard
      isUnavailable={isUnavailable}
      title={item.billNumber}
      rightItem={<BillHead item={item} />}
      callBackHandler={onClick}
      rows={
        <>
          <BillFacts item={item} />
          {!!item.issueId && (
            <FactLine>
              <KeyValueRow value={issueGeneratedId} />
              <KeyValueRow value={Ticket.category(issueCategoryName)} />
              <KeyValueRow isHtml value={item.descriptionBrief ?? item.issueDescription} />
            </FactLine>
          )}
          <KeyValueRow title={strings.bills.billData.projectName} value={projectName} />
          {!!billableType && <KeyValueRow viewValue={<BillTypeTag billType={billableType} />} />}
        </>
      }
    />
  );
}
