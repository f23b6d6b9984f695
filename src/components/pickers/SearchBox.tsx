import type { Ref } from 'react';
import type { StyleProp, TextInput, ViewStyle } from 'react-native';
import { BoxedInput } from '#/components/forms/BoxedInput';
import { Colors } from '#/components/theme/Colors';
import { strings } from '#/core/texts/strings';

type Props = {
  value: string;
  onChangeText: (text: string) => void;
  placeholder?: string;
  icon?: string;
  ref?: Ref<TextInput>;
  autoFocus?: boolean;
  onSubmitEditing?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** The search of a sheet. */
export function SearchBox({ placeholder = strings.search.search, style, ...props }: Props) {
  return (
    <BoxedInput
      {...props}
      placeholder={placeholder}
      inputMode="search"
      clearButtonMode="while-editing"
      autoCorrect={false}
      borderColor={Colors.blueHaze}
      fieldStyle={[{ margin: 10 }, style]}
    />
  );
}
