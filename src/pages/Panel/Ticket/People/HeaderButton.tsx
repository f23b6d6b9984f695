import { Button } from 'react-native-paper';

type Props = { title: string; color: string; onPress: () => void };

/** Adds to the list that it stands above. */
export function HeaderButton({ title, color, onPress }: Props) {
  return (
    <Button
      mode="outlined"
      icon="plus"
      uppercase={false}
      textColor={color}
      onPress={onPress}
      style={{ margin: 10, borderColor: color, backgroundColor: 'white' }}
      labelStyle={{ fontSize: 16, letterSpacing: 0 }}
    >
      {title}
    </Button>
  );
}
