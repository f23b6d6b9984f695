import { TouchableOpacity } from 'react-native';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';

type Props = { saveTitle: string; onSave?: () => void; color?: string };

/** A bar at the foot of a screen, as wide as its place. */
export function BottomSaveButton({ saveTitle, onSave, color = Colors.mountainMeadow }: Props) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      disabled={!onSave}
      onPress={onSave}
      style={{ flexGrow: 1, flexBasis: 0, minHeight: 56, justifyContent: 'center', backgroundColor: color }}
    >
      <Text style={{ color: 'white', fontWeight: '700', textAlign: 'center' }}>{saveTitle}</Text>
    </TouchableOpacity>
  );
}
