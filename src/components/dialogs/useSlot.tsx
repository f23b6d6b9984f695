import type { ReactNode } from 'react';
import { useLayoutEffect, useState, useSyncExternalStore } from 'react';

function createSlot(content: ReactNode) {
  let redraw = () => {};
  return {
    getContent: () => content,
    setContent(newest: ReactNode) {
      content = newest;
      redraw();
    },
    subscribe(onChange: () => void) {
      redraw = onChange;
      return () => {
        redraw = () => {};
      };
    },
  };
}

function Slot({ slot }: { slot: ReturnType<typeof createSlot> }) {
  return useSyncExternalStore(slot.subscribe, slot.getContent);
}

/**
 * `content` for a place that redraws late, as sheets do: a text field there would lose letters of fast typing
 * whenever its text is kept outside. What closes shows to its end what it showed last.
 */
export function useSlot(content: ReactNode, isOpen: boolean) {
  const [slot] = useState(() => createSlot(content));
  useLayoutEffect(() => {
    if (isOpen) slot.setContent(content);
  });
  return <Slot slot={slot} />;
}
