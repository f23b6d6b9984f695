import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Suspense, use, useLayoutEffect, useRef, useState } from 'react';

const never = new Promise<never>(() => {});

function Content({ isPaused, children }: { isPaused: boolean; children: ReactNode }) {
  if (isPaused) use(never);
  return children;
}

/**
 * In a browser a covered page has no size: a list would take its end for reached, and go on loading and drawing.
 * So it rests until the page shows again.
 */
export function WhileShown({ children }: { children: ReactNode }) {
  const isFocused = useIsFocused();
  const place = useRef<HTMLDivElement>(null);
  const [isPaused, setIsPaused] = useState(false);
  // Before anything is measured. The page below a see-through one still shows.
  useLayoutEffect(() => setIsPaused(!isFocused && !place.current?.getClientRects().length), [isFocused]);
  return (
    <div ref={place} style={{ display: 'flex', flexDirection: 'column', flex: 1, minHeight: 0 }}>
      <Suspense>
        <Content isPaused={isPaused}>{children}</Content>
      </Suspense>
    </div>
  );
}
