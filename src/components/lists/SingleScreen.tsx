import { useState } from 'react';
import { FlatList } from 'react-native';
import { Divider } from 'react-native-paper';
import { DateFilter } from '#/components/pickers/DateFilter';
import { FilterItem } from '#/components/pickers/FilterItem';
import { filterValueName } from '#/components/pickers/filterTexts';
import { RangeFilter } from '#/components/pickers/RangeFilter';
import { SearchBox } from '#/components/pickers/SearchBox';
import { Colors } from '#/components/theme/Colors';
import { ModalBar } from '#/components/theme/ModalBar';
import { Text } from '#/components/theme/Text';
import { FilterProperty } from '#/core/filters/FilterProperty';
import { matches } from '#/core/text';
import { strings } from '#/core/texts/strings';
import { getIcon, getSearchPlaceholder } from './filterNames';

type Props = {
  filter: FilterProperty;
  onDone: (filter: FilterProperty) => void;
  onCancel: () => void;
  listViewName?: string;
};

/** The sheet of one filter. */
export function SingleScreen({ filter: given, onDone, onCancel, listViewName }: Props) {
  const [value, setValue] = useState(given.value);
  const [search, setSearch] = useState('');
  const [clearings, setClearings] = useState(0);

  // What is on offer may change while the sheet is open; what was ticked stays.
  const filter = { ...given, value };
  const { key, name, type, unit } = filter;
  const select = (_key: string, chosen?: any, item?: any) =>
    setValue(FilterProperty.setValue(filter, chosen, item).value);

  const { itemSelected, itemsSelected } = strings.search;
  // French says "0 élément".
  const isSingular = value?.length === 1 || (value?.length === 0 && strings.getLanguage() === 'fr');

  const options = filter.values
    .map((option) => option || 'None')
    .filter((option) => matches(search, filterValueName(key, option)));

  return (
    <>
      <ModalBar
        isSingle
        onCancel={onCancel}
        onClearAll={() => {
          setValue(FilterProperty.defaultValue(type));
          setClearings(clearings + 1);
        }}
        onDone={() => onDone(filter)}
      />
      {(type === 'LIST' || type === 'ENUM') && (
        <>
          <SearchBox
            icon={getIcon(key, listViewName)}
            value={search}
            onChangeText={setSearch}
            placeholder={getSearchPlaceholder(key, listViewName)}
          />
          <Text style={{ color: Colors.label, marginHorizontal: 20, marginBottom: 5 }}>
            {`${value.length} ${isSingular ? itemSelected : itemsSelected}`}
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
      {/* These two read their value only when they appear. */}
      {type === 'NUMBER_RANGE' && (
        <RangeFilter key={clearings} _key={key} value={value} unit={unit} onSubmit={select} />
      )}
      {type === 'DATE' && <DateFilter key={clearings} _key={key} value={value} onSubmit={select} />}
    </>
  );
}
