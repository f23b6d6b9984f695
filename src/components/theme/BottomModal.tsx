import { BottomSheetBackdrop, BottomSheetModal, useBottomSheetTimingConfigs } from '@gorhom/bottom-sheet';
import type { ReactNode } from 'react';
import { useEffect, useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { BackHandler, Keyboard, KeyboardAvoidingView, Pressable, useWindowDimensions } from 'react-native';
import { Portal } from 'react-native-paper';
import { useSlot } from './useSlot';

type Props = {
  isVisible: boolean;
  onBackdropPress?: () => void;
  onBackButtonPress?: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** A sheet over the whole screen. It shows while `isVisible`: closing it is up to the caller. */
export function BottomModal({ isVisible, onBackdropPress, onBackButtonPress, style, children }: Props) {
  const { height } = useWindowDimensions();
  const sheet = useRef<BottomSheetModal>(null);
  const content = useSlot(children);
  const animationConfigs = useBottomSheetTimingConfigs({ duration: 400 });

  useEffect(() => {
    if (!isVisible) return;
    // As every dialog does: what is being typed below ends here.
    Keyboard.dismiss();
    sheet.current?.present();
    return () => sheet.current?.dismiss();
  }, [isVisible]);

  useEffect(() => {
    if (!isVisible) return;
    const listener = BackHandler.addEventListener('hardwareBackPress', () => {
      onBackButtonPress?.();
      return true;
    });
    return () => listener.remove();
  }, [isVisible, onBackButtonPress]);

  return (
    <BottomSheetModal
      ref={sheet}
      snapPoints={['95%']}
      stackBehavior="push"
      enableDynamicSizing={false}
      enablePanDownToClose={false}
      enableContentPanningGesture={false}
      handleComponent={null}
      animationConfigs={animationConfigs}
      accessible={false}
      backgroundStyle={{ borderRadius: 10 }}
      style={style}
      backdropComponent={(props) => (
        // "Snap to where it is" leaves the sheet open.
        <BottomSheetBackdrop
          {...props}
          appearsOnIndex={0}
          disappearsOnIndex={-1}
          pressBehavior={0}
          onPress={onBackdropPress}
        />
      )}
    >
      <KeyboardAvoidingView
        role="dialog"
        aria-modal
        behavior="padding"
        keyboardVerticalOffset={height * 0.05}
        style={{ flex: 1, overflow: 'hidden', borderTopLeftRadius: 10, borderTopRightRadius: 10 }}
      >
        {/* What Escape presses in a browser. */}
        <Pressable
          testID="sheet-backdrop"
          focusable={false}
          aria-hidden
          onPress={onBackButtonPress ?? onBackdropPress}
        />
        {/* Dialogs that the content opens lie above it. */}
        <Portal.Host>{content}</Portal.Host>
      </KeyboardAvoidingView>
    </BottomSheetModal>
  );
}
