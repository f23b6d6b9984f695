import { useState } from 'react';
import { View } from 'react-native';
import { Portal } from 'react-native-paper';
import { GreyButton } from '#/components/buttons/GreyButton';
import { PrimaryButton } from '#/components/buttons/PrimaryButton';
import { Dialog } from '#/components/dialogs/Dialog';
import { BoxedInput } from '#/components/inputs/BoxedInput';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';

type Props = { onClose: () => void; onSave: (text: string) => void };

/** Asks for the text of a tag. It shows as long as it is mounted. */
export function AddNewTagDialog({ onClose, onSave }: Props) {
  const [text, setText] = useState('');
  const { createNewTag, newTagPlaceholder } = strings.bills.create.tags;
  return (
    <Portal>
      <Dialog visible dismissable={false}>
        <Dialog.Content>
          <Text accessibilityRole="header" style={{ marginBottom: 15, fontSize: 18 }}>
            {createNewTag}
          </Text>
          <BoxedInput autoFocus value={text} onChangeText={setText} placeholder={newTagPlaceholder} />
          <View
            style={{
              flexDirection: 'row',
              alignItems: 'center',
              justifyContent: 'flex-end',
              marginTop: 15,
            }}
          >
            <GreyButton title={strings.common.cancel} onPress={onClose} />
            <PrimaryButton title={strings.common.save} onPress={() => onSave(text)} />
          </View>
        </Dialog.Content>
      </Dialog>
    </Portal>
  );
}
