import type { Ref } from 'react';
import { useState } from 'react';
import type { StyleProp, TextInputInstance, TextInputProps, ViewStyle } from 'react-native';
import { TextInput, View } from 'react-native';
import { Icon } from 'react-native-paper';
import { IconBtn } from '#/components/buttons/IconBtn';
import { useFieldName } from '#/components/forms/Field';
import { useFieldFrame } from '#/components/forms/useFieldFrame';
import { MyHelperText } from '#/components/labels/MyHelperText';
import { DigitInput } from '#/components/numbers/DigitInput';
import { Colors } from '#/components/theme/Colors';
import { Fonts } from '#/components/theme/Fonts';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';

type Props = Omit<TextInputProps, 'value'> & {
  value: string;
  ref?: Ref<TextInputInstance>;
  /** What a screen reader says; the placeholder when absent. */
  label?: string;
  error?: string | null;
  icon?: string;
  /** A text in a coloured box before or after the input. */
  prefix?: string;
  suffix?: string;
  /** As wide as its text when absent. */
  boxWidth?: number;
  /** Shows a button that empties the field, while there is a text in it. */
  onClear?: () => void;
  /** Of the bordered field, where `style` is of the text in it. */
  fieldStyle?: StyleProp<ViewStyle>;
};

/** The text field that all inputs of a form are made of. */
export function BoxedInput({
  label,
  error,
  icon,
  prefix,
  suffix,
  boxWidth,
  onClear,
  fieldStyle,
  placeholderTextColor = Colors.placeholder,
  onFocus,
  onBlur,
  style,
  ...props
}: Props) {
  const [isFocused, setIsFocused] = useState(false);
  const isClosed = props.editable === false;
  // One with a keyboard of its own takes digits; a text keeps those of its writer.
  const Input = props.keyboardType ? DigitInput : TextInput;
  const { color, frame } = useFieldFrame(isClosed, error != null);
  // An icon or another label tells already what the field is for.
  const isHint = !!icon || (!!label && label !== props.placeholder);
  const { name, caption } = useFieldName(
    label,
    isHint ? undefined : props.placeholder,
    !!props.value,
    prefix == null ? 0 : boxWidth,
  );

  const box = (
    <View
      style={{
        width: boxWidth,
        paddingHorizontal: 8,
        alignSelf: 'stretch',
        alignItems: 'center',
        justifyContent: 'center',
        backgroundColor: color,
        // Inside the corners of the field.
        [prefix == null ? 'borderTopRightRadius' : 'borderTopLeftRadius']: 3,
        [prefix == null ? 'borderBottomRightRadius' : 'borderBottomLeftRadius']: 3,
      }}
    >
      <Text style={{ color: isClosed ? Colors.MONO_2 : 'white', fontWeight: '700' }}>{prefix ?? suffix}</Text>
    </View>
  );

  return (
    <View>
      <View style={[frame, isFocused && { boxShadow: `0 0 0 1px ${color}` }, fieldStyle]}>
        {!!icon && (
          <View style={{ marginLeft: 10 }}>
            <Icon source={icon} size={22} color={Colors.MONO_3} />
          </View>
        )}
        {prefix != null && box}
        <Input
          {...props}
          accessibilityLabel={name ?? props.placeholder}
          aria-invalid={!!error}
          placeholderTextColor={placeholderTextColor}
          onFocus={(event) => {
            setIsFocused(true);
            onFocus?.(event);
          }}
          onBlur={(event) => {
            setIsFocused(false);
            onBlur?.(event);
          }}
          style={[
            {
              flex: 1,
              minWidth: 0,
              alignSelf: 'stretch',
              paddingHorizontal: 10,
              paddingVertical: 0,
              fontSize: 16,
              // Another font while one dictates disturbs iPhones.
              fontFamily: props.value || isFocused ? Fonts.MuktaMahee.Bold : Fonts.MuktaMahee.Regular,
              color: Colors.MONO_1,
              // Browsers ignore the width of their own outline, "auto".
              outlineStyle: 'solid',
              outlineWidth: 0,
            },
            style,
          ]}
        />
        {!!onClear && !!props.value && (
          <IconBtn
            icon="close"
            label={strings.modal.clearAll}
            size={18}
            color={Colors.label}
            onPress={onClear}
            // As high as the field, which would grow otherwise.
            style={{ height: 38 }}
          />
        )}
        {suffix != null && box}
        {caption}
      </View>
      {error != null && <MyHelperText type="error">{error}</MyHelperText>}
    </View>
  );
}
