import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { ListFooter } from '#/components/lists/ListFooter';
import { ListItem } from '#/components/lists/ListItem';
import { Colors } from '#/components/theme/Colors';

type Props<Item> = {
  items?: Item[] | null;
  titleOf: (item: Item) => string;
  /** Usually `KeyValueRow`s. */
  rowsOf?: (item: Item) => ReactNode;
  /** Stands at the right of the title. */
  rightOf?: (item: Item) => ReactNode;
};

/** A tab that lists a few things of an owner, each on a card. */
export const ItemCards = <Item,>({ items, titleOf, rowsOf, rightOf }: Props<Item>) => (
  <ScrollView style={{ flex: 1, backgroundColor: Colors.warmerGrey }}>
    <View style={{ gap: 10, paddingTop: 10 }}>
      {items?.map((item, index) => (
        <ListItem
          key={index}
          isCard
          title={titleOf(item)}
          rows={rowsOf?.(item)}
          rightItem={rightOf?.(item)}
        />
      ))}
    </View>
    <ListFooter hasData={!!items?.length} />
  </ScrollView>
);
