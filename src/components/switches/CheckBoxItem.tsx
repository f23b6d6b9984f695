import { View } from 'react-native';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { constants } from '#/core/constants';
import { CustomCheckbox } from './CustomCheckbox';

export type CheckBoxOption = {
  value: string;
  /** Two texts with `withSubTitle`. */
  name?: string | { title: string; subTitle: string };
};

type Props = {
  option: CheckBoxOption;
  isChecked: boolean;
  withSubTitle?: boolean;
  isLargeText?: boolean;
  callBackHandler: (type: 'didItemChecked', option: CheckBoxOption) => void;
};

/** A check box with its text beside it. Only the box takes presses. */
export function CheckBoxItem({ option, isChecked, withSubTitle, isLargeText, callBackHandler }: Props) {
  const { title, subTitle } =
    typeof option.name === 'object' ? option.name : { title: option.name, subTitle: undefined };
  const textStyle = { color: Colors.gunPowder, fontSize: isLargeText ? 16 : 12 };
  return (
    <View style={{ minHeight: 50, flexDirection: 'row', alignItems: 'center' }}>
      <View style={{ flex: 1, alignItems: 'center' }}>
        <CustomCheckbox
          value={isChecked}
          label={title}
          onPress={() => callBackHandler(constants.callBackType.didItemChecked, option)}
        />
      </View>
      <View style={{ flex: 4, paddingRight: 10 }}>
        {withSubTitle ? (
          <>
            <Text style={{ color: 'black', fontWeight: '700' }}>{title}</Text>
            <Text style={textStyle}>{subTitle}</Text>
          </>
        ) : (
          <Text style={textStyle}>{title}</Text>
        )}
      </View>
    </View>
  );
}
