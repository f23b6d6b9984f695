import { Button } from 'react-native-paper';
import { Colors } from './Colors';

type Props = { title: string; onPress?: () => void; isLoading?: boolean };

/** Stands beside or under a `PrimaryButton`. */
export function SecondaryButton({ title, onPress, isLoading }: Props) {
  return (
    <Button
      mode="outlined"
      uppercase={false}
      theme={{ roundness: 25 }}
      loading={isLoading}
      onPress={isLoading ? undefined : onPress}
      style={{ borderWidth: 1.5, borderColor: Colors.mountainMeadow, marginVertical: 10 }}
      labelStyle={{ color: Colors.mountainMeadow, fontSize: 18, letterSpacing: 0 }}
    >
      {title}
    </Button>
  );
}
