import type { ReactNode } from 'react';
import { Portal } from 'react-native-paper';
import { Dialog } from '#/components/dialogs/Dialog';
import { DialogButton } from '#/components/dialogs/DialogButton';
import { strings } from '#/core/texts/strings';

type Props = {
  visible: boolean;
  onDismiss: () => void;
  children: ReactNode;
  notShowTitle?: boolean;
  notShowActions?: boolean;
};

/** The dialog around the ways to add a file. */
export function SelectPicker({ visible, onDismiss, children, notShowTitle, notShowActions }: Props) {
  return (
    <Portal>
      <Dialog visible={visible} onDismiss={onDismiss}>
        {!notShowTitle && <Dialog.Title>{strings.filePicker.title}</Dialog.Title>}
        <Dialog.Content style={{ paddingHorizontal: 0 }}>{children}</Dialog.Content>
        {!notShowActions && (
          <Dialog.Actions>
            <DialogButton onPress={onDismiss}>{strings.filePicker.cancel}</DialogButton>
          </Dialog.Actions>
        )}
      </Dialog>
    </Portal>
  );
}
