import { Button } from 'react-native-paper';
import { useAppTheme } from './theme';

type Props = { title: string; onPress: () => void };

/** Creates a record or adds a file, above the others. Over a long list floats a `CreateButton` instead. */
export function AddButton({ title, onPress }: Props) {
  const { primary } = useAppTheme().colors;
  return (
    <Button
      mode="contained"
      icon="plus"
      uppercase={false}
      theme={{ roundness: 25 }}
      buttonColor={primary}
      textColor="white"
      onPress={onPress}
      style={{ marginHorizontal: 10 }}
      labelStyle={{ letterSpacing: 0, fontSize: 16 }}
    >
      {title}
    </Button>
  );
}
