import { View } from 'react-native';
import { strings } from '#/core/texts/strings';
import { ModalButton } from './ModalButton';
import { modalBarStyles } from './modalBarStyles';

type Props = { onCancel?: () => void; onDone?: () => void };

export function SearchModalBar({ onCancel, onDone }: Props) {
  return (
    <View style={[modalBarStyles.bar, { justifyContent: 'flex-end' }]}>
      <ModalButton onPress={onCancel}>{strings.modal.cancel}</ModalButton>
      <ModalButton onPress={onDone}>{strings.modal.done}</ModalButton>
    </View>
  );
}
