import { TextInput } from 'react-native-paper';
import { cleanNumber } from './inputRules';

type Props = {
  value?: string | number | null;
  /** Receives the text of a number, "-" at the start of one, or null for an emptied field. */
  onChangeText: (text: string | null) => void;
  label?: string;
};

/** The number entry of a picker. */
export function NumberInput({ value, onChangeText, label }: Props) {
  return (
    <TextInput
      mode="outlined"
      dense
      autoFocus
      autoCapitalize="none"
      keyboardType="numbers-and-punctuation"
      accessibilityLabel={label}
      value={String(value ?? '')}
      onChangeText={(text) => {
        const clean = text === '-' ? text : cleanNumber(text.trim());
        if (clean !== null) onChangeText(clean || null);
      }}
      style={{ margin: 20, marginTop: 0, backgroundColor: 'white' }}
    />
  );
}
