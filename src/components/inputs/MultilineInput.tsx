import type { StyleProp, TextInputProps, ViewStyle } from 'react-native';
import type { FieldRequirement } from '#/components/forms/FieldRequirement';
import { strings } from '#/core/texts/strings';
import { BoxedInput } from './BoxedInput';
import { growingText } from './growingText';

type Props = Pick<
  TextInputProps,
  'keyboardType' | 'autoCapitalize' | 'autoCorrect' | 'autoComplete' | 'onSubmitEditing'
> & {
  value?: string | null;
  onValueChange?: (text: string) => void;
  onBlur?: () => void;
  label?: string;
  placeholder?: string;
  /** The bordered box, 10 below what stands above it unless this says otherwise. */
  style?: StyleProp<ViewStyle>;
  isMultiline?: boolean;
  isEnabled?: boolean;
  errorMessage?: string | null;
  submitted?: boolean;
  requirements?: FieldRequirement<string | null | undefined>;
};

/** A field for free text. */
export function MultilineInput({
  value,
  style,
  isMultiline = true,
  isEnabled = true,
  errorMessage,
  submitted = false,
  requirements,
  onValueChange,
  ...props
}: Props) {
  const isWrong = requirements
    ? submitted && !requirements.isValid(value)
    : !!errorMessage || (submitted && !value);
  return (
    <BoxedInput
      {...props}
      value={value ?? ''}
      onChangeText={onValueChange}
      multiline={isMultiline}
      // The field grows with its text. An iPhone leaves one that scrolls by itself under the keyboard.
      scrollEnabled={false}
      editable={isEnabled}
      error={
        isWrong && isEnabled
          ? errorMessage || requirements?.errorMessage || strings.errors.fieldRequired
          : null
      }
      fieldStyle={[{ marginTop: 10 }, style]}
      style={isMultiline && [{ minHeight: 78, paddingVertical: 8, textAlignVertical: 'top' }, growingText]}
    />
  );
}
