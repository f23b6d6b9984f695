import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { Badge } from 'react-native-paper';
import { IconBtn } from '#/components/buttons/IconBtn';
import { SearchBox } from '#/components/inputs/SearchBox';
import { useAppTheme } from '#/components/theme/theme';
import { FilterProperty } from '#/core/filters/FilterProperty';
import { strings } from '#/core/texts/strings';
import { FilterModal } from './FilterModal';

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
    <View style={{ flexDirection: 'row', alignItems: 'center', paddingLeft: 10, paddingVertical: 8 }}>
      <View style={{ flex: 1 }}>
        <SearchBox
          value={text}
          placeholder={strings.search.placeholder}
          // The field opens empty for a new search. Leaving it brings the present one back.
          onFocus={() => setText('')}
          onBlur={() => setText(search)}
          onChangeText={(typed) => {
            setText(typed);
            if (!typed && search) submit('', filters);
          }}
          onSubmitEditing={() => text !== search && submit(text, filters)}
          style={{ margin: 0 }}
        />
      </View>
      <View>
        <IconBtn
          icon="filter-variant"
          label={strings.search.moreFilters}
          color={primary}
          onPress={() => setIsOpen(true)}
        />
        <Badge
          visible={count > 0}
          size={18}
          style={{ position: 'absolute', top: 2, right: 0, backgroundColor: reverse }}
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
