import { FlashList } from '@shopify/flash-list';
import type { ComponentProps } from 'react';
import { View } from 'react-native';

type Props<Row> = Pick<
  ComponentProps<typeof FlashList<Row>>,
  | 'ref'
  | 'data'
  | 'renderItem'
  | 'keyExtractor'
  | 'ListHeaderComponent'
  | 'ListFooterComponent'
  | 'ItemSeparatorComponent'
  | 'onEndReached'
  | 'onRefresh'
  | 'refreshing'
  | 'scrollEnabled'
  | 'extraData'
> & { isCardItem?: boolean };

const Gap = () => <View style={{ height: 10 }} />;

/** The scrolling list of all list pages. It draws only the rows in sight. */
export function List<Row>({ isCardItem, ItemSeparatorComponent, ...props }: Props<Row>) {
  return (
    <View style={{ flex: 1, backgroundColor: 'rgb(241, 241, 244)' }}>
      <FlashList
        {...props}
        ItemSeparatorComponent={isCardItem ? Gap : ItemSeparatorComponent}
        onEndReachedThreshold={0.5}
        // Who refreshes at the top wants to see what is new there.
        maintainVisibleContentPosition={{ disabled: true }}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
      />
    </View>
  );
}
