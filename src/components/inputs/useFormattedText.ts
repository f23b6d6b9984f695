import { useRef, useState } from 'react';
import type { TextInputChangeEvent } from 'react-native';

/**
 * The text of a field that formats what is typed at its end. A change in the middle stays as typed until the field is
 * left: a text that the field sets moves the cursor, and the next digit would stand at a wrong place.
 */
export function useFormattedText(
  value: string,
  format: (text: string) => string,
  onChangeText: (text: string) => void,
) {
  const [typed, setTyped] = useState<string | null>(null);
  const isInMiddle = useRef(false);

  return {
    // The form may have set another value since.
    value: typed !== null && format(typed) === value ? typed : value,
    /** Comes before `onChangeText`. */
    onChange({ nativeEvent: { text, selection }, target }: TextInputChangeEvent) {
      // In browsers only the element knows where the cursor is.
      const cursor = selection?.end ?? (target as unknown as HTMLInputElement).selectionEnd;
      isInMiddle.current = cursor !== text.length;
    },
    onChangeText(text: string) {
      setTyped(isInMiddle.current ? text : null);
      onChangeText(text);
    },
    onBlur: () => setTyped(null),
  };
}
