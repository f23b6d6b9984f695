import { Portal } from 'react-native-paper';
import { Dialog } from '#/components/dialogs/Dialog';
import { DialogButton } from '#/components/dialogs/DialogButton';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';

type Props = { visible: boolean; onConfirm: () => void; onCancel: () => void };

/** Warns of a sign-out while writes still wait for the connection. */
export function LogoutDialog({ visible, onConfirm, onCancel }: Props) {
  const texts = strings.disconnect.warning;
  return (
    <Portal>
      <Dialog visible={visible} onDismiss={onCancel}>
        <Dialog.Title>{texts.title}</Dialog.Title>
        <Dialog.Content>
          <Text>{`${texts.message}\n\n${texts.question}`}</Text>
        </Dialog.Content>
        <Dialog.Actions>
          <DialogButton onPress={onCancel}>{texts.stay}</DialogButton>
          <DialogButton onPress={onConfirm}>{texts.quit}</DialogButton>
        </Dialog.Actions>
      </Dialog>
    </Portal>
  );
}
