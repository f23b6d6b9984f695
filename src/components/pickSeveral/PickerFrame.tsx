import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Portal } from 'react-native-paper';
import { Dialog } from '#/components/dialogs/Dialog';
import { DialogButton } from '#/components/dialogs/DialogButton';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';

export type PickerFrameProps = {
  visible: boolean;
  title?: string;
  /** A button beside the title. */
  titleAction?: { text: string; onPress: () => void } | null;
  /** Names a button that confirms what is ticked and calls `createFunction`. */
  createTitle?: string | null | false;
  createFunction?: () => void;
  onDismiss: () => void;
  onConfirm: () => void;
  /** False: a tap outside changes nothing. */
  dismissable?: boolean;
};

/** The dialog around a list to pick from: a title, the list, "Cancel" and "Confirm". */
export function PickerFrame({
  visible,
  title,
  titleAction,
  createTitle,
  createFunction,
  onDismiss,
  onConfirm,
  dismissable = true,
  children,
}: PickerFrameProps & { children: ReactNode }) {
  return (
    <Portal>
      <Dialog
        visible={visible}
        dismissable={dismissable}
        onDismiss={onDismiss}
        style={{ height: '80%', backgroundColor: Colors.warmerGrey }}
      >
        <View
          style={{
            minHeight: 56,
            flexDirection: 'row',
            alignItems: 'center',
            gap: 10,
            paddingVertical: 8,
            paddingLeft: 20,
            paddingRight: 10,
          }}
        >
          <Text accessibilityRole="header" style={{ flex: 1, fontSize: 20, fontWeight: '700' }}>
            {title}
          </Text>
          {titleAction && <DialogButton onPress={titleAction.onPress}>{titleAction.text}</DialogButton>}
        </View>
        <Dialog.ScrollArea style={{ flex: 1, paddingHorizontal: 20, marginBottom: 0 }}>
          {children}
        </Dialog.ScrollArea>
        <Dialog.Actions>
          {!!createTitle && (
            <View style={{ flex: 1, alignItems: 'flex-start' }}>
              <DialogButton
                onPress={() => {
                  onConfirm();
                  createFunction?.();
                }}
              >
                {createTitle}
              </DialogButton>
            </View>
          )}
          <DialogButton onPress={onDismiss}>{strings.select.cancel}</DialogButton>
          <DialogButton onPress={onConfirm}>{strings.select.confirm}</DialogButton>
        </Dialog.Actions>
      </Dialog>
    </Portal>
  );
}
