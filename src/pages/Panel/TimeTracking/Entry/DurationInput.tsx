import { useState } from 'react';
import { View } from 'react-native';
import { IconBtn } from '#/components/buttons/IconBtn';
import { DigitInput } from '#/components/numbers/DigitInput';
import { Colors } from '#/components/theme/Colors';
import { Fonts } from '#/components/theme/Fonts';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import { readDuration, showDuration } from '../workSpan';

const STEP = 15;

type Props = { minutes: number; onChange: (minutes: number) => void; disabled: boolean };

/** How long somebody worked: typed as digits, or changed in steps. */
export function DurationInput({ minutes, onChange, disabled }: Props) {
  const { hours } = strings.teamTime.timeEntryCreate;
  const [typed, setTyped] = useState<string | null>(null);
  const type = (text: string) => {
    const duration = readDuration(text);
    setTyped(duration.text);
    onChange(duration.minutes);
  };
  const step = (icon: string, label: string, next: number) => (
    <IconBtn
      icon={icon}
      size={38}
      color={Colors.governorBay}
      label={label}
      disabled={disabled || next >= 24 * 60}
      onPress={() => {
        // On phones the field keeps the focus: what is typed next begins anew, as after a tap on it.
        setTyped((text) => text && '');
        onChange(Math.max(0, next));
      }}
    />
  );
  return (
    <View style={{ flexDirection: 'row', justifyContent: 'center', paddingTop: 10, gap: 10 }}>
      <View style={{ paddingTop: 21 }}>{step('minus-circle-outline', `-${STEP} min`, minutes - STEP)}</View>
      <View style={{ alignItems: 'center' }}>
        <DigitInput
          accessibilityLabel={hours}
          inputMode="numeric"
          editable={!disabled}
          value={typed ?? showDuration(minutes)}
          placeholder={showDuration(minutes)}
          placeholderTextColor={Colors.MONO_3}
          onFocus={() => setTyped('')}
          onChangeText={type}
          onBlur={() => setTyped(null)}
          // Larger digits would not fit.
          maxFontSizeMultiplier={1.2}
          style={{
            width: 170,
            paddingVertical: 0,
            textAlign: 'center',
            fontSize: 56,
            fontFamily: Fonts.MuktaMahee.Regular,
            color: disabled ? Colors.MONO_3 : Colors.governorBay,
            borderBottomWidth: 2,
            borderColor: typed === null ? Colors.MONO_4 : Colors.governorBay,
            // Browsers ignore the width of their own outline, "auto".
            outlineStyle: 'solid',
            outlineWidth: 0,
          }}
        />
        <Text style={{ color: Colors.MONO_2 }}>{`${hours} : ${strings.common.Minutes}`}</Text>
      </View>
      <View style={{ paddingTop: 21 }}>{step('plus-circle-outline', `+${STEP} min`, minutes + STEP)}</View>
    </View>
  );
}
