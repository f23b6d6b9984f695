import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Button, Icon, Portal } from 'react-native-paper';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { Dialog } from './Dialog';

type Props = {
  visible: boolean;
  title: string;
  message?: string;
  /** Stands under the message. */
  children?: ReactNode;
  cancelText: string;
  confirmText: string;
  onCancel: () => void;
  onConfirm: () => void;
  confirmBtnColor?: string;
};

/** A question that only its two buttons close. */
export function ConfirmModal({
  visible,
  title,
  message,
  children,
  cancelText,
  confirmText,
  onCancel,
  onConfirm,
  confirmBtnColor = Colors.green,
}: Props) {
  const button = { borderRadius: 20, marginLeft: 10 };
  return (
    <Portal>
      <Dialog visible={visible} dismissable={false}>
        <Dialog.Content>
          <View style={{ flexDirection: 'row' }}>
            <Icon source="information-outline" size={22} color={Colors.orange} />
            <View style={{ flex: 1, marginLeft: 10 }}>
              <Text style={{ fontSize: 18, fontWeight: '600', marginBottom: 5 }}>{title}</Text>
              {!!message && <Text>{message}</Text>}
              {children}
            </View>
          </View>
        </Dialog.Content>
        {/* The library's own foot would write the buttons in capitals. */}
        <View style={{ flexDirection: 'row', justifyContent: 'flex-end', padding: 15, paddingTop: 0 }}>
          <Button
            mode="outlined"
            uppercase={false}
            onPress={onCancel}
            labelStyle={{ color: Colors.label, letterSpacing: 0 }}
            style={[button, { borderColor: Colors.MONO_3 }]}
          >
            {cancelText}
          </Button>
          <Button
            mode="contained"
            uppercase={false}
            onPress={onConfirm}
            labelStyle={{ color: 'white', letterSpacing: 0 }}
            style={[button, { backgroundColor: confirmBtnColor, elevation: 0 }]}
          >
            {confirmText}
          </Button>
        </View>
      </Dialog>
    </Portal>
  );
}
