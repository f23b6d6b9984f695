import { FlatList, View } from 'react-native';
import { Divider } from 'react-native-paper';
import { ModalBar } from '#/components/theme/ModalBar';
import type { FilterProperty } from '#/core/filters/FilterProperty';
import { DateFilter } from './DateFilter';
import { FilterItem } from './FilterItem';
import { RangeFilter } from './RangeFilter';

type Props = {
  selectedFilter: FilterProperty;
  onBack: () => void;
  onDone: () => void;
  onSelect: (key: string, value: any, item?: any) => void;
  listViewName?: string;
};

/** Edits one filter. */
export function RightScreen({ selectedFilter, onBack, onDone, onSelect, listViewName }: Props) {
  const { key, name, type, value, values, unit } = selectedFilter;
  return (
    <View style={{ flex: 1 }}>
      <ModalBar title={name} onBack={onBack} onDone={onDone} />
      {(type === 'LIST' || type === 'ENUM') && (
        <FlatList
          data={values}
          keyExtractor={String}
          ItemSeparatorComponent={Divider}
          renderItem={({ item }) => (
            <FilterItem
              _key={key}
              name={item}
              type="BOOL"
              value={!!value?.includes(item)}
              onPress={onSelect}
              listViewName={listViewName}
            />
          )}
        />
      )}
      {type === 'NUMBER_RANGE' && (
        <RangeFilter key={key} _key={key} value={value} unit={unit} onSubmit={onSelect} />
      )}
      {type === 'DATE' && <DateFilter key={key} _key={key} value={value} onSubmit={onSelect} />}
    </View>
  );
}
