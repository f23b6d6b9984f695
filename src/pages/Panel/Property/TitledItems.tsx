import type { ReactNode } from 'react';
import { View } from 'react-native';
import { HeaderTitle } from '#/components/cards/HeaderTitle';
import { ListItem } from '#/components/lists/ListItem';

type Props<Item> = {
  title: string;
  items?: Item[] | null;
  titleOf: (item: Item) => string;
  /** Usually `KeyValueRow`s. */
  rowsOf?: (item: Item) => ReactNode;
  /** Stands at the right of the title. */
  rightOf?: (item: Item) => ReactNode;
  onPress?: (item: Item) => void;
};

/** A few records that belong to the one of the page, under a title bar; nothing without any. */
export function TitledItems<Item>({ title, items, titleOf, rowsOf, rightOf, onPress }: Props<Item>) {
  if (!items?.length) return null;
  return (
    <View style={{ marginHorizontal: 10, marginTop: 15 }}>
      <HeaderTitle title={title} />
      {items.map((item, index) => (
        <ListItem
          key={index}
          withoutMargin
          isLast={index === items.length - 1}
          title={titleOf(item)}
          rows={rowsOf?.(item)}
          rightItem={rightOf?.(item)}
          callBackHandler={onPress && (() => onPress(item))}
        />
      ))}
    </View>
  );
}
