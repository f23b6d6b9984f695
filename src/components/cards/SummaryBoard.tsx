import type { ReactNode } from 'react';
import { useState } from 'react';
import { ScrollView, useWindowDimensions, View } from 'react-native';
import { PageDots } from './PageDots';

/** Cards side by side, one a page, with a dot for each. It is as high as the open page. */
export function SummaryBoard({ listData }: { listData: { key: string; render: () => ReactNode }[] }) {
  const { width } = useWindowDimensions();
  const [page, setPage] = useState(0);
  const [heights, setHeights] = useState<Record<string, number>>({});
  const pageWidth = width - 10;
  return (
    <View style={{ marginHorizontal: 5 }}>
      <ScrollView
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={50}
        onScroll={({ nativeEvent }) => setPage(Math.round(nativeEvent.contentOffset.x / pageWidth))}
        style={{ height: heights[listData[page]?.key] }}
        contentContainerStyle={{ alignItems: 'flex-start' }}
      >
        {listData.map(({ key, render }) => (
          <View
            key={key}
            onLayout={({ nativeEvent: { layout } }) =>
              setHeights((known) => ({ ...known, [key]: layout.height }))
            }
            style={{ width: pageWidth }}
          >
            {render()}
          </View>
        ))}
      </ScrollView>
      <PageDots count={listData.length} page={page} />
    </View>
  );
}
