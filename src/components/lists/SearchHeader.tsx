import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { Badge, IconButton, Searchbar } from 'react-native-paper';
import { FilterModal } from '#/components/pickers/FilterModal';
import { searchBarStyles } from '#/components/pickers/searchBarStyles';
import { Colors } from '#/components/theme/Colors';
import { useAppTheme } from '#/components/theme/theme';
import { FilterProperty } from '#/core/filters/FilterProperty';
import { strings } from '#/core/texts/strings';

type Props = {
  /** All filters of the list with what is chosen. */
  filters: FilterProperty[];
  search: string;
  submit: (search: string, filters: FilterProperty[]) => void;
};

/** A search field with one button for all filters. */
export function SearchHeader({ filters, search, submit }: Props) {
  const { primary, reverse } = useAppTheme().colors;
  const [text, setText] = useState(search);
  const [isOpen, setIsOpen] = useState(false);
  const count = filters.filter(FilterProperty.isSet).length;

  useEffect(() => setText(search), [search]);

  return (
    <View style={searchBarStyles.row}>
      <Searchbar
        value={text}
        placeholder={strings.search.placeholder}
        searchAccessibilityLabel={strings.search.search}
        clearAccessibilityLabel={strings.modal.clearAll}
        iconColor={Colors.MONO_3}
        // The field opens empty for a new search. Leaving it brings the present one back.
        onFocus={() => setText('')}
        onBlur={() => setText(search)}
        onChangeText={(typed) => {
          setText(typed);
          if (!typed && search) submit('', filters);
        }}
        onSubmitEditing={() => text !== search && submit(text, filters)}
        style={searchBarStyles.searchBar}
        inputStyle={{ fontSize: 16, minHeight: 0 }}
      />
      <View style={searchBarStyles.filterButton}>
        <IconButton
          icon="filter-variant"
          size={20}
          iconColor={primary}
          accessibilityLabel={strings.search.moreFilters}
          onPress={() => setIsOpen(true)}
          style={{ margin: 0 }}
        />
        <Badge
          visible={count > 0}
          size={22}
          style={[searchBarStyles.filterBadge, { backgroundColor: reverse }]}
        >
          {count}
        </Badge>
      </View>
      <FilterModal
        filters={filters}
        isVisible={isOpen}
        submit={(changed) => submit(search, changed)}
        onClose={() => setIsOpen(false)}
      />
    </View>
  );
}
