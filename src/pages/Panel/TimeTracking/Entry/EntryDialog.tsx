import type { ReactNode } from 'react';
import { KeyboardAvoidingView, ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ModalButton } from '#/components/dialogs/ModalButton';
import { modalBarStyles } from '#/components/dialogs/modalBarStyles';
import { Colors } from '#/components/theme/Colors';
import { strings } from '#/core/texts/strings';

type Props = {
  onCancel: () => void;
  /** Stands opposite "Cancel". */
  right?: ReactNode;
  /** Stays at the foot while the form scrolls. */
  footer?: ReactNode;
  children: ReactNode;
};

/** A form over the page that opened it, which stays in sight above. */
export function EntryDialog({ onCancel, right, footer, children }: Props) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <KeyboardAvoidingView
      behavior="padding"
      // Above the keyboard the footer needs no room for the phone's own buttons.
      keyboardVerticalOffset={-bottom}
      style={{ flex: 1, paddingTop: Math.max(top, 20) + 30, backgroundColor: 'rgba(0, 0, 0, 0.5)' }}
    >
      <View
        role="dialog"
        style={{
          flex: 1,
          overflow: 'hidden',
          borderTopLeftRadius: 10,
          borderTopRightRadius: 10,
          backgroundColor: Colors.warmerGrey,
        }}
      >
        <View style={[modalBarStyles.bar, { height: 50, backgroundColor: 'white' }]}>
          <ModalButton onPress={onCancel}>{strings.modal.cancel}</ModalButton>
          <View style={modalBarStyles.right}>{right}</View>
        </View>
        <ScrollView
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={{ flexGrow: 1, paddingBottom: 20 }}
        >
          {children}
        </ScrollView>
        <View style={{ flexDirection: 'row', paddingBottom: bottom }}>{footer}</View>
      </View>
    </KeyboardAvoidingView>
  );
}
