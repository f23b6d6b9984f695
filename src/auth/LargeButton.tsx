import { Colors } from '#/components/theme/Colors';
import { Fonts } from '#/components/theme/Fonts';
import { RoundButton } from '#/components/theme/RoundButton';

type Props = { title: string; disabled?: boolean; onPress: () => void };

export const LargeButton = (props: Props) => (
  <RoundButton
    {...props}
    mode="contained"
    contentStyle={{ height: 50 }}
    labelStyle={{ color: 'white', fontSize: 16, fontFamily: Fonts.MuktaMahee.Bold }}
    style={{ elevation: 0, backgroundColor: props.disabled ? Colors.sail : Colors.governorBay }}
  />
);
