import type { ReactNode } from 'react';
import { FlatList, View } from 'react-native';
import { Text } from '#/components/theme/Text';

type Props<Item> = {
  title?: string;
  data: Item[];
  renderItem: (entry: { item: Item; index: number }) => ReactNode;
};

/** A titled strip that scrolls sideways; nothing without items. */
export function HorizontalList<Item>({ title, data, renderItem }: Props<Item>) {
  if (!data.length) return null;
  return (
    <View>
      {!!title && <Text style={{ fontSize: 17, marginVertical: 5 }}>{title}</Text>}
      <FlatList
        horizontal
        // A ticket may have sixty pictures, which load in full size.
        initialNumToRender={4}
        windowSize={3}
        data={data}
        keyExtractor={(_item, index) => String(index)}
        renderItem={({ item, index }) => <>{renderItem({ item, index })}</>}
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
      />
    </View>
  );
}
