import type { ComponentProps } from 'react';
import { GenericCard } from '#/components/cards/GenericCard';
import type { TableCell } from '#/components/cards/Table';
import { Table } from '#/components/cards/Table';
import { NotLoaded } from '#/components/loading/NotLoaded';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import { useContactList } from '../useContactList';

type Props<Row> = {
  title: string;
  leadContactId: number;
  name: Parameters<typeof useContactList>[0];
  headers: ComponentProps<typeof Table>['headers'];
  toCells: (row: Row) => Record<string, TableCell>;
  /** Loads the list again whenever this changes. */
  reloadOn?: unknown;
};

/** A card with one of the lists of a lead contact. */
export function ContactTable<Row>({ title, leadContactId, name, headers, toCells, reloadOn }: Props<Row>) {
  const { list, ...record } = useContactList<Row>(name, leadContactId, reloadOn);
  return (
    <GenericCard title={title}>
      {!list && <NotLoaded {...record} />}
      {list?.length === 0 && <Text style={{ color: Colors.label }}>{strings.common.NoData}</Text>}
      {!!list?.length && <Table headers={headers} data={list.map(toCells)} />}
    </GenericCard>
  );
}
