import { TouchableOpacity } from 'react-native';
import { Icon } from 'react-native-paper';
import { useAppTheme } from '#/components/theme/theme';
import { strings } from '#/core/texts/strings';

type Props = { icon?: string; didPress?: () => void; size?: number };

/** The small button at the right of a card's title. */
export function RightCardBtn({ icon = 'dots-horizontal', didPress, size = 20 }: Props) {
  const { primary } = useAppTheme().colors;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={icon === 'pencil' ? strings.common.edit : strings.common.more}
      disabled={!didPress}
      onPress={didPress}
      // Larger than it looks, for thumbs, and without moving the title.
      style={{ padding: 12, marginTop: -10, marginBottom: -12, marginHorizontal: -2 }}
    >
      <Icon source={icon} size={size} color={primary} />
    </TouchableOpacity>
  );
}
