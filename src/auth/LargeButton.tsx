import { RoundButton } from '#/components/buttons/RoundButton';
import { Colors } from '#/components/theme/Colors';
import { Fonts } from '#/components/theme/Fonts';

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
