import { Colors } from '#/components/theme/Colors';
import { RoundButton } from './RoundButton';

type Props = { title: string; onPress?: () => void; isLoading?: boolean };

/** Stands beside or under a `PrimaryButton`. */
export const SecondaryButton = (props: Props) => (
  <RoundButton
    {...props}
    mode="outlined"
    style={{ borderWidth: 1.5, borderColor: Colors.mountainMeadow, marginVertical: 10 }}
    labelStyle={{ color: Colors.mountainMeadow }}
  />
);
