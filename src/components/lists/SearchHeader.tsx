import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { Badge, IconButton, Searchbar } from 'react-native-paper';
import { FilterModal } from '#/components/pickers/FilterModal';
import { Colors } from '#/components/theme/Colors';
import { useAppTheme } from '#/components/theme/theme';
import { FilterProperty } from '#/core/filters/FilterProperty';
import { strings } from '#/core/texts/strings';

type Props = {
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
    <View style={{ flexDirection: 'row', alignItems: 'center', padding: 10 }}>
      <Searchbar
        value={text}
        placeholder={strings.search.placeholder}
        iconColor={Colors.MONO_3}
        onChangeText={(typed) => {
          setText(typed);
          if (!typed && search) submit('', filters);
        }}
        onSubmitEditing={() => text !== search && submit(text, filters)}
        onBlur={() => setText(search)}
        style={{ flex: 1, height: 42, elevation: 0 }}
        inputStyle={{ fontSize: 16 }}
      />
      {filters.length > 0 && (
        <View>
          <IconButton
            icon="filter-variant"
            iconColor={primary}
            accessibilityLabel={strings.search.moreFilters}
            onPress={() => setIsOpen(true)}
            style={{ margin: 0, marginLeft: 5 }}
          />
          <Badge
            visible={count > 0}
            style={{ position: 'absolute', top: 0, right: 0, backgroundColor: reverse }}
          >
            {count}
          </Badge>
        </View>
      )}
      <FilterModal
        filters={filters}
        isVisible={isOpen}
        submit={(changed) => submit(search, changed)}
        onClose={() => setIsOpen(false)}
      />
    </View>
  );
}
