import type { Ref } from 'react';
import type { StyleProp, TextInputInstance, TextInputProps, ViewStyle } from 'react-native';
import { Colors } from '#/components/theme/Colors';
import { strings } from '#/core/texts/strings';
import { BoxedInput } from './BoxedInput';

type Props = Pick<TextInputProps, 'onFocus' | 'onBlur' | 'onSubmitEditing'> & {
  value: string;
  onChangeText: (text: string) => void;
  placeholder?: string;
  icon?: string;
  ref?: Ref<TextInputInstance>;
  style?: StyleProp<ViewStyle>;
};

/** The field of every search. */
export function SearchBox({ placeholder = strings.search.search, icon = 'magnify', style, ...props }: Props) {
  return (
    <BoxedInput
      {...props}
      icon={icon}
      placeholder={placeholder}
      placeholderTextColor={Colors.label}
      returnKeyType="search"
      autoCorrect={false}
      onClear={() => props.onChangeText('')}
      fieldStyle={[{ margin: 10, borderColor: Colors.blueHaze }, style]}
    />
  );
}
