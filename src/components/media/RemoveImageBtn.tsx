import type { StyleProp, ViewStyle } from 'react-native';
import { strings } from '#/core/texts/strings';
import { showAlert } from '#/platform/dialogs';
import { CircleButton } from './CircleButton';

/** Asks before it removes. */
export function RemoveImageBtn({ onRemove, style }: { onRemove?: () => void; style?: StyleProp<ViewStyle> }) {
  const ask = () =>
    showAlert(strings.documents.removeFileConfirmation, '', [
      { text: strings.modal.cancel, style: 'cancel' },
      { text: strings.modal.ok, onPress: onRemove },
    ]);
  return <CircleButton icon="trash-can-outline" label={strings.common.Remove} onPress={ask} style={style} />;
}
