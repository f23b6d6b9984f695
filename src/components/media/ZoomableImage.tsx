import { useWindowDimensions } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { AuthFastImage } from './AuthFastImage';

const MAX_SCALE = 5;

/** A picture that fills the screen: two fingers or a double tap enlarge it, one finger moves it then. */
export function ZoomableImage({ uri, onZoom }: { uri: string; onZoom: (isZoomed: boolean) => void }) {
  const { width, height } = useWindowDimensions();
  const scale = useSharedValue(1);
  const startScale = useSharedValue(1);
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  const startX = useSharedValue(0);
  const startY = useSharedValue(0);

  const zoomTo = (value: number) => {
    scale.set(withTiming(value));
    if (value === 1) {
      x.set(withTiming(0));
      y.set(withTiming(0));
    }
    onZoom(value > 1);
  };

  const pinch = Gesture.Pinch()
    .runOnJS(true)
    .onStart(() => startScale.set(scale.get()))
    .onUpdate((event) => scale.set(Math.min(MAX_SCALE, Math.max(0.8, startScale.get() * event.scale))))
    .onEnd(() => zoomTo(Math.max(1, scale.get())));
  const doubleTap = Gesture.Tap()
    .runOnJS(true)
    .numberOfTaps(2)
    .onEnd(() => zoomTo(scale.get() > 1 ? 1 : 2.5));
  const pan = Gesture.Pan()
    .runOnJS(true)
    .manualActivation(true)
    .onTouchesMove((_event, state) => (scale.get() > 1 ? state.activate() : state.fail()))
    .onStart(() => {
      startX.set(x.get());
      startY.set(y.get());
    })
    .onUpdate(({ translationX, translationY }) => {
      x.set(startX.get() + translationX);
      y.set(startY.get() + translationY);
    });

  const style = useAnimatedStyle(() => ({
    transform: [{ translateX: x.get() }, { translateY: y.get() }, { scale: scale.get() }],
  }));

  return (
    <GestureDetector gesture={Gesture.Simultaneous(pinch, pan, doubleTap)}>
      <Animated.View style={[{ width, height }, style]}>
        <AuthFastImage source={{ uri }} resizeMode="contain" style={{ width, height }} />
      </Animated.View>
    </GestureDetector>
  );
}
