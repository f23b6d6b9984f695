import { View } from 'react-native';
import { Icon } from 'react-native-paper';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { useAppTheme } from '#/components/theme/theme';

type Props = {
  icon: string;
  text?: string | number | null;
  /** What a screen reader says in place of the icon. */
  label?: string;
};

/** A fact with its icon. */
export function IconLine({ icon, text, label }: Props) {
  const { primary } = useAppTheme().colors;
  return (
    <View
      aria-label={label && `${label}: ${text}`}
      role={label ? 'img' : undefined}
      style={{ flexDirection: 'row', gap: 6 }}
    >
      <View style={{ marginTop: 2 }}>
        <Icon source={icon} size={16} color={primary} />
      </View>
      <Text
        numberOfLines={1}
        style={{ flexShrink: 1, fontSize: 15, lineHeight: 20, color: Colors.gunPowder }}
      >
        {text}
      </Text>
    </View>
  );
}
