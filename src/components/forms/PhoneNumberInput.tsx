import { BoxedInput } from './BoxedInput';
import { maskPhone, phoneDigits } from './inputRules';
import { useFormattedText } from './useFormattedText';

type Props = {
  value?: string | null;
  /** Receives "+1" and the digits, or an empty text. */
  onValueChange?: (phone: string) => void;
  label?: string;
  errorMessage?: string | null;
  placeholder?: string;
};

const format = (text: string) => {
  const digits = phoneDigits(text);
  return digits && `+1 ${maskPhone(digits)}`;
};

/** A phone number of North America. */
export function PhoneNumberInput({ value, onValueChange, errorMessage, ...props }: Props) {
  const number = useFormattedText(format(value ?? ''), format, (text) => {
    const digits = phoneDigits(text);
    onValueChange?.(digits && `+1${digits}`);
  });
  return (
    <BoxedInput {...props} {...number} error={errorMessage} keyboardType="phone-pad" autoComplete="tel" />
  );
}
