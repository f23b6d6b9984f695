import { useEffect, useRef, useState } from 'react';
import { Animated, Platform, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector, PointerType } from 'react-native-gesture-handler';
import { useReducedMotion } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { strings } from '#/core/texts/strings';
import { onBackPress } from '#/platform/backPress';
import type { TicketRow } from '../Ticket';
import { QuickEditForm } from './QuickEditForm';

/** How much of the page the sheet may cover. */
const heights = [0.6, 0.7, 0.8, 0.9];
const highest = 0.9;
/** How high the user last pulled the sheet: for the next ticket it opens there. */
let lastHeight = heights[0];

/**
 * How far a finger has to move before it pulls, in points: Android's own scrollers take it after 8. Nobody gets as
 * far as `never`.
 */
const slop = 7;
const never = 10_000;

type Props = { ticket: TicketRow; onClose: () => void };

/** A sheet over the list to change a ticket without leaving it. The cards above the sheet still work. */
export function QuickEditSheet({ ticket, onClose }: Props) {
  const { bottom } = useSafeAreaInsets();
  const [pageHeight, setPageHeight] = useState(0);
  const [height, setHeight] = useState(lastHeight);
  const [isPulled, setIsPulled] = useState(false);
  const [isScrolled, setIsScrolled] = useState(false);
  const [position] = useState(() => new Animated.Value(0));
  const duration = useReducedMotion() ? 0 : 250;
  const pressedAt = useRef(0);

  function moveTo(goal: number) {
    if (goal) {
      lastHeight = goal;
      setHeight(goal);
    }
    Animated.timing(position, { toValue: goal, duration, useNativeDriver: true }).start(
      ({ finished }) => finished && !goal && onClose(),
    );
  }

  useEffect(() => {
    if (pageHeight) moveTo(lastHeight);
  }, [pageHeight]);

  useEffect(
    () =>
      onBackPress(() => {
        moveTo(0);
        return true;
      }),
    [],
  );

  const pull = () =>
    Gesture.Pan()
      .runOnJS(true)
      .onStart(() => setIsPulled(true))
      .onUpdate(({ translationY }) =>
        position.setValue(Math.min(highest, Math.max(0, height - translationY / pageHeight))),
      )
      .onEnd(({ translationY, velocityY }) => {
        setIsPulled(false);
        const goal = height - (translationY + 0.2 * velocityY) / pageHeight;
        const distance = (one: number) => Math.abs(one - goal);
        moveTo([0, ...heights].reduce((best, one) => (distance(one) < distance(best) ? one : best)));
      });
  // The content pulls the sheet up to its highest, then scrolls; scrolled back, it pulls the sheet down.
  const scroll = Gesture.Native();
  const canRise = height < highest;
  const contentPull = pull()
    .activeOffsetY([canRise ? -slop : -never, isScrolled ? never : slop])
    .failOffsetY([canRise ? -never : -slop, isScrolled ? slop : never])
    .blocksExternalGesture(scroll)
    // A mouse has a wheel, and would press what it pulls at.
    .onTouchesDown(({ pointerType }, gesture) => {
      if (pointerType === PointerType.MOUSE) gesture.fail();
    });

  const translateY = position.interpolate({
    inputRange: [0, highest],
    outputRange: [highest * pageHeight, 0],
  });
  return (
    <View
      pointerEvents="box-none"
      style={styles.page}
      onLayout={({ nativeEvent }) => setPageHeight(nativeEvent.layout.height)}
    >
      {!!pageHeight && (
        <Animated.View style={[styles.sheet, { height: highest * pageHeight, transform: [{ translateY }] }]}>
          <GestureDetector gesture={pull()}>
            {/* In a browser a button alone would lose a finger that leaves it. */}
            <View>
              <Pressable
                role="button"
                accessibilityLabel={strings.common.Close}
                onPressIn={({ nativeEvent }) => {
                  pressedAt.current = nativeEvent.pageY;
                }}
                onPress={({ nativeEvent }) => {
                  // A mouse that pulls the handle has clicked on it too.
                  if (Math.abs(nativeEvent.pageY - pressedAt.current) < slop) moveTo(0);
                }}
                style={styles.handle}
              >
                <View style={styles.bar} />
              </Pressable>
            </View>
          </GestureDetector>
          <GestureDetector gesture={scroll}>
            <ScrollView
              bounces={false}
              scrollEventThrottle={16}
              onScroll={({ nativeEvent }) => setIsScrolled(nativeEvent.contentOffset.y > 0)}
              contentContainerStyle={{ flexGrow: 1 }}
              // Ends at the page's edge, below which the sheet goes on.
              style={{ marginBottom: isPulled ? 0 : (highest - height) * pageHeight }}
            >
              {/* A browser scrolls by itself as soon as it may. */}
              <GestureDetector gesture={contentPull} touchAction={canRise && !isScrolled ? 'none' : 'pan-y'}>
                <View style={{ flex: 1, paddingBottom: 40 + bottom }}>
                  <QuickEditForm key={ticket.id} ticket={ticket} />
                </View>
              </GestureDetector>
            </ScrollView>
          </GestureDetector>
        </Animated.View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    ...StyleSheet.absoluteFill,
    // Else a browser moves the whole page to show what the sheet has below its edge.
    ...(Platform.OS === 'web' && { overflow: 'clip' as 'hidden' }),
  },
  sheet: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    borderTopLeftRadius: 15,
    borderTopRightRadius: 15,
    backgroundColor: 'white',
    boxShadow: '0 -4px 16px rgba(0, 0, 0, 0.2)',
  },
  handle: { height: 20, alignItems: 'center', justifyContent: 'center' },
  bar: { width: 40, height: 6, borderRadius: 3, backgroundColor: 'black' },
});
