import type { ReactNode } from 'react';
import { useState } from 'react';
import { ScrollView, useWindowDimensions, View } from 'react-native';
import { PageDots } from './PageDots';

/** Cards side by side, one a page, with a dot for each. It is as high as the open page. */
export function SummaryBoard({ listData }: { listData: { key: string; render: () => ReactNode }[] }) {
  const { width } = useWindowDimensions();
  const [scrolledTo, setScrolledTo] = useState(0);
  // A card can go while it is the open one.
  const page = Math.min(scrolledTo, listData.length - 1);
  return (
    <View>
      <ScrollView
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={50}
        onScroll={({ nativeEvent }) => setScrolledTo(Math.round(nativeEvent.contentOffset.x / width))}
      >
        {listData.map(({ key, render }, index) => (
          <View key={key} style={{ width }}>
            {/* Only the open card takes part in the layout: so the board is as high from the first moment on. */}
            <View style={index !== page && { position: 'absolute', width }}>{render()}</View>
          </View>
        ))}
      </ScrollView>
      <PageDots count={listData.length} page={page} />
    </View>
  );
}
