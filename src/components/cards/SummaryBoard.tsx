import type { ReactNode } from 'react';
import { useState } from 'react';
import { ScrollView, useWindowDimensions, View } from 'react-native';
import { PageDots } from './PageDots';

/** Cards side by side, one a page, with a dot for each. It is as high as the open page. */
export function SummaryBoard({ listData }: { listData: { key: string; render: () => ReactNode }[] }) {
  const { width } = useWindowDimensions();
  const [page, setPage] = useState(0);
  const [heights, setHeights] = useState<Record<string, number>>({});
  return (
    <View>
      <ScrollView
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={50}
        onScroll={({ nativeEvent }) => setPage(Math.round(nativeEvent.contentOffset.x / width))}
        style={{ height: heights[listData[page]?.key] }}
        contentContainerStyle={{ alignItems: 'flex-start' }}
      >
        {listData.map(({ key, render }) => (
          <View
            key={key}
            onLayout={({ nativeEvent: { layout } }) =>
              setHeights((known) => ({ ...known, [key]: layout.height }))
            }
            style={{ width }}
          >
            {render()}
          </View>
        ))}
      </ScrollView>
      <PageDots count={listData.length} page={page} />
    </View>
  );
}
