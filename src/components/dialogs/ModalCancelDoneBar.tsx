import { View } from 'react-native';
import { IconBtn } from '#/components/buttons/IconBtn';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import { ModalButton } from './ModalButton';
import { modalBarStyles } from './modalBarStyles';

type Props = {
  onCancel?: () => void;
  onDone?: () => void;
  /** Without it there is no "Clear all". */
  onClearAll?: () => void;
  isUseCloseIcon?: boolean;
  /** Stands in place of "Cancel". */
  modalLeftTitle?: string;
};

export function ModalCancelDoneBar({ onCancel, onDone, onClearAll, isUseCloseIcon, modalLeftTitle }: Props) {
  const { cancel, clearAll, done } = strings.modal;
  return (
    <View style={modalBarStyles.bar}>
      {modalLeftTitle ? (
        <Text numberOfLines={1} style={{ flexShrink: 1, paddingHorizontal: 10 }}>
          {modalLeftTitle}
        </Text>
      ) : (
        <ModalButton onPress={onCancel}>{cancel}</ModalButton>
      )}
      <View style={modalBarStyles.right}>
        {onClearAll && <ModalButton onPress={onClearAll}>{clearAll}</ModalButton>}
        {isUseCloseIcon ? (
          <IconBtn icon="close" label={done} size={22} onPress={onDone} />
        ) : (
          <ModalButton onPress={onDone}>{done}</ModalButton>
        )}
      </View>
    </View>
  );
}
