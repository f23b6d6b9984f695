import type { ReactNode } from 'react';
import { useEffect, useEffectEvent, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import {
  Animated,
  KeyboardAvoidingView,
  Pressable,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { Portal } from 'react-native-paper';
import { useReducedMotion } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ErrorBoundary } from '#/frame/ErrorBoundary';
import { onBackPress } from '#/platform/backPress';
import { endTyping } from './endTyping';
import { useSlot } from './useSlot';

type Props = {
  isVisible: boolean;
  onBackdropPress?: () => void;
  onBackButtonPress?: () => void;
  /** Called once the sheet has gone down. */
  onGone?: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** A sheet over the whole screen. It shows while `isVisible`: closing it is up to the caller. */
export function BottomModal({ children, onGone, ...props }: Props) {
  const { isVisible } = props;
  const content = useSlot(children, isVisible);
  // From the opening until the sheet has gone down: the latest lies on top, and every opening starts anew.
  const [isThere, setIsThere] = useState(false);

  useEffect(() => {
    if (!isVisible) return;
    // As every dialog does: what is being typed below ends here.
    endTyping();
    setIsThere(true);
  }, [isVisible]);

  return (
    isThere && (
      <Portal>
        <Sheet
          {...props}
          onGone={() => {
            setIsThere(false);
            onGone?.();
          }}
        >
          {content}
        </Sheet>
      </Portal>
    )
  );
}

function Sheet({ isVisible, onBackdropPress, onBackButtonPress, onGone, style, children }: Props) {
  const { height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const duration = useReducedMotion() ? 0 : 400;
  const [position] = useState(() => new Animated.Value(0));
  const finish = useEffectEvent(() => isVisible || onGone?.());
  const goBack = useEffectEvent(() => onBackButtonPress?.());

  useEffect(() => {
    const animation = Animated.timing(position, {
      toValue: isVisible ? 1 : 0,
      duration,
      useNativeDriver: true,
    });
    animation.start(({ finished }) => finished && finish());
    return () => animation.stop();
  }, [isVisible]);

  useEffect(() => {
    if (!isVisible) return;
    return onBackPress(() => {
      goBack();
      return true;
    });
  }, [isVisible]);

  const translateY = position.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });
  return (
    // On its way down it takes no presses, and lets none through to the page.
    <View pointerEvents={isVisible ? 'auto' : 'box-only'} style={{ flex: 1 }}>
      <Animated.View style={[StyleSheet.absoluteFill, { backgroundColor: '#0008', opacity: position }]}>
        <Pressable focusable={false} aria-hidden onPress={onBackdropPress} style={{ flex: 1 }} />
      </Animated.View>
      <Animated.View style={[styles.sheet, { transform: [{ translateY }] }, style]}>
        <KeyboardAvoidingView
          role="dialog"
          aria-modal
          behavior="padding"
          keyboardVerticalOffset={height * 0.05 - bottom}
          style={{ flex: 1 }}
        >
          {/* What Escape presses in a browser. */}
          {isVisible && (
            <Pressable
              testID="sheet-backdrop"
              focusable={false}
              aria-hidden
              onPress={onBackButtonPress ?? onBackdropPress}
            />
          )}
          <View style={{ flex: 1, paddingBottom: bottom }}>
            {/* Dialogs that the content opens lie above it. */}
            <Portal.Host>
              <ErrorBoundary>{children}</ErrorBoundary>
            </Portal.Host>
          </View>
        </KeyboardAvoidingView>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  // Not a share of the window's height, which in phones' browsers shrinks with the keyboard.
  sheet: {
    position: 'absolute',
    top: '5%',
    right: 0,
    bottom: 0,
    left: 0,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    backgroundColor: 'white',
    overflow: 'hidden',
  },
});
