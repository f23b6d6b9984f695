import type { FlashListRef } from '@shopify/flash-list';
import type { RefObject } from 'react';
import { useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollViewInstance } from 'react-native';

/** Keeps a list at its end while its rows still grow, until somebody scrolls up. */
export function useStayAtEnd(list: RefObject<FlashListRef<any> | null>) {
  const isAtEnd = useRef(true);
  const last = useRef({ y: 0, height: 0 });
  return {
    onContentSizeChange: () => {
      // The library's types name the scroller as React Native did before 0.88.
      const scroller: unknown = list.current?.getNativeScrollRef();
      if (isAtEnd.current) (scroller as ScrollViewInstance | null)?.scrollToEnd({ animated: false });
    },
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      const { y } = nativeEvent.contentOffset;
      const { height } = nativeEvent.contentSize;
      if (y + nativeEvent.layoutMeasurement.height > height - 10) isAtEnd.current = true;
      // With another height it is the rows that have moved the list.
      else if (y < last.current.y && height === last.current.height) isAtEnd.current = false;
      last.current = { y, height };
    },
  };
}
