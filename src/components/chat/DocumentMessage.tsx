import { TouchableOpacity } from 'react-native';
import { Icon } from 'react-native-paper';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';

type Props = { fileName?: string | null; color?: string; hidden?: boolean; onPress?: () => void };

/** A file of a message, by its name. */
export function DocumentMessage({ fileName, color = 'black', hidden, onPress }: Props) {
  if (hidden) return <Text style={{ color }}>{strings.ticketChat.fileDeleted}</Text>;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      disabled={!onPress}
      onPress={onPress}
      style={{ flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 30 }}
    >
      <Icon source="file-document-outline" size={18} color={color} />
      <Text style={{ flexShrink: 1, color }}>{fileName}</Text>
    </TouchableOpacity>
  );
}
