import { Button } from 'react-native-paper';
import { Colors } from '#/components/theme/Colors';
import { Fonts } from '#/components/theme/Fonts';

type Props = { disabled?: boolean; onPress: () => void; children: string };

export function LargeButton({ disabled, onPress, children }: Props) {
  return (
    <Button
      mode="contained"
      uppercase={false}
      theme={{ roundness: 25 }}
      disabled={disabled}
      onPress={onPress}
      contentStyle={{ height: 50 }}
      labelStyle={{ color: 'white', fontSize: 16, letterSpacing: 0, fontFamily: Fonts.MuktaMahee.Bold }}
      style={{ elevation: 0, backgroundColor: disabled ? Colors.sail : Colors.governorBay }}
    >
      {children}
    </Button>
  );
}
