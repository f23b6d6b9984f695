import type { ReactElement, ReactNode } from 'react';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { FilterBar } from '#/components/filters/FilterBar';
import type { ListView } from '#/components/filters/filterNames';
import { SearchHeader } from '#/components/filters/SearchHeader';
import { SortChip } from '#/components/filters/SortChip';
import { OfflineCount } from '#/components/loading/OfflineCount';
import { RefreshButton } from '#/components/loading/RefreshButton';
import { Select } from '#/components/pickOne/Select';
import { CustomCheckbox } from '#/components/switches/CustomCheckbox';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import { globalSelectors, STATUS } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import { Figures } from './Figures';
import { List } from './List';
import { ListFooter } from './ListFooter';
import type { PagedListOptions } from './usePagedList';
import { usePagedList } from './usePagedList';

export interface ListRowProps<Row> {
  item: Row;
  isFirst: boolean;
  isLast: boolean;
  /** Offline, without details to open. */
  isUnavailable: boolean;
}

type Props<Row extends Record<string, any>> = Omit<PagedListOptions<Row>, 'isConnected' | 'onFailed'> & {
  /** The same row is drawn for one item after the other: what it keeps itself goes into `useRecyclingState`. */
  renderItem: (row: ListRowProps<Row>) => ReactNode;
  /** Rows are cards with a gap between them. */
  isCardItem?: boolean;
  scrollEnabled?: boolean;
  /** Stands above the search. */
  plusHeader?: ReactNode;
  /** Stands in place of all that is above the rows. */
  ListHeaderComponent?: ReactElement;
  withoutSearch?: boolean;
  /** Chips for the most used filters, in place of a search field with one button. */
  isUsingNewFilters?: boolean;
  listViewName?: ListView;
  /** The chip of the screen's own filter, whose entries are `customFilters`. */
  customFilterComponent?: ReactNode;
  clearCustomFilters?: () => void;
  showTicketTypeSelect?: boolean;
  ticketTypes?: { name: string; value: string }[];
  selectedTicketType?: string;
  updateService?: (ticketType: string) => void;
  /** How many items made offline wait, and what one is called. */
  offlineCount?: number;
  name?: string;
};

/** The list of every list page: cached rows at once, then the server's, with search, filters, order and paging. */
export function SearchList<Row extends Record<string, any>>({
  renderItem,
  isCardItem,
  scrollEnabled,
  plusHeader,
  ListHeaderComponent,
  withoutSearch,
  isUsingNewFilters,
  listViewName,
  customFilterComponent,
  clearCustomFilters,
  showTicketTypeSelect,
  ticketTypes,
  selectedTicketType,
  updateService,
  offlineCount,
  name = '',
  ...options
}: Props<Row>) {
  const loader = useLoader();
  const isConnected = useSelector(globalSelectors.isConnected);
  const reloadCount = useSelector(globalSelectors.getReloadCount);
  const { service, customFilters, isShowingCancelledItems, sortableFields, defaultSortedField } = options;

  const list = usePagedList<Row>({
    ...options,
    shouldResync: `${options.shouldResync} ${reloadCount}`,
    isConnected,
    onFailed: () => loader.setStatus(STATUS.ERROR, null, strings.errors.listFailed),
  });
  const { filters, submit, chosen, isLoading } = list;
  const rows = service.model.filter?.(list.rows, chosen.filters) ?? list.rows;
  const keyOf = (row: Row) => String(row[service.model.schema!.primaryKey]);
  const openable = useOpenable(service, list.rows, keyOf, isConnected);

  const searchArea = isUsingNewFilters ? (
    <FilterBar
      filters={filters}
      search={chosen.search}
      submit={submit}
      listViewName={listViewName}
      isChosen={list.isChosen || !!customFilters?.length}
      onClear={() => list.clear(clearCustomFilters)}
      customFilter={
        <>
          {sortableFields && (
            <SortChip
              fields={sortableFields}
              order={chosen.order ?? defaultSortedField}
              onChange={list.changeOrder}
            />
          )}
          {customFilterComponent}
        </>
      }
    />
  ) : (
    <SearchHeader filters={filters} search={chosen.search} submit={submit} />
  );

  const header = ListHeaderComponent ?? (
    <View>
      {options.updateSummaryBoard || options.updateDashboardData ? (
        <Figures list={service.model.schema!.name} areComing={isLoading && isConnected}>
          {plusHeader}
        </Figures>
      ) : (
        plusHeader
      )}
      <View style={{ flexDirection: 'row', alignItems: 'center', minHeight: 15 }}>
        {!withoutSearch && <View style={{ flex: 1 }}>{searchArea}</View>}
        <RefreshButton onPress={isConnected ? list.refresh : undefined} isBusy={isLoading} />
      </View>
      {isShowingCancelledItems && (
        <View style={{ flexDirection: 'row', alignItems: 'center', paddingHorizontal: 10 }}>
          <CustomCheckbox
            value={chosen.showCancelled}
            label={strings.common.showCancelledItems}
            onPress={list.toggleCancelled}
          />
          <Text style={{ fontSize: 15 }}>{strings.common.showCancelledItems}</Text>
        </View>
      )}
      {showTicketTypeSelect && (
        <View style={{ paddingHorizontal: 10 }}>
          <Text>{strings.tickets.showTickets}</Text>
          <Select
            useModal
            options={ticketTypes}
            value={selectedTicketType}
            onValueChange={(type) => updateService?.(type)}
            marginTop={5}
          />
        </View>
      )}
      {offlineCount !== undefined && <OfflineCount count={offlineCount} name={name} />}
    </View>
  );

  return (
    <List
      data={rows}
      extraData={[openable, rows.length]}
      keyExtractor={keyOf}
      isCardItem={isCardItem}
      scrollEnabled={scrollEnabled}
      ListHeaderComponent={header}
      ListFooterComponent={
        <ListFooter
          isEndLoading={list.isLoadingMore || (isLoading && !rows.length)}
          hasData={rows.length > 0 || !list.hasSynced}
          onRetry={list.retry}
        />
      }
      refreshing={isLoading && rows.length > 0}
      onRefresh={list.refresh}
      onEndReached={list.loadMore}
      renderItem={({ item, index }) => (
        <ListRow
          draw={renderItem}
          item={item}
          isFirst={index === 0}
          isLast={index === rows.length - 1}
          isUnavailable={!!openable && !openable.has(keyOf(item))}
        />
      )}
    />
  );
}

/**
 * A screen's `renderItem` is a new function whenever something that it uses has changed. Taken as a component,
 * it would then build every row anew, pictures and all.
 */
function ListRow<Row>({ draw, ...row }: ListRowProps<Row> & { draw: (row: ListRowProps<Row>) => ReactNode }) {
  'use no memo'; // `draw` may hold hooks.
  return draw(row);
}

/** The keys of the rows that open without a connection, since a list read anew has new rows; undefined with one. */
function useOpenable<Row extends Record<string, any>>(
  service: PagedListOptions<Row>['service'],
  rows: Row[],
  keyOf: (row: Row) => string,
  isConnected: boolean,
) {
  const [openable, setOpenable] = useState<Set<string>>();
  useEffect(() => {
    if (!isConnected) service.findOpenable(rows).then((found) => setOpenable(new Set([...found].map(keyOf))));
  }, [isConnected, rows]);
  return isConnected ? undefined : openable;
}
