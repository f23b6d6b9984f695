import { View } from 'react-native';
import { IconBtn } from '#/components/buttons/IconBtn';
import { BottomModal } from '#/components/dialogs/BottomModal';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import { OptionList } from './OptionList';
import type { SelectOption } from './SelectOption';

type Props = {
  isVisible: boolean;
  title?: string;
  data?: SelectOption[];
  selectedValue?: unknown;
  onOptionPress: (value: any) => void;
  /** Called by the close button too. */
  onBackdropPress?: () => void;
  onBackButtonPress?: () => void;
};

/** A list of choices in a sheet. */
export function ModalPicker({
  isVisible,
  title,
  data,
  selectedValue,
  onOptionPress,
  onBackdropPress,
  onBackButtonPress,
}: Props) {
  return (
    <BottomModal
      isVisible={isVisible}
      onBackdropPress={onBackdropPress}
      onBackButtonPress={onBackButtonPress}
      style={{ marginHorizontal: 10 }}
    >
      <View
        style={{
          flexDirection: 'row',
          alignItems: 'center',
          justifyContent: 'space-between',
          paddingLeft: 20,
          paddingRight: 5,
          paddingTop: 5,
        }}
      >
        <Text
          accessibilityRole="header"
          style={{ flexShrink: 1, marginTop: 5, color: Colors.governorBay, fontSize: 18, fontWeight: '700' }}
        >
          {title}
        </Text>
        <IconBtn icon="close" label={strings.select.cancel} size={24} onPress={onBackdropPress} />
      </View>
      <OptionList options={data} selectedValue={selectedValue} onPress={onOptionPress} rowHeight={50} />
    </BottomModal>
  );
}
