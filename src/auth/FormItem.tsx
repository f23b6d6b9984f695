import type { ComponentProps, Ref } from 'react';
import type { TextInput as NativeInput } from 'react-native';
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
> & { ref?: Ref<NativeInput> };

/** A field of the login screen. */
export function FormItem({ returnKeyType = 'next', ...props }: Props) {
  return (
    <TextInput
      {...props}
      mode="outlined"
      returnKeyType={returnKeyType}
      autoCapitalize="none"
      autoCorrect={false}
      theme={{ colors: { placeholder: Colors.indigo, primary: Colors.indigo } }}
      style={{ height: 50, marginBottom: 25, backgroundColor: 'white' }}
    />
  );
}
