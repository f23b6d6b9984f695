import { FAB } from 'react-native-paper';
import { useAppTheme } from '#/components/theme/theme';

/** The round button over a list that creates a new row. */
export function CreateButton({ onPress, label }: { onPress: () => void; label?: string }) {
  const { primary } = useAppTheme().colors;
  return (
    <FAB
      icon="plus"
      color="white"
      accessibilityLabel={label}
      onPress={onPress}
      style={{ position: 'absolute', right: 16, bottom: 36, backgroundColor: primary }}
    />
  );
}
