import { useRef } from 'react';
import type { LayoutChangeEvent } from 'react-native';

/** The `onLayout` of a scroller that calls `scroll` when the keyboard has taken a part of its room. */
export function useKeyboardScroll(scroll: () => void) {
  const height = useRef(0);
  return ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    // A banner takes less. While an iPhone still moves the keyboard up, it scrolls no further than without one.
    if (layout.height < height.current - 100) setTimeout(scroll, 300);
    height.current = layout.height;
  };
}
