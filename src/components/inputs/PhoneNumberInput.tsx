import { maskPhone, phoneDigits } from '#/components/numbers/inputRules';
import { BoxedInput } from './BoxedInput';
import { useFormattedText } from './useFormattedText';

type Props = {
  value?: string | null;
  /** Receives "+", the calling code and the digits, or an empty text. */
  onValueChange?: (phone: string) => void;
  label?: string;
  errorMessage?: string | null;
  placeholder?: string;
};

/**
 * Also the beginning of one, and a pasted one with a blank, bracket or invisible sign before it, but not a number whose
 * "1" alone was deleted.
 */
const isFromAbroad = (text: string) => /^[^+\d]*\+(?!1.| \()/.test(text);

const format = (text: string) => {
  if (isFromAbroad(text)) return text;
  const digits = phoneDigits(text);
  return digits && `+1 ${maskPhone(digits)}`;
};

/** A phone number of North America, unless it is typed with another calling code. */
export function PhoneNumberInput({ value, onValueChange, errorMessage, ...props }: Props) {
  const number = useFormattedText(format(value ?? ''), format, (text) => {
    if (isFromAbroad(text)) return onValueChange?.(text.replace(/[^+\d]/g, ''));
    const digits = phoneDigits(text);
    onValueChange?.(digits && `+1${digits}`);
  });
  return (
    <BoxedInput {...props} {...number} error={errorMessage} keyboardType="phone-pad" autoComplete="tel" />
  );
}
