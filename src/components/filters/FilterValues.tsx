import { uniq } from 'es-toolkit';
import { useState } from 'react';
import { FlatList } from 'react-native';
import { Divider } from 'react-native-paper';
import { SearchBox } from '#/components/inputs/SearchBox';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import type { FilterProperty } from '#/core/filters/FilterProperty';
import { matches } from '#/core/text';
import { strings } from '#/core/texts/strings';
import { DateFilter } from './DateFilter';
import { FilterItem, leadName } from './FilterItem';
import type { ListView } from './filterNames';
import { getIcon, getSearchPlaceholder } from './filterNames';
import { filterValueName } from './filterTexts';
import { RangeFilter } from './RangeFilter';

type Props = {
  filter: FilterProperty;
  /** Receives what `FilterProperty.setValue` takes. */
  onSelect: (key: string, value: any, item?: any) => void;
  listViewName?: ListView;
};

/** Edits one filter. */
export function FilterValues({ filter, onSelect, listViewName }: Props) {
  const { key, name, type, value, unit } = filter;
  switch (type) {
    case 'BOOL':
      return (
        <FilterItem _key={key} name={name} type={type} hasThreeValues value={value} onPress={onSelect} />
      );
    case 'NUMBER_RANGE':
      return <RangeFilter _key={key} value={value} unit={unit} onSubmit={onSelect} />;
    case 'DATE':
      return <DateFilter _key={key} value={value} onSubmit={onSelect} />;
    default:
      return <Options filter={filter} onSelect={onSelect} listViewName={listViewName} />;
  }
}

function Options({ filter: { key, value, values }, onSelect, listViewName }: Props) {
  const [search, setSearch] = useState('');
  const { itemSelected, itemsSelected } = strings.search;
  // French says "0 élément".
  const isSingular = value.length === 1 || (value.length === 0 && strings.getLanguage() === 'fr');

  // "None" comes as null, as an empty text or as both; the server takes null for either.
  const options = uniq(values.map((option) => (option === '' ? null : option))).filter((option) =>
    matches(search, filterValueName(key, leadName(option, listViewName))),
  );
  return (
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
            onPress={onSelect}
            listViewName={listViewName}
          />
        )}
      />
    </>
  );
}
