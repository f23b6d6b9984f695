import { TouchableOpacity } from 'react-native';
import { Icon } from 'react-native-paper';
import { useAppTheme } from '#/components/theme/theme';
import { strings } from '#/core/texts/strings';

type Props = { icon?: string; didPress?: () => void; size?: number; label?: string };

/** The small button at the right of a card's title. */
export function RightCardBtn({ icon = 'dots-horizontal', didPress, size = 20, label }: Props) {
  const { primary } = useAppTheme().colors;
  return (
    <TouchableOpacity
      role="button"
      accessibilityLabel={label ?? strings.common.more}
      disabled={!didPress}
      onPress={didPress}
      hitSlop={12}
      style={{ paddingTop: 2, paddingHorizontal: 10 }}
    >
      <Icon source={icon} size={size} color={primary} />
    </TouchableOpacity>
  );
}
