import { Button } from 'react-native-paper';
import type { IconSource } from 'react-native-paper/lib/typescript/components/Icon';
import { Colors } from './Colors';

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

export function OutlineButton({
  title,
  onPress,
  isLoading,
  icon,
  titleColor = 'white',
  borderColor,
  isSmall,
}: Props) {
  return (
    <Button
      mode="outlined"
      uppercase={false}
      theme={{ roundness: 25, colors: { primary: Colors.mountainMeadow } }}
      icon={icon}
      loading={isLoading}
      onPress={isLoading ? undefined : onPress}
      style={{
        borderWidth: 1,
        borderColor,
        ...(isSmall ? { marginVertical: 4 } : { marginTop: 10, marginBottom: 5 }),
      }}
      contentStyle={{ flexDirection: 'row-reverse' }}
      labelStyle={{ color: titleColor, fontSize: isSmall ? 15 : 18, marginHorizontal: 12, letterSpacing: 0 }}
    >
      {title}
    </Button>
  );
}
