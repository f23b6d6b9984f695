import { FlatList, View } from 'react-native';
import { Divider } from 'react-native-paper';
import { ModalBar } from '#/components/dialogs/ModalBar';
import { FilterProperty } from '#/core/filters/FilterProperty';
import { FilterItem, leadName } from './FilterItem';
import type { ListView } from './filterNames';

type Props = {
  filters: FilterProperty[];
  onCancel: () => void;
  onClearAll: () => void;
  onDone: () => void;
  /** Opens a filter. */
  onPress: (key: string) => void;
  /** Sets a filter that is on or off. */
  onSelect: (key: string, value: any, item?: any) => void;
  listViewName?: ListView;
};

/** All filters, each with what it is set to. */
export function FilterOverview({
  filters,
  onCancel,
  onClearAll,
  onDone,
  onPress,
  onSelect,
  listViewName,
}: Props) {
  return (
    <View style={{ flex: 1 }}>
      <ModalBar isLeft onCancel={onCancel} onClearAll={onClearAll} onDone={onDone} />
      <FlatList
        data={filters}
        keyExtractor={({ key }) => key}
        ItemSeparatorComponent={Divider}
        renderItem={({ item }) => {
          const { key, name, type, value, unit } = item;
          const isRange = type === 'NUMBER_RANGE';
          return (
            <FilterItem
              _key={key}
              name={name}
              type={type}
              hasThreeValues
              value={
                Array.isArray(value) && !isRange ? value.map((one) => leadName(one, listViewName)) : value
              }
              unit={isRange && FilterProperty.isSet(item) ? unit : null}
              onPress={type === 'BOOL' ? onSelect : onPress}
              listViewName={listViewName}
            />
          );
        }}
      />
    </View>
  );
}
