import { TouchableOpacity } from 'react-native';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';

type Props = { onPress: () => void };

const pill = {
  alignSelf: 'flex-start',
  height: 40,
  justifyContent: 'center',
  paddingHorizontal: 25,
  borderRadius: 20,
} as const;

/** Ends a step of a wizard. */
export function ConfirmBtn({ onPress }: Props) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={onPress}
      style={[pill, { backgroundColor: Colors.mountainMeadow }]}
    >
      <Text style={{ color: 'white' }}>{strings.common.confirm}</Text>
    </TouchableOpacity>
  );
}

/** Returns to the step before. */
export function BackBtn({ onPress }: Props) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={onPress}
      style={[pill, { borderWidth: 1.5, borderColor: Colors.MONO_2 }]}
    >
      <Text style={{ color: Colors.MONO_2 }}>{strings.common.back}</Text>
    </TouchableOpacity>
  );
}
