import type { ReactNode } from 'react';
import { CardData } from '#/components/cards/CardData';
import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { ListItem } from '#/components/lists/ListItem';
import type { ListRowProps } from '#/components/lists/SearchList';
import { toCurrencyWithDollar } from '#/core/formats';
import { KeyValueCard } from '#/core/records/KeyValueCard';
import { strings } from '#/core/texts/strings';

export type OwnerRow = {
  id: number;
  name: string;
  balance?: number | null;
  unBilledBalance?: number | null;
};

type Props<Owner> = ListRowProps<Owner> & {
  onOpen?: (owner: Owner) => void;
  badge?: ReactNode;
  /** Stands above the rows. */
  counts?: ReactNode;
  rows: Parameters<typeof KeyValueCard.rows>[0];
  note?: string | null;
};

/** The card of an owner of any kind: what is empty, and a balance that nobody owes, does not show. */
export function OwnerListItem<Owner extends OwnerRow>({
  item,
  isUnavailable,
  onOpen,
  badge,
  counts,
  rows,
  note,
}: Props<Owner>) {
  const labels = strings.owners.row;
  const owing = (amount?: number | null) => (amount && amount > 0 ? toCurrencyWithDollar(amount) : null);
  return (
    <ListItem
      isCard
      title={item.name}
      rightItem={badge}
      isUnavailable={isUnavailable}
      callBackHandler={onOpen && (() => onOpen(item))}
      rows={
        <>
          {counts}
          <CardData data={KeyValueCard.rows(rows)} />
          <KeyValueRow title={labels.note} value={note} />
          <KeyValueRow isAmount title={labels.balance} value={owing(item.balance)} />
          <KeyValueRow isAmount title={labels.unbilledBalance} value={owing(item.unBilledBalance)} />
        </>
      }
    />
  );
}
