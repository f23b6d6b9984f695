import type { IconSource } from 'react-native-paper/lib/typescript/components/Icon';
import { Colors } from '#/components/theme/Colors';
import { RoundButton } from './RoundButton';

type Props = {
  title: string;
  onPress?: () => void;
  isLoading?: boolean;
  /** Stands after the title. */
  icon?: IconSource;
  /** White when absent, for buttons on a coloured ground. */
  titleColor?: string;
  borderColor?: string;
  /** For a row of a list. */
  isSmall?: boolean;
};

export const OutlineButton = ({ titleColor = 'white', borderColor, isSmall, ...props }: Props) => (
  <RoundButton
    {...props}
    mode="outlined"
    textColor={Colors.mountainMeadow}
    style={{
      borderWidth: 1,
      borderColor,
      ...(isSmall ? { marginVertical: 4 } : { marginTop: 10, marginBottom: 5 }),
    }}
    contentStyle={{ flexDirection: 'row-reverse' }}
    labelStyle={{ color: titleColor, fontSize: isSmall ? 15 : 18, marginHorizontal: 12 }}
  />
);
