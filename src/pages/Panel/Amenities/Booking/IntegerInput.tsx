import { TouchableOpacity, View } from 'react-native';
import { useFieldFrame } from '#/components/forms/useFieldFrame';
import { DigitInput } from '#/components/numbers/DigitInput';
import { Colors } from '#/components/theme/Colors';
import { Fonts } from '#/components/theme/Fonts';
import { Text } from '#/components/theme/Text';
import { useAppTheme } from '#/components/theme/theme';
import { strings } from '#/core/texts/strings';

type Props = {
  label: string;
  value: number;
  maxValue: number;
  onChange: (count: number) => void;
  disabled?: boolean;
};

/** A count between 0 and a largest one, typed or stepped. */
export function IntegerInput({ label, value, maxValue, onChange, disabled }: Props) {
  const { primary } = useAppTheme().colors;
  const { frame } = useFieldFrame(disabled);
  // The maximum may have been lowered since: such a count can still go down.
  const set = (count: number) =>
    Number.isInteger(count) && count >= 0 && onChange(Math.min(count, Math.max(maxValue, value)));

  const button = (sign: string, step: number) => (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={`${label} ${sign}1`}
      disabled={disabled}
      onPress={() => set(value + step)}
      style={{
        width: 44,
        height: 44,
        alignItems: 'center',
        justifyContent: 'center',
        borderRadius: 4,
        backgroundColor: primary,
        opacity: disabled ? 0.4 : 1,
      }}
    >
      <Text style={{ color: 'white', fontSize: 26, lineHeight: 32 }}>{sign}</Text>
    </TouchableOpacity>
  );

  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: 10 }}>
      {button('-', -1)}
      <DigitInput
        accessibilityLabel={label}
        keyboardType="number-pad"
        editable={!disabled}
        selectTextOnFocus
        value={String(value)}
        onChangeText={(text) => set(Number(text))}
        style={{
          ...frame,
          width: 80,
          minHeight: 44,
          padding: 0,
          textAlign: 'center',
          fontSize: 16,
          fontFamily: Fonts.MuktaMahee.Bold,
          color: Colors.MONO_1,
        }}
      />
      {button('+', 1)}
      {!disabled && (
        <Text style={{ flex: 1, color: Colors.label }}>
          {strings.leadsContact.create.maximum} {maxValue}
        </Text>
      )}
    </View>
  );
}
