import type { ReactNode } from 'react';
import { useEffect, useRef, useState } from 'react';
import type { ScrollViewInstance } from 'react-native';
import { ScrollView, View } from 'react-native';
import { IconBtn } from '#/components/buttons/IconBtn';
import { BottomModal } from '#/components/dialogs/BottomModal';
import { Colors } from '#/components/theme/Colors';
import { FilterProperty } from '#/core/filters/FilterProperty';
import { strings } from '#/core/texts/strings';
import { FilterChip } from './FilterChip';
import { FilterModal } from './FilterModal';
import type { ListView } from './filterNames';
import { getStickFilterName, getSvgIcon } from './filterNames';
import { SearchScreen } from './SearchScreen';
import { SingleScreen } from './SingleScreen';

type Props = {
  /** All filters of the list with what is chosen: the bar keeps nothing of its own. */
  filters: FilterProperty[];
  search?: string;
  submit: (search: string, filters: FilterProperty[]) => void;
  listViewName?: ListView;
  hasSearchField?: boolean;
  /** Whether something is chosen, perhaps more than the bar shows. */
  isChosen?: boolean;
  /** Clears more than the bar shows. */
  onClear?: () => void;
  /** The chip of the list's own filter. */
  customFilter?: ReactNode;
};

/** How much of a filter is chosen. */
const countOf = (filter: FilterProperty) =>
  FilterProperty.isSet(filter) ? (Array.isArray(filter.value) ? filter.value.length : 1) : 0;

/** The filters and the search above a list: the most used filters as chips, the others behind a button. */
export function FilterBar({
  filters,
  search = '',
  submit,
  listViewName,
  hasSearchField = true,
  isChosen = !!search || filters.some(FilterProperty.isSet),
  onClear = () => submit('', []),
  customFilter,
}: Props) {
  // The key stays while the sheet slides away. Each opening starts anew: cancelling forgets what was ticked.
  const [sheet, setSheet] = useState({ key: '', isOpen: false, openings: 0 });
  const chips = useRef<ScrollViewInstance>(null);
  const open = (key: string) => setSheet({ key, isOpen: true, openings: sheet.openings + 1 });
  const close = () => setSheet({ ...sheet, isOpen: false });

  const sticky = filters.filter(({ isStick }) => isStick);
  const others = filters.filter(({ isStick }) => !isStick);
  const openFilter = sticky.find(({ key }) => key === sheet.key);
  const hasOthersSet = others.some(FilterProperty.isSet);

  // What is searched stays in sight.
  useEffect(() => {
    if (search) chips.current?.scrollToEnd();
  }, [search]);

  /** The changed filters take the place of the former ones. */
  const change = (changed: FilterProperty[]) => {
    close();
    submit(
      search,
      filters.map((filter) => changed.find(({ key }) => key === filter.key) ?? filter),
    );
  };

  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', paddingLeft: 10, minHeight: 50 }}>
      <ScrollView
        ref={chips}
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ gap: 8 }}
      >
        {customFilter}
        {sticky.map((filter) => (
          <FilterChip
            key={filter.key}
            label={getStickFilterName(filter.key, listViewName) || filter.name}
            icon={getSvgIcon(filter.key, countOf(filter), listViewName)}
            count={countOf(filter)}
            onPress={() => open(filter.key)}
          />
        ))}
        {hasSearchField && (
          <FilterChip
            label={search || strings.search.globalSearch}
            icon="magnify"
            isActive={!!search}
            onPress={() => open('search')}
          />
        )}
      </ScrollView>
      {sticky.length + Number(hasSearchField) > 2 && (
        <IconBtn
          icon="chevron-right"
          label={strings.search.scrollToEnd}
          color={Colors.label}
          onPress={() => chips.current?.scrollToEnd()}
          style={{ width: 28 }}
        />
      )}
      {isChosen && (
        <IconBtn
          icon="filter-remove-outline"
          label={strings.modal.clearAll}
          color={Colors.governorBay}
          ground="white"
          onPress={onClear}
        />
      )}
      {others.length > 0 && (
        <IconBtn
          icon="filter-plus-outline"
          label={strings.search.moreFilters}
          color={hasOthersSet ? 'white' : Colors.governorBay}
          ground={hasOthersSet ? Colors.governorBay : 'white'}
          onPress={() => open('others')}
        />
      )}

      <BottomModal
        isVisible={sheet.isOpen && sheet.key !== 'others'}
        onBackdropPress={close}
        onBackButtonPress={sheet.key === 'search' ? close : undefined}
      >
        {sheet.key === 'search' && (
          <SearchScreen
            key={sheet.openings}
            search={search}
            onCancel={close}
            onDone={(text) => {
              close();
              if (text !== search) submit(text, filters);
            }}
          />
        )}
        {openFilter && (
          <SingleScreen
            key={sheet.openings}
            filter={openFilter}
            onCancel={close}
            onDone={(filter) => change([filter])}
            listViewName={listViewName}
          />
        )}
      </BottomModal>
      <FilterModal
        filters={others}
        isVisible={sheet.isOpen && sheet.key === 'others'}
        submit={change}
        onClose={close}
        listViewName={listViewName}
      />
    </View>
  );
}
