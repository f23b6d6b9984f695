import type { ComponentProps } from 'react';
import { GenericCard } from '#/components/cards/GenericCard';
import type { TableCell } from '#/components/cards/Table';
import { Table } from '#/components/cards/Table';
import { NotLoaded } from '#/components/lists/NotLoaded';
import { useContactList } from '../useContactList';

type Props<Row> = {
  title: string;
  leadContactId: number;
  name: Parameters<typeof useContactList>[0];
  headers: ComponentProps<typeof Table>['headers'];
  toCells: (row: Row) => Record<string, TableCell>;
};

/** A card with one of the lists of a lead contact. */
export function ContactTable<Row>({ title, leadContactId, name, headers, toCells }: Props<Row>) {
  const { list, ...record } = useContactList<Row>(name, leadContactId);
  return (
    <GenericCard title={title}>
      {list ? <Table headers={headers} data={list.map(toCells)} /> : <NotLoaded {...record} />}
    </GenericCard>
  );
}
