import type { ReactNode } from 'react';
import { useState } from 'react';
import { ScrollView, useWindowDimensions, View } from 'react-native';
import { PageDots } from './PageDots';

/** Cards side by side, one a page, with a dot for each. */
export function SummaryBoard({ listData }: { listData: { key: string; render: () => ReactNode }[] }) {
  const { width } = useWindowDimensions();
  const [page, setPage] = useState(0);
  const pageWidth = width - 10;
  return (
    <View style={{ marginHorizontal: 5 }}>
      <ScrollView
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={50}
        onScroll={({ nativeEvent }) => setPage(Math.round(nativeEvent.contentOffset.x / pageWidth))}
      >
        {listData.map(({ key, render }) => (
          <View key={key} style={{ width: pageWidth }}>
            {render()}
          </View>
        ))}
      </ScrollView>
      <PageDots count={listData.length} page={page} />
    </View>
  );
}
