import type { ComponentType, ReactElement, ReactNode } from 'react';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { Select } from '#/components/forms/Select';
import { FilterBar } from '#/components/lists/FilterBar';
import { List } from '#/components/lists/List';
import { ListFooter } from '#/components/lists/ListFooter';
import { OfflineCount } from '#/components/lists/OfflineCount';
import { RefreshButton } from '#/components/lists/RefreshButton';
import { SearchHeader } from '#/components/lists/SearchHeader';
import type { PagedListOptions } from '#/components/lists/usePagedList';
import { usePagedList } from '#/components/lists/usePagedList';
import { CustomCheckbox } from '#/components/theme/CustomCheckbox';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import { globalSelectors, STATUS } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import { AsyncStorageService } from '#/network/AsyncStorageService';

export interface SortField {
  name: string;
  value: string;
  /** The server's field. */
  fieldName: string;
  sortOrder?: string;
}

export interface ListRowProps<Row> {
  item: Row;
  isFirst: boolean;
  isLast: boolean;
  /** Offline, without details to open. */
  isUnavailable: boolean;
}

type Props<Row extends Record<string, any>> = Omit<
  PagedListOptions<Row>,
  'isConnected' | 'showCanceledItems' | 'sort' | 'onFailed'
> & {
  renderItem: ComponentType<ListRowProps<Row>>;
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
  listViewName?: string;
  clearCustomFilters?: () => void;
  customFilterComponent?: ReactNode;
  /** Offers cancelled items; its first state. */
  isShowingCancelledItems?: boolean;
  sortableFields?: SortField[];
  defaultSortedField?: string;
  /** Keeps the chosen order on the device. */
  sortFieldKey?: string;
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
  renderItem: Item,
  isCardItem,
  scrollEnabled,
  plusHeader,
  ListHeaderComponent,
  withoutSearch,
  isUsingNewFilters,
  listViewName,
  clearCustomFilters,
  customFilterComponent,
  isShowingCancelledItems,
  sortableFields,
  defaultSortedField,
  sortFieldKey,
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
  const [orderField, setOrderField] = useStoredOrder(sortFieldKey);
  const [showCanceledItems, setShowCanceledItems] = useState(isShowingCancelledItems);
  const order = sortableFields?.find(({ value }) => value === (orderField || defaultSortedField));
  const { service } = options;

  const list = usePagedList<Row>({
    ...options,
    isConnected,
    showCanceledItems,
    sort: order && {
      sortField: order.fieldName,
      ...(order.sortOrder && { sortOrder: order.sortOrder }),
    },
    onFailed: () => loader.setStatus(STATUS.ERROR, 0, strings.errors.listFailed),
  });
  const rows = service.model.filter?.(list.rows, list.chosen.filters) ?? list.rows;
  const unavailable = useUnavailable(service, rows, isConnected);
  const keyOf = (row: Row) => String(row[service.model.schema!.primaryKey]);

  const header = ListHeaderComponent ?? (
    <View>
      {plusHeader}
      {withoutSearch ? (
        <View style={{ height: 15 }} />
      ) : (
        <View style={{ flexDirection: 'row', alignItems: 'center' }}>
          <View style={{ flex: 1 }}>
            {isUsingNewFilters ? (
              <FilterBar
                filters={list.filters}
                search={list.chosen.search}
                submit={list.submit}
                listViewName={listViewName}
                customFiltersLength={options.customFilters?.length}
                onClear={clearCustomFilters}
              />
            ) : (
              <SearchHeader filters={list.filters} search={list.chosen.search} submit={list.submit} />
            )}
          </View>
          <RefreshButton onPress={list.refresh} isBusy={list.isRefreshing} />
        </View>
      )}
      {isShowingCancelledItems !== undefined && (
        <View style={{ flexDirection: 'row', alignItems: 'center', paddingHorizontal: 10 }}>
          <CustomCheckbox
            value={showCanceledItems}
            label={strings.common.showCancelledItems}
            onPress={() => setShowCanceledItems(!showCanceledItems)}
          />
          <Text>{strings.common.showCancelledItems}</Text>
        </View>
      )}
      {sortableFields && (
        <View style={{ paddingHorizontal: 10 }}>
          <Select
            useModal
            title={strings.search.sortBy}
            prefixName={strings.search.sortBy}
            options={sortableFields}
            value={orderField || defaultSortedField}
            onValueChange={setOrderField}
            autoSelect={false}
            marginTop={0}
          />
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
      {customFilterComponent}
      {offlineCount !== undefined && <OfflineCount count={offlineCount} name={name} />}
    </View>
  );

  return (
    <List
      data={rows}
      extraData={[unavailable, rows.length]}
      keyExtractor={keyOf}
      isCardItem={isCardItem}
      scrollEnabled={scrollEnabled}
      ListHeaderComponent={header}
      ListFooterComponent={
        <ListFooter
          isEndLoading={list.isLoadingMore || list.isSearching || (list.isRefreshing && !rows.length)}
          hasData={rows.length > 0 || (!list.hasSynced && isConnected)}
          onRetry={list.hasFailed ? list.refresh : undefined}
        />
      }
      refreshing={list.isRefreshing && rows.length > 0}
      onRefresh={list.refresh}
      onEndReached={list.loadMore}
      renderItem={({ item, index }) => (
        <Item
          item={item}
          isFirst={index === 0}
          isLast={index === rows.length - 1}
          isUnavailable={unavailable.has(keyOf(item))}
        />
      )}
    />
  );
}

/** The order that the user chose last, kept on the device. */
function useStoredOrder(key?: string) {
  const [order, setOrder] = useState('');
  useEffect(() => {
    if (key) AsyncStorageService.getItem<string>(key).then((stored) => stored?.data && setOrder(stored.data));
  }, [key]);
  const change = (value: string) => {
    setOrder(value);
    if (key) AsyncStorageService.setItem(key, value).catch(() => {});
  };
  return [order, change] as const;
}

/** The keys of the rows that can't be opened offline, because no details of them are kept. */
function useUnavailable<Row extends Record<string, any>>(
  service: PagedListOptions<Row>['service'],
  rows: Row[],
  isConnected: boolean,
) {
  const [unavailable, setUnavailable] = useState<Set<string>>(new Set());
  useEffect(() => {
    if (isConnected) return setUnavailable(new Set());
    let isOpen = true;
    const keys = rows.map((row) => row[service.model.schema!.primaryKey]);
    Promise.all(keys.map(async (key) => ((await service.getDetails(key)).data ? [] : [String(key)]))).then(
      (missing) => isOpen && setUnavailable(new Set(missing.flat())),
    );
    return () => {
      isOpen = false;
    };
  }, [isConnected, rows.length]);
  return unavailable;
}
