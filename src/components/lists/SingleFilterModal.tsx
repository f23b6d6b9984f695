import { useState } from 'react';
import { FlatList } from 'react-native';
import { Divider } from 'react-native-paper';
import { getSearchPlaceholder } from '#/components/lists/filterNames';
import { DateFilter } from '#/components/pickers/DateFilter';
import { FilterItem } from '#/components/pickers/FilterItem';
import { filterValueName } from '#/components/pickers/filterTexts';
import { RangeFilter } from '#/components/pickers/RangeFilter';
import { SearchBox } from '#/components/pickers/SearchBox';
import { BottomModal } from '#/components/theme/BottomModal';
import { Colors } from '#/components/theme/Colors';
import { ModalBar } from '#/components/theme/ModalBar';
import { Text } from '#/components/theme/Text';
import { FilterProperty } from '#/core/filters/FilterProperty';
import { strings } from '#/core/texts/strings';

type Props = {
  filter: FilterProperty;
  listViewName?: string;
  onDone: (filter: FilterProperty) => void;
  onCancel: () => void;
};

/** The sheet of one filter. It exists while it is open, so that cancelling forgets what was ticked. */
export function SingleFilterModal({ filter: given, listViewName, onDone, onCancel }: Props) {
  const [filter, setFilter] = useState(given);
  const [search, setSearch] = useState('');
  const { key, name, type, value, unit } = filter;
  const select = (_key: string, chosen?: any, item?: any) =>
    setFilter((current) => FilterProperty.setValue(current, chosen, item));

  const isList = type === 'LIST' || type === 'ENUM';
  const options = isList
    ? filter.values
        .map((option) => option || 'None')
        .filter((option) => filterValueName(key, option)!.toLowerCase().includes(search.toLowerCase()))
    : [];

  return (
    <BottomModal isVisible onBackdropPress={onCancel} onBackButtonPress={onCancel}>
      <ModalBar
        isSingle
        onCancel={onCancel}
        onClearAll={() => setFilter(FilterProperty.clear(filter))}
        onDone={() => onDone(filter)}
      />
      {isList && (
        <>
          <SearchBox
            value={search}
            onChangeText={setSearch}
            placeholder={getSearchPlaceholder(key, listViewName) || strings.search.placeholder}
          />
          <Text style={{ color: Colors.label, marginHorizontal: 20, marginBottom: 5 }}>
            {`${value.length} ${strings.search.itemsSelected}`}
          </Text>
          <FlatList
            data={options}
            keyExtractor={String}
            keyboardShouldPersistTaps="handled"
            ItemSeparatorComponent={Divider}
            renderItem={({ item }) => (
              <FilterItem
                _key={key}
                name={item}
                type="BOOL"
                value={value.includes(item)}
                onPress={select}
                listViewName={listViewName}
              />
            )}
          />
        </>
      )}
      {type === 'BOOL' && (
        <FilterItem _key={key} name={name} type={type} hasThreeValues value={value} onPress={select} />
      )}
      {type === 'NUMBER_RANGE' && <RangeFilter _key={key} value={value} unit={unit} onSubmit={select} />}
      {type === 'DATE' && <DateFilter _key={key} value={value} onSubmit={select} />}
    </BottomModal>
  );
}
