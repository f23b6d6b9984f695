import { FAB } from 'react-native-paper';
import { useAppTheme } from '#/components/theme/theme';

type Props = { label?: string; icon?: string; onPress: () => void };

/** The round button over a list that creates a new row. */
export function CreateButton({ label, icon = 'plus', onPress }: Props) {
  const { primary } = useAppTheme().colors;
  return (
    <FAB
      icon={icon}
      color="white"
      accessibilityLabel={label}
      onPress={onPress}
      style={{ position: 'absolute', right: 16, bottom: 36, backgroundColor: primary }}
    />
  );
}
