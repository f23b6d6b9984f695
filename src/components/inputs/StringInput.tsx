import { TextInput } from 'react-native-paper';

type Props = { value?: string | number | null; onChangeText: (text: string) => void; label?: string };

/** The text entry of a picker. */
export function StringInput({ value, onChangeText, label }: Props) {
  return (
    <TextInput
      mode="outlined"
      dense
      autoFocus
      autoCapitalize="none"
      accessibilityLabel={label}
      value={String(value ?? '')}
      onChangeText={onChangeText}
      style={{ margin: 20, marginTop: 0, backgroundColor: 'white' }}
    />
  );
}
