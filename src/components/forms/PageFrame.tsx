import { useHeaderHeight } from '@react-navigation/elements';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { KeyboardAvoidingView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Colors } from '#/components/theme/Colors';

type Props = {
  /** Stays in sight at the lower edge: a `BottomSaveButton`, or two of them side by side. `false` for not yet. */
  foot?: ReactNode;
  /** What the page ends with stands at the lower edge too, as an editor's toolbar does. */
  hasToolbar?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** A page that ends above the keyboard, with a foot that the phone's own buttons don't cover. */
export function PageFrame({ foot, hasToolbar = foot !== undefined, style, children }: Props) {
  const { bottom } = useSafeAreaInsets();
  const room = hasToolbar ? bottom : 0;
  return (
    <KeyboardAvoidingView
      behavior="padding"
      // The keyboard covers the phone's buttons: above it they need no room.
      keyboardVerticalOffset={useHeaderHeight() - room}
      style={[{ flex: 1, backgroundColor: Colors.warmerGrey }, style]}
    >
      {children}
      <View style={{ flexDirection: 'row', paddingBottom: room }}>{foot}</View>
    </KeyboardAvoidingView>
  );
}
