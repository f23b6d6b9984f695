import { Button } from 'react-native-paper';
import { Colors } from './Colors';

type Props = { title: string; onPress?: () => void; isLoading?: boolean };

/** Adds or creates something, inside a list or picker. */
export function DashedBlueButton({ title, onPress, isLoading }: Props) {
  return (
    <Button
      mode="outlined"
      icon="plus"
      uppercase={false}
      theme={{ roundness: 25 }}
      loading={isLoading}
      onPress={isLoading ? undefined : onPress}
      style={{
        borderStyle: 'dashed',
        borderWidth: 1,
        borderColor: Colors.governorBay,
        marginTop: 10,
        marginBottom: 5,
      }}
      labelStyle={{ color: Colors.governorBay, fontSize: 16, letterSpacing: 0 }}
    >
      {title}
    </Button>
  );
}
