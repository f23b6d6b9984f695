import type { CountryCode } from 'libphonenumber-js';
import { AsYouType, getCountries, getCountryCallingCode } from 'libphonenumber-js';
import type { Ref } from 'react';
import { useState } from 'react';
import type { TextInputInstance } from 'react-native';
import { View } from 'react-native';
import { Icon, TouchableRipple } from 'react-native-paper';
import { useFieldName } from '#/components/forms/Field';
import { useFieldFrame } from '#/components/forms/useFieldFrame';
import { MyHelperText } from '#/components/labels/MyHelperText';
import { TextLabel } from '#/components/labels/TextLabel';
import { maskPhone, phoneDigits } from '#/components/numbers/inputRules';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import { BoxedInput } from './BoxedInput';
import { CountryDialog, flagOf } from './CountryDialog';
import { useFormattedText } from './useFormattedText';

export type PhoneProps = {
  /** "+", the calling code and the digits, as this field reports it. */
  value?: string | null;
  onChangeFormattedText?: (phone: string) => void;
  /** The country while the number tells none. */
  defaultCode?: CountryCode;
  excludeCountries?: CountryCode[];
  placeholder?: string;
  title?: string;
  withoutTitle?: boolean;
  isRequired?: boolean;
  errorMessage?: string | null;
  disabled?: boolean;
  inputRef?: Ref<TextInputInstance>;
  onSubmitEditing?: () => void;
  extValue?: string | null;
  /** Shows a box for the extension. */
  onChangeExtValue?: (extension: string) => void;
};

/** Of the inputs inside: the frame is around the whole. */
const bare = { borderColor: 'transparent', backgroundColor: 'transparent', boxShadow: 'none' };

const prefixOf = (country: CountryCode) => `+${getCountryCallingCode(country)}`;

/** What `PhoneNumber` draws, with the numbering plans of all countries. */
export default function PhoneField({
  value,
  onChangeFormattedText,
  defaultCode = 'CA',
  excludeCountries = [],
  placeholder,
  title,
  withoutTitle = true,
  isRequired,
  errorMessage,
  disabled,
  inputRef,
  onSubmitEditing,
  extValue,
  onChangeExtValue,
}: PhoneProps) {
  const { frame } = useFieldFrame(disabled, !!errorMessage);
  const [picked, setPicked] = useState<CountryCode | null>(null);
  const [isChoosing, setIsChoosing] = useState(false);
  const phone = value ?? '';
  const isInternational = phone.startsWith('+');
  const isFitting = (code: CountryCode) => !isInternational || phone.startsWith(prefixOf(code));

  /** Several countries share a calling code; a whole number tells them apart. */
  const findCountry = () => {
    if (picked && isFitting(picked)) return picked;
    const reader = new AsYouType();
    reader.input(phone);
    return reader.getCountry() ?? [defaultCode, ...getCountries()].find(isFitting) ?? defaultCode;
  };
  const country = findCountry();
  const prefix = prefixOf(country);
  const digitsOf = (code: string, text: string) =>
    code === '+1' ? phoneDigits(text) : text.replace(/\D/g, '').slice(0, 15);
  const digits = digitsOf(prefix, isInternational ? phone.slice(prefix.length) : phone);

  const { name, caption } = useFieldName(title, withoutTitle ? placeholder : undefined, !!digits);

  const report = (code: string, text: string) => {
    const number = digitsOf(code, text);
    onChangeFormattedText?.(number && code + number);
  };

  const format = (text: string) => {
    const national = digitsOf(prefix, text);
    return prefix === '+1' ? maskPhone(national) : national;
  };
  const number = useFormattedText(
    // A "+" and the first digits stay in sight until they tell a country.
    isFitting(country) ? format(digits) : phone,
    format,
    (text) => {
      // A pasted number may bring its own country, and a blank, bracket or invisible sign before it.
      if (/^\D*\+/.test(text)) onChangeFormattedText?.(text.replace(/[^+\d]/g, ''));
      // A blank or another sign behind a typed calling code would clear it.
      else if (digits || !isFitting(country) || /\d/.test(text)) report(prefix, text);
    },
  );

  return (
    // With a title it is a row of a form, as far from the next one as the others.
    <View style={!withoutTitle && { marginBottom: 10 }}>
      {!withoutTitle && <TextLabel title={title} isRequired={isRequired} />}
      <View style={frame}>
        <TouchableRipple
          role="button"
          accessibilityLabel={`${country} ${prefix}`}
          disabled={disabled}
          onPress={() => setIsChoosing(true)}
          style={{ height: 40, justifyContent: 'center', paddingHorizontal: 8 }}
        >
          <View style={{ flexDirection: 'row', alignItems: 'center' }}>
            <Text style={{ fontSize: 22 }}>{flagOf(country)}</Text>
            {!disabled && <Icon source="menu-down" size={20} color={Colors.label} />}
            <Text style={{ fontWeight: '700' }}>{prefix}</Text>
          </View>
        </TouchableRipple>
        <View style={{ flex: 1 }}>
          <BoxedInput
            ref={inputRef}
            {...number}
            placeholder={digits ? undefined : placeholder}
            label={name}
            keyboardType="phone-pad"
            autoComplete="tel"
            onSubmitEditing={onSubmitEditing}
            fieldStyle={bare}
            // Beside an extension large letters need all the room.
            style={{ paddingHorizontal: 0 }}
          />
        </View>
        {onChangeExtValue && (
          <View style={{ width: 80, borderLeftWidth: 1, borderColor: Colors.MONO_3 }}>
            <BoxedInput
              value={extValue ?? ''}
              onChangeText={onChangeExtValue}
              placeholder={strings.common.Ext}
              keyboardType="numbers-and-punctuation"
              fieldStyle={bare}
            />
          </View>
        )}
        {caption}
      </View>
      {!!errorMessage && <MyHelperText type="error">{errorMessage}</MyHelperText>}
      {isChoosing && (
        <CountryDialog
          selected={country}
          excluded={excludeCountries}
          onDismiss={() => setIsChoosing(false)}
          onPick={(chosen) => {
            setIsChoosing(false);
            setPicked(chosen);
            report(prefixOf(chosen), digits);
          }}
        />
      )}
    </View>
  );
}
