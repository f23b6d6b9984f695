import { useRef } from 'react';
import type { TextInputInstance } from 'react-native';
import { View } from 'react-native';
import { DigitInput } from '#/components/numbers/DigitInput';
import { Colors } from '#/components/theme/Colors';
import { Fonts } from '#/components/theme/Fonts';
import { Text } from '#/components/theme/Text';

export const CODE_LENGTH = 6;

type Props = {
  /** One character a box. */
  code: string[];
  onChange: (code: string[]) => void;
  onSubmit: () => void;
  label: string;
};

/** The boxes of a code: typing moves on, pasting fills them all. */
export function CodeBoxes({ code, onChange, onSubmit, label }: Props) {
  const boxes = useRef<(TextInputInstance | null)[]>([]);

  const type = (index: number, text: string) => {
    const typed = text.toUpperCase();
    if (typed.length <= 1) {
      onChange(code.map((character, box) => (box === index ? typed : character)));
      if (typed) boxes.current[index + 1]?.focus();
      return;
    }
    // Browsers and Android don't tell of a character that replaces its like. The next one brings it along.
    if (typed.length === 2 && typed[0] === code[index] && index < CODE_LENGTH - 1) {
      type(index + 1, typed[1]);
      return;
    }
    const pasted = typed.replace(/\s/g, '').slice(0, CODE_LENGTH);
    onChange(code.map((_, box) => pasted[box] ?? ''));
    if (pasted.length < CODE_LENGTH) boxes.current[pasted.length]?.focus();
    else boxes.current[index]?.blur();
  };

  return (
    <View style={{ flexDirection: 'row', justifyContent: 'center', alignItems: 'center', gap: 6 }}>
      {code.map((character, index) => (
        <View key={index} style={{ flexDirection: 'row', alignItems: 'center', gap: 6 }}>
          {index === CODE_LENGTH / 2 && <Text style={{ color: Colors.MONO_2 }}>-</Text>}
          <DigitInput
            ref={(box) => {
              boxes.current[index] = box;
            }}
            accessibilityLabel={`${label} ${index + 1}`}
            value={character}
            onChangeText={(text) => type(index, text)}
            // Typing over a box replaces its character.
            selectTextOnFocus
            onKeyPress={({ nativeEvent }) => {
              if (nativeEvent.key === 'Backspace' && !character) boxes.current[index - 1]?.focus();
            }}
            onSubmitEditing={onSubmit}
            returnKeyType="done"
            autoCapitalize="characters"
            autoCorrect={false}
            autoComplete={index ? 'off' : 'one-time-code'}
            maxLength={CODE_LENGTH + 1}
            style={{
              width: 40,
              // Grows with the phone's letters.
              minHeight: 48,
              padding: 0,
              textAlign: 'center',
              fontSize: 20,
              fontFamily: Fonts.MuktaMahee.Bold,
              color: Colors.MONO_1,
              borderWidth: 1,
              borderRadius: 5,
              borderColor: character ? Colors.governorBay : Colors.MONO_3,
            }}
          />
        </View>
      ))}
    </View>
  );
}
