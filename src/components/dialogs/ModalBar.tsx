import { View } from 'react-native';
import { strings } from '#/core/texts/strings';
import { ModalButton } from './ModalButton';
import { ModalTitle } from './ModalTitle';
import { modalBarStyles } from './modalBarStyles';

type Props = {
  /** Either one gives "Cancel", "Clear all" and "Done" in place of "Back", the title and "Done". */
  isSingle?: boolean;
  isLeft?: boolean;
  title?: string;
  onCancel?: () => void;
  onClearAll?: () => void;
  onBack?: () => void;
  onDone?: () => void;
};

export function ModalBar({ isSingle, isLeft, title, onCancel, onClearAll, onBack, onDone }: Props) {
  const { back, cancel, clearAll, done } = strings.modal;
  const isFilter = isSingle || isLeft;
  return (
    <View style={modalBarStyles.bar}>
      <ModalButton onPress={isFilter ? onCancel : onBack}>{isFilter ? cancel : back}</ModalButton>
      {!isFilter && <ModalTitle>{title}</ModalTitle>}
      <View style={modalBarStyles.right}>
        {isFilter && <ModalButton onPress={onClearAll}>{clearAll}</ModalButton>}
        <ModalButton onPress={onDone}>{done}</ModalButton>
      </View>
    </View>
  );
}
