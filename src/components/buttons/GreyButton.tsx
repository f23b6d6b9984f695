import { Colors } from '#/components/theme/Colors';
import { RoundButton } from './RoundButton';

type Props = { title: string; onPress?: () => void; isLoading?: boolean };

export const GreyButton = (props: Props) => (
  <RoundButton
    {...props}
    mode="contained"
    style={{
      backgroundColor: 'white',
      borderWidth: 1,
      borderColor: Colors.MONO_2,
      margin: 10,
      elevation: 0,
    }}
    labelStyle={{ color: Colors.MONO_2 }}
  />
);
