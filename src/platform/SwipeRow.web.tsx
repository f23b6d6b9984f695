import type { ComponentProps } from 'react';
import { useEffect, useRef } from 'react';
import Swipeable from 'react-native-gesture-handler/ReanimatedSwipeable';

/** In a browser the library's row keeps every move of a finger to itself, also those that scroll the list around it. */
export function SwipeRow(props: ComponentProps<typeof Swipeable>) {
  const frame = useRef<HTMLDivElement>(null);
  useEffect(() => {
    for (const view of frame.current!.querySelectorAll<HTMLElement>('[style*="touch-action: none"]'))
      view.style.touchAction = 'pan-y';
  });
  return (
    <div ref={frame} style={{ display: 'contents' }}>
      <Swipeable {...props} />
    </div>
  );
}
