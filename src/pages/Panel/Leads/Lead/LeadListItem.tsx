import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { TagOutline } from '#/components/labels/TagOutline';
import { ListItem } from '#/components/lists/ListItem';
import type { ListRowProps } from '#/components/lists/SearchList';
import { toDateDisplayFormat } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import type { LeadRow } from '../Lead';
import { Lead } from '../Lead';

type Props = ListRowProps<LeadRow> & { onOpen?: (lead: LeadRow) => void };

export function LeadListItem({ item: lead, isUnavailable, onOpen }: Props) {
  const { dateSubmitted, unitBuildingName } = strings.leads.row;
  const { NA } = strings.common;
  return (
    <ListItem
      isCard
      isUnavailable={isUnavailable}
      title={lead.name}
      rightItem={
        !!lead.status && (
          <TagOutline color={Lead.statusColor(lead.status)} text={Lead.statusText(lead.status)} />
        )
      }
      callBackHandler={onOpen && (() => onOpen(lead))}
      rows={
        <>
          <KeyValueRow title={dateSubmitted} value={toDateDisplayFormat(lead.dateSubmitted)} />
          <KeyValueRow
            isPlain
            title={unitBuildingName}
            value={`${lead.unitName || NA}, ${lead.buildingName || NA}`}
          />
        </>
      }
    />
  );
}
