import { useRef } from 'react';
import { useWindowDimensions } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { AuthFastImage } from './AuthFastImage';

const MAX_SCALE = 5;

type Props = {
  uri: string;
  isZoomed: boolean;
  onZoom: (isZoomed: boolean) => void;
  /** A pull down puts the picture away. */
  onPullDown: () => void;
};

/** A picture that fills the screen: two fingers or a double tap enlarge it, one finger moves it then. */
export function ZoomableImage({ uri, isZoomed, onZoom, onPullDown }: Props) {
  const { width, height } = useWindowDimensions();
  const scale = useSharedValue(1);
  const startScale = useSharedValue(1);
  /** The scale that the picture has or is on its way to. A shared value would still tell the one before. */
  const goal = useRef(1);
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  const startX = useSharedValue(0);
  const startY = useSharedValue(0);

  const zoomTo = (value: number) => {
    goal.current = value;
    scale.set(withTiming(value));
    if (value === 1) {
      x.set(withTiming(0));
      y.set(withTiming(0));
    }
    onZoom(value > 1);
  };

  const pinch = Gesture.Pinch()
    .runOnJS(true)
    // At once, else Android's list takes fingers that part sideways for a turn to the next picture.
    .onTouchesDown(({ numberOfTouches }) => numberOfTouches > 1 && onZoom(true))
    .onStart(() => startScale.set(scale.get()))
    .onUpdate((event) => scale.set(Math.min(MAX_SCALE, Math.max(0.8, startScale.get() * event.scale))))
    .onEnd(() => zoomTo(Math.max(1, scale.get())))
    .onTouchesUp(() => onZoom(goal.current > 1))
    .onTouchesCancelled(() => onZoom(goal.current > 1));
  const doubleTap = Gesture.Tap()
    .runOnJS(true)
    .numberOfTaps(2)
    .onEnd(() => zoomTo(isZoomed ? 1 : 2.5));
  const move = Gesture.Pan()
    .runOnJS(true)
    .enabled(isZoomed)
    .onStart(() => {
      startX.set(x.get());
      startY.set(y.get());
    })
    .onUpdate(({ translationX, translationY }) => {
      x.set(startX.get() + translationX);
      y.set(startY.get() + translationY);
    });
  const pull = Gesture.Pan()
    .runOnJS(true)
    .enabled(!isZoomed)
    .maxPointers(1)
    .activeOffsetY(15)
    .failOffsetX([-15, 15])
    .onUpdate(({ translationY }) => y.set(Math.max(0, translationY)))
    .onEnd(({ translationY }) => (translationY > 100 ? onPullDown() : y.set(withTiming(0))));

  const style = useAnimatedStyle(() => ({
    transform: [{ translateX: x.get() }, { translateY: y.get() }, { scale: scale.get() }],
  }));

  return (
    // A browser leaves the sideways way to the next picture.
    <GestureDetector
      gesture={Gesture.Simultaneous(pinch, move, pull, doubleTap)}
      touchAction={isZoomed ? 'none' : 'pan-x'}
    >
      <Animated.View style={[{ width, height }, style]}>
        <AuthFastImage source={{ uri }} resizeMode="contain" draggable={false} style={{ width, height }} />
      </Animated.View>
    </GestureDetector>
  );
}
