import { View } from 'react-native';
import { OutlineButton } from '#/components/buttons/OutlineButton';
import { Colors } from '#/components/theme/Colors';
import { showConfirm } from '#/platform/dialogs';

type Props = {
  /** Of the button too, unless that has a text of its own. */
  title: string;
  buttonTitle?: string;
  message: string;
  onConfirm: () => void;
};

/** Takes something back, once the user is sure. */
export const CancelButton = ({ title, buttonTitle = title, message, onConfirm }: Props) => (
  <View style={{ marginHorizontal: 10, marginTop: 5 }}>
    <OutlineButton
      title={buttonTitle}
      titleColor={Colors.red}
      borderColor={Colors.red}
      onPress={() => showConfirm(title, message, onConfirm)}
    />
  </View>
);
