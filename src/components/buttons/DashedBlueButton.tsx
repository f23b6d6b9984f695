import { Colors } from '#/components/theme/Colors';
import { RoundButton } from './RoundButton';

type Props = { title: string; onPress?: () => void; isLoading?: boolean };

/** Adds or creates something, inside a list or picker. */
export const DashedBlueButton = (props: Props) => (
  <RoundButton
    {...props}
    mode="outlined"
    icon="plus"
    style={{
      borderStyle: 'dashed',
      borderWidth: 1,
      borderColor: Colors.governorBay,
      marginTop: 10,
      marginBottom: 5,
    }}
    labelStyle={{ color: Colors.governorBay, fontSize: 16 }}
  />
);
