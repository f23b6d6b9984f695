import type { ComponentProps, Ref } from 'react';
import type { TextInputInstance } from 'react-native';
import { TextInput } from 'react-native-paper';
import { Colors } from '#/components/theme/Colors';

type Props = Pick<
  ComponentProps<typeof TextInput>,
  | 'label'
  | 'value'
  | 'onChangeText'
  | 'onSubmitEditing'
  | 'keyboardType'
  | 'autoComplete'
  | 'returnKeyType'
  | 'secureTextEntry'
  | 'right'
> & { ref?: Ref<TextInputInstance> };

/** A field of the login screen. */
export function FormItem({ label, returnKeyType = 'next', ...props }: Props) {
  return (
    <TextInput
      {...props}
      label={label}
      accessibilityLabel={label as string}
      mode="outlined"
      returnKeyType={returnKeyType}
      autoCapitalize="none"
      autoCorrect={false}
      theme={{ colors: { placeholder: Colors.indigo, primary: Colors.indigo } }}
      style={{ height: 50, marginBottom: 25, backgroundColor: 'white' }}
    />
  );
}
