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
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  /** Where the picture is or goes. A shared value may still answer with what it was before. */
  const place = useRef({ scale: 1, x: 0, y: 0 });
  const start = useRef({ scale: 1, x: 0, y: 0 });

  const put = (what: 'scale' | 'x' | 'y', value: number, isSlow = false) => {
    place.current[what] = value;
    ({ scale, x, y })[what].set(isSlow ? withTiming(value) : value);
  };

  const zoomTo = (value: number) => {
    put('scale', value, true);
    if (value === 1) {
      put('x', 0, true);
      put('y', 0, true);
    }
    onZoom(value > 1);
  };
  const tellZoom = () => onZoom(place.current.scale > 1);

  const pinch = Gesture.Pinch()
    .runOnJS(true)
    // At once, else Android's list takes fingers that part sideways for a turn to the next picture.
    .onTouchesDown(({ numberOfTouches }) => numberOfTouches > 1 && onZoom(true))
    .onStart(() => {
      start.current.scale = place.current.scale;
    })
    .onUpdate((event) => put('scale', Math.min(MAX_SCALE, Math.max(0.8, start.current.scale * event.scale))))
    .onEnd(() => zoomTo(Math.max(1, place.current.scale)))
    .onTouchesUp(tellZoom)
    .onTouchesCancelled(tellZoom);
  const doubleTap = Gesture.Tap()
    .runOnJS(true)
    .numberOfTaps(2)
    .onEnd(() => zoomTo(isZoomed ? 1 : 2.5));
  const move = Gesture.Pan()
    .runOnJS(true)
    .enabled(isZoomed)
    .onStart(() => {
      start.current = { ...place.current, scale: start.current.scale };
    })
    .onUpdate(({ translationX, translationY }) => {
      put('x', start.current.x + translationX);
      put('y', start.current.y + translationY);
    });
  const pull = Gesture.Pan()
    .runOnJS(true)
    .enabled(!isZoomed)
    .maxPointers(1)
    .activeOffsetY(15)
    .failOffsetX([-15, 15])
    .onUpdate(({ translationY }) => put('y', Math.max(0, translationY)))
    .onEnd(({ translationY }) => (translationY > 100 ? onPullDown() : put('y', 0, true)));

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
