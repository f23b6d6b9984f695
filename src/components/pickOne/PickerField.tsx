import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';
import { Icon, TouchableRipple } from 'react-native-paper';
import { useFieldName } from '#/components/forms/Field';
import { pickerRowStyles } from '#/components/forms/pickerRowStyles';
import { useFieldFrame } from '#/components/forms/useFieldFrame';
import { MyHelperText } from '#/components/labels/MyHelperText';
import { LoadingIndicator } from '#/components/loading/LoadingIndicator';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';

type Props = {
  /** What is chosen. */
  text?: string;
  placeholder?: string;
  /** Stands after the text, in grey. */
  suffix?: string;
  /** Stands in place of the text. */
  children?: ReactNode;
  /** What a screen reader says before the text; the title above the field or its placeholder when absent. */
  label?: string;
  onPress: () => void;
  disabled?: boolean;
  /** Greys the text. */
  isPale?: boolean;
  loading?: boolean;
  numberOfLines?: number;
  error?: string | null;
  style?: StyleProp<ViewStyle>;
};

/** The field that opens a picker. */
export function PickerField({
  text,
  placeholder = '',
  suffix,
  children,
  label,
  onPress,
  disabled,
  isPale = disabled,
  loading,
  numberOfLines = 1,
  error,
  style,
}: Props) {
  const { color, frame } = useFieldFrame(disabled, error != null);
  const { name, caption } = useFieldName(label, placeholder, !!text);
  return (
    <>
      <TouchableRipple
        role="button"
        accessibilityLabel={[name, text || placeholder].filter(Boolean).join(': ')}
        rippleColor={Colors.blueHaze}
        disabled={disabled}
        onPress={onPress}
        style={[frame, style]}
      >
        <View style={pickerRowStyles.row}>
          {caption}
          {children ?? (
            <Text
              numberOfLines={numberOfLines}
              style={[
                text && !isPale ? pickerRowStyles.text : pickerRowStyles.placeholder,
                { flex: 1, fontWeight: text ? '700' : undefined },
                !!text && isPale && { color: Colors.label },
              ]}
            >
              {text || placeholder}
              {!!suffix && <Text style={{ color: Colors.MONO_2 }}> {suffix}</Text>}
            </Text>
          )}
          {loading && (
            <LoadingIndicator
              style={{ flexGrow: 0, flexBasis: 'auto', marginRight: 10 }}
              loadingStyle={{ paddingTop: 0 }}
            />
          )}
          {!disabled && (
            <View style={pickerRowStyles.icon}>
              <Icon source="menu-down" size={24} color={color} />
            </View>
          )}
        </View>
      </TouchableRipple>
      {error != null && <MyHelperText type="error">{error}</MyHelperText>}
    </>
  );
}
