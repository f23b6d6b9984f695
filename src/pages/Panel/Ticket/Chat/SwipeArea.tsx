import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Directions, Gesture, GestureDetector } from 'react-native-gesture-handler';

/** Calls back when it is swiped to either side. */
export function SwipeArea({ onSwipe, children }: { onSwipe: () => void; children: ReactNode }) {
  const swipe = Gesture.Fling()
    .direction(Directions.LEFT | Directions.RIGHT)
    .runOnJS(true)
    .onStart(onSwipe);
  return (
    // In a browser a finger still scrolls the page.
    <GestureDetector gesture={swipe} touchAction="pan-y">
      <View>{children}</View>
    </GestureDetector>
  );
}
