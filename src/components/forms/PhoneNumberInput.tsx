import { BoxedInput } from './BoxedInput';
import { maskPhone, phoneDigits } from './inputRules';

type Props = {
  value?: string | null;
  /** Receives "+1" and the digits, or an empty text. */
  onValueChange?: (phone: string) => void;
  label?: string;
  errorMessage?: string | null;
  placeholder?: string;
};

/** A phone number of North America. */
export function PhoneNumberInput({ value, onValueChange, errorMessage, ...props }: Props) {
  const digits = phoneDigits(value ?? '');
  return (
    <BoxedInput
      {...props}
      value={digits && `+1 ${maskPhone(digits)}`}
      onChangeText={(text) => {
        const typed = phoneDigits(text);
        onValueChange?.(typed && `+1${typed}`);
      }}
      error={errorMessage}
      keyboardType="phone-pad"
      autoComplete="tel"
    />
  );
}
