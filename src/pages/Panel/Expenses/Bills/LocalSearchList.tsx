import { uniq } from 'es-toolkit';
import type { ReactNode } from 'react';
import { useState } from 'react';
import { FilterBar } from '#/components/filters/FilterBar';
import { List } from '#/components/lists/List';
import { ListFooter } from '#/components/lists/ListFooter';
import { FilterProperty } from '#/core/filters/FilterProperty';
import { getText } from '#/core/texts/strings';
import { filterRows } from '#/network/offlineFilters';

type Props<Row> = {
  data: Row[];
  /** The fields by which the rows can be filtered, each with the name of its text in `searchFilterNames`. */
  filters: Partial<Record<keyof Row & string, string>>;
  renderItem: (row: Row) => ReactNode;
  plusHeader?: ReactNode;
  plusHeaderBelowFilter?: ReactNode;
  isCardItem?: boolean;
};

/** A list whose rows are all here: the device filters them. */
export function LocalSearchList<Row extends Record<string, any>>({
  data,
  filters: fields,
  renderItem,
  plusHeader,
  plusHeaderBelowFilter,
  isCardItem,
}: Props<Row>) {
  const [chosen, setChosen] = useState<FilterProperty[]>([]);
  const filters = Object.entries(fields).map(([key, name]) => ({
    ...FilterProperty.state(key, getText(`searchFilterNames.${name}`) ?? key, 'LIST', null, null, true),
    values: uniq(data.map((row) => row[key] ?? null)),
    value: chosen.find((filter) => filter.key === key)?.value ?? [],
  }));
  const properties = Object.fromEntries(filters.map(({ key }) => [key, 'string?']));
  const rows = filterRows(data, properties, '', filters) as Row[];
  return (
    <List
      data={rows}
      isCardItem={isCardItem}
      renderItem={({ item }) => <>{renderItem(item)}</>}
      ListHeaderComponent={
        <>
          {plusHeader}
          <FilterBar
            filters={filters}
            hasSearchField={false}
            submit={(_search, changed) => setChosen(changed)}
          />
          {plusHeaderBelowFilter}
        </>
      }
      ListFooterComponent={<ListFooter hasData={rows.length > 0} />}
    />
  );
}
