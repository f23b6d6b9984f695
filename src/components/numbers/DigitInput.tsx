import type { Ref } from 'react';
import type { TextInputInstance, TextInputProps } from 'react-native';
import { TextInput } from 'react-native';

/** Zero to nine on Arabic, Persian, Nepali and Bengali keyboards, then the Arabic signs of decimals and thousands. */
const signs = '٠١٢٣٤٥٦٧٨٩۰۱۲۳۴۵۶۷۸۹०१२३४५६७८९০১২৩৪৫৬৭৮৯٫٬،';
const latinSigns = `${'0123456789'.repeat(4)}.,,`;

const toLatin = (sign: string) => latinSigns[signs.indexOf(sign)] ?? sign;

/** A text field whose digits arrive as 0 to 9, whatever the script of the keyboard. */
export const DigitInput = ({ onChangeText, ...props }: TextInputProps & { ref?: Ref<TextInputInstance> }) => (
  <TextInput {...props} onChangeText={(text) => onChangeText?.(text.replace(/\W/g, toLatin))} />
);
