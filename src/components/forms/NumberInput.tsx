import { TextInput } from 'react-native-paper';
import { readsAsNumber } from './inputRules';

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
        if (!text) onChangeText(null);
        else if (text === '-' || (text.trim() && readsAsNumber(text))) onChangeText(text);
      }}
      style={{ margin: 20, marginTop: 0, backgroundColor: 'white' }}
    />
  );
}
