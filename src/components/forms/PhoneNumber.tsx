import type { CountryCode } from 'libphonenumber-js';
import { getCountryCallingCode } from 'libphonenumber-js';
import type { Ref } from 'react';
import { useState } from 'react';
import type { StyleProp, TextInput, ViewStyle } from 'react-native';
import { View } from 'react-native';
import { Icon, TouchableRipple } from 'react-native-paper';
import { Colors } from '#/components/theme/Colors';
import { MyHelperText } from '#/components/theme/MyHelperText';
import { Text } from '#/components/theme/Text';
import { TextLabel } from '#/components/theme/TextLabel';
import { strings } from '#/core/texts/strings';
import { BoxedInput } from './BoxedInput';
import { CountryDialog, flagOf } from './CountryDialog';
import { maskPhone } from './inputRules';

type Props = {
  /** "+", the calling code and the digits, as this field reports it. */
  value?: string | null;
  onChangeFormattedText?: (phone: string) => void;
  /** With it a box for the extension stands beside the number. */
  onChangeExtValue?: (extension: string) => void;
  extValue?: string | null;
  defaultCode?: CountryCode;
  excludeCountries?: CountryCode[];
  placeholder?: string;
  title?: string;
  withoutTitle?: boolean;
  isRequired?: boolean;
  errorMessage?: string | null;
  disabled?: boolean;
  inputRef?: Ref<TextInput>;
  containerStyle?: StyleProp<ViewStyle>;
};

/** A phone number of any country: the country, its calling code and the national number. */
export function PhoneNumber({
  value,
  onChangeFormattedText,
  onChangeExtValue,
  extValue,
  defaultCode = 'CA',
  excludeCountries = [],
  placeholder,
  title,
  withoutTitle = true,
  isRequired,
  errorMessage,
  disabled,
  inputRef,
  containerStyle,
}: Props) {
  const [country, setCountry] = useState(defaultCode);
  const [isChoosing, setIsChoosing] = useState(false);
  const code = getCountryCallingCode(country);
  const prefix = `+${code}`;
  // A number stored without a prefix keeps all its digits.
  const digits = (value?.startsWith(prefix) ? value.slice(prefix.length) : (value ?? '')).replace(/\D/g, '');
  const report = (callingCode: string, number: string) =>
    onChangeFormattedText?.(number && `+${callingCode}${number}`);

  return (
    <View>
      {!withoutTitle && <TextLabel title={title} isRequired={isRequired} />}
      <View style={[{ flexDirection: 'row', alignItems: 'center' }, containerStyle]}>
        <TouchableRipple
          role="button"
          accessibilityLabel={`${country} ${prefix}`}
          disabled={disabled}
          onPress={() => setIsChoosing(true)}
          style={{ height: 40, justifyContent: 'center', paddingHorizontal: 8 }}
        >
          <View style={{ flexDirection: 'row', alignItems: 'center' }}>
            <Text style={{ fontSize: 22 }}>{flagOf(country)}</Text>
            <Icon source="menu-down" size={20} color={Colors.MONO_2} />
            <Text style={{ fontWeight: '700' }}>{prefix}</Text>
          </View>
        </TouchableRipple>
        <View style={{ flex: 1 }}>
          <BoxedInput
            ref={inputRef}
            value={code === '1' ? maskPhone(digits) : digits}
            onChangeText={(text) => report(code, text.replace(/\D/g, '').slice(0, code === '1' ? 10 : 15))}
            placeholder={placeholder}
            label={title ?? placeholder}
            keyboardType="phone-pad"
            autoComplete="tel"
            borderColor="transparent"
          />
        </View>
        {onChangeExtValue && (
          <View style={{ width: 80 }}>
            <BoxedInput
              value={extValue ?? ''}
              onChangeText={onChangeExtValue}
              placeholder={strings.common.Ext}
              borderColor="transparent"
            />
          </View>
        )}
      </View>
      {!!errorMessage && <MyHelperText type="error">{errorMessage}</MyHelperText>}
      {isChoosing && (
        <CountryDialog
          selected={country}
          excluded={excludeCountries}
          onDismiss={() => setIsChoosing(false)}
          onPick={(chosen) => {
            setIsChoosing(false);
            setCountry(chosen);
            report(getCountryCallingCode(chosen), digits);
          }}
        />
      )}
    </View>
  );
}
