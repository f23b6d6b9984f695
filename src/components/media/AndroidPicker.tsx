import { Portal } from 'react-native-paper';
import { Dialog } from '#/components/dialogs/Dialog';
import { DialogButton } from '#/components/dialogs/DialogButton';
import { OptionItem } from '#/components/pickOne/OptionItem';
import { strings } from '#/core/texts/strings';

type Props = {
  /** Receives 0 for the camera, 1 for the photo library. */
  onSelect: (source: 0 | 1) => void;
  onDismiss: () => void;
};

/** Asks where a picture comes from. It shows as long as it is mounted. */
export function AndroidPicker({ onSelect, onDismiss }: Props) {
  const choose = (source: 0 | 1) => {
    onSelect(source);
    onDismiss();
  };
  return (
    <Portal>
      <Dialog visible onDismiss={onDismiss}>
        <Dialog.Content style={{ paddingHorizontal: 0 }}>
          <OptionItem name={strings.imagePicker.takePhoto} value={0 as const} onPress={choose} />
          <OptionItem name={strings.imagePicker.chooseFromLibrary} value={1 as const} onPress={choose} />
        </Dialog.Content>
        <Dialog.Actions>
          <DialogButton onPress={onDismiss}>{strings.select.cancel}</DialogButton>
        </Dialog.Actions>
      </Dialog>
    </Portal>
  );
}
