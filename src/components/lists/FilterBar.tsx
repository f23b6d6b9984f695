import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { IconButton } from 'react-native-paper';
import { FilterChip } from '#/components/lists/FilterChip';
import { getIcon, getStickFilterName } from '#/components/lists/filterNames';
import { SearchModal } from '#/components/lists/SearchModal';
import { SingleFilterModal } from '#/components/lists/SingleFilterModal';
import { FilterModal } from '#/components/pickers/FilterModal';
import { Colors } from '#/components/theme/Colors';
import { FilterProperty } from '#/core/filters/FilterProperty';
import { strings } from '#/core/texts/strings';

type Props = {
  /** All filters of the list with what is chosen: the bar keeps nothing of its own. */
  filters: FilterProperty[];
  search: string;
  submit: (search: string, filters: FilterProperty[]) => void;
  listViewName?: string;
  hasSearchField?: boolean;
  /** How many filters the screen's own dialog has set, and how they are cleared. */
  customFiltersLength?: number;
  onClear?: () => void;
};

/** How much of a filter is chosen. */
const countOf = (filter: FilterProperty) =>
  FilterProperty.isSet(filter) ? (Array.isArray(filter.value) ? filter.value.length : 1) : 0;

/** The search and the filters above a list: the most used ones as chips, the others behind a button. */
export function FilterBar({
  filters,
  search,
  submit,
  listViewName,
  hasSearchField = true,
  customFiltersLength = 0,
  onClear,
}: Props) {
  const [openKey, setOpenKey] = useState<string | null>(null);
  const close = () => setOpenKey(null);
  const sticky = filters.filter(({ isStick }) => isStick);
  const others = filters.filter(({ isStick }) => !isStick);
  const openFilter = sticky.find(({ key }) => key === openKey);
  const othersSet = others.filter(FilterProperty.isSet).length;
  const canClear = !!search || customFiltersLength > 0 || filters.some(FilterProperty.isSet);

  /** The changed filters take the place of the former ones. */
  const change = (changed: FilterProperty[]) => {
    close();
    submit(
      search,
      filters.map((filter) => changed.find(({ key }) => key === filter.key) ?? filter),
    );
  };

  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', paddingVertical: 10, paddingLeft: 10 }}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ gap: 8, paddingRight: 10 }}
        style={{ flex: 1 }}
      >
        {hasSearchField && (
          <FilterChip
            label={search || strings.search.globalSearch}
            icon="magnify"
            isActive={!!search}
            onPress={() => setOpenKey('search')}
          />
        )}
        {sticky.map((filter) => (
          <FilterChip
            key={filter.key}
            label={getStickFilterName(filter.key, listViewName) || filter.name}
            icon={getIcon(filter.key, listViewName)}
            count={countOf(filter)}
            onPress={() => setOpenKey(filter.key)}
          />
        ))}
      </ScrollView>
      {canClear && (
        <IconButton
          icon="filter-remove-outline"
          size={20}
          iconColor={Colors.governorBay}
          accessibilityLabel={strings.modal.clearAll}
          onPress={() => {
            onClear?.();
            submit('', []);
          }}
          style={{ margin: 0 }}
        />
      )}
      {others.length > 0 && (
        <IconButton
          icon="tune-variant"
          size={20}
          mode={othersSet ? 'contained' : undefined}
          iconColor={othersSet ? 'white' : Colors.governorBay}
          containerColor={othersSet ? Colors.governorBay : undefined}
          accessibilityLabel={strings.search.moreFilters}
          onPress={() => setOpenKey('others')}
          style={{ margin: 0, marginHorizontal: 4 }}
        />
      )}

      {openKey === 'search' && (
        <SearchModal
          search={search}
          onCancel={close}
          onDone={(text) => {
            close();
            if (text !== search) submit(text, filters);
          }}
        />
      )}
      {openFilter && (
        <SingleFilterModal
          key={openKey}
          filter={openFilter}
          listViewName={listViewName}
          onCancel={close}
          onDone={(filter) => change([filter])}
        />
      )}
      <FilterModal
        filters={others}
        isVisible={openKey === 'others'}
        submit={change}
        onClose={close}
        listViewName={listViewName}
      />
    </View>
  );
}
