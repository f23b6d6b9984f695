import { Button } from 'react-native-paper';
import { Colors } from './Colors';

/** Stands in for an action that is not available. */
export function DisabledButton({ title }: { title: string }) {
  return (
    <Button
      mode="contained"
      uppercase={false}
      theme={{ roundness: 25 }}
      disabled
      style={{ backgroundColor: Colors.MONO_5, marginVertical: 10, elevation: 0 }}
      labelStyle={{ color: Colors.MONO_2, fontSize: 18, letterSpacing: 0 }}
    >
      {title}
    </Button>
  );
}
