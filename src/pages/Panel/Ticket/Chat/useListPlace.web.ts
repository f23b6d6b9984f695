import { useIsFocused } from '@react-navigation/native';
import type { FlashListRef } from '@shopify/flash-list';
import type { RefObject } from 'react';
import { useEffect, useRef } from 'react';

/** A browser gives a list no size while another page covers it. Afterwards this finds the list's place again. */
export function useListPlace(list: RefObject<FlashListRef<any> | null>) {
  const isFocused = useIsFocused();
  const lastInSight = useRef(-1);

  useEffect(() => {
    if (isFocused && lastInSight.current >= 0)
      list.current?.scrollToIndex({ index: lastInSight.current, viewPosition: 1, animated: false });
  }, [isFocused]);

  return {
    hasSize: isFocused,
    onScroll: () => {
      lastInSight.current = list.current?.computeVisibleIndices().endIndex ?? -1;
    },
  };
}
