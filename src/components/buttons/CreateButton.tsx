import { FAB } from 'react-native-paper';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppTheme } from '#/components/theme/theme';

type Props = { label?: string; icon?: string; onPress: () => void };

/** The round button over a list that creates a new row. */
export function CreateButton({ label, icon = 'plus', onPress }: Props) {
  const { primary } = useAppTheme().colors;
  const { bottom } = useSafeAreaInsets();
  return (
    <FAB
      icon={icon}
      color="white"
      accessibilityLabel={label}
      onPress={onPress}
      style={{ position: 'absolute', right: 16, bottom: 36 + bottom, backgroundColor: primary }}
    />
  );
}
