import type { Ref } from 'react';
import type { TextInputInstance, TextInputProps } from 'react-native';
import { TextInput } from 'react-native';

/** Zero to nine on Arabic, Persian, Nepali and Bengali keyboards. */
const digits = '٠١٢٣٤٥٦٧٨٩۰۱۲۳۴۵۶۷۸۹०१२३४५६७८९০১২৩৪৫৬৭৮৯';

const toLatin = (sign: string) => {
  const index = digits.indexOf(sign);
  if (index >= 0) return String(index % 10);
  return sign === '٫' ? '.' : sign;
};

/** A text field whose digits arrive as 0 to 9, whatever the script of the keyboard. */
export const DigitInput = ({ onChangeText, ...props }: TextInputProps & { ref?: Ref<TextInputInstance> }) => (
  <TextInput {...props} onChangeText={(text) => onChangeText?.(text.replace(/\W/g, toLatin))} />
);
