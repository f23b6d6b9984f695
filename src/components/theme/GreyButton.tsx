import { Button } from 'react-native-paper';
import { Colors } from './Colors';

type Props = { title: string; onPress?: () => void; isLoading?: boolean };

export function GreyButton({ title, onPress, isLoading }: Props) {
  return (
    <Button
      mode="contained"
      uppercase={false}
      theme={{ roundness: 25 }}
      loading={isLoading}
      onPress={isLoading ? undefined : onPress}
      style={{
        backgroundColor: 'white',
        borderWidth: 1,
        borderColor: Colors.MONO_2,
        margin: 10,
        elevation: 0,
      }}
      labelStyle={{ color: Colors.MONO_2, fontSize: 18, letterSpacing: 0 }}
    >
      {title}
    </Button>
  );
}
