import type { ComponentProps } from 'react';
import { TextInput } from 'react-native-paper';
import { DigitInput } from './DigitInput';
import { cleanNumber } from './inputRules';
import { signedKeyboard } from './signedKeyboard';
import { useAmountText } from './useAmountText';

type Props = {
  value?: string | number | null;
  /** Receives the text of a number, "-" at the start of one, or null for an emptied field. */
  onChangeText: (text: string | null) => void;
  label?: string;
};

/** The number entry of a picker. */
export function NumberInput({ value, onChangeText, label }: Props) {
  const number = useAmountText(value, (text) => onChangeText(text || null), {
    read: (text) => (text === '-' ? text : cleanNumber(text)),
  });
  return (
    <TextInput
      mode="outlined"
      dense
      autoFocus
      autoCapitalize="none"
      keyboardType={signedKeyboard}
      accessibilityLabel={label}
      {...number}
      // The library's types name the field as React Native did before 0.88.
      render={(props) => <DigitInput {...(props as ComponentProps<typeof DigitInput>)} />}
      style={{ margin: 20, marginTop: 0, backgroundColor: 'white' }}
    />
  );
}
