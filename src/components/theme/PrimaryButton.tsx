import { Button } from 'react-native-paper';
import { Colors } from './Colors';
import { Fonts } from './Fonts';

type Props = {
  title: string;
  onPress?: () => void;
  color?: string;
  isLoading?: boolean;
  disabled?: boolean;
  /** For a row of a list. */
  isSmall?: boolean;
};

/** The main action of a form, dialog or wizard. While busy it takes no second press. */
export function PrimaryButton({
  title,
  onPress,
  color = Colors.mountainMeadow,
  isLoading,
  disabled,
  isSmall,
}: Props) {
  return (
    <Button
      mode="contained"
      uppercase={false}
      theme={{ roundness: 25 }}
      disabled={disabled}
      loading={isLoading && !disabled}
      onPress={isLoading || disabled ? undefined : onPress}
      style={{
        marginVertical: isSmall ? 4 : 10,
        elevation: 0,
        backgroundColor: disabled ? Colors.MONO_5 : color,
      }}
      labelStyle={{
        color: disabled ? Colors.MONO_3 : 'white',
        // The title has one line, also in French on a small phone.
        fontSize: isSmall ? 15 : title.length > 32 ? 15 : 18,
        marginHorizontal: 12,
        letterSpacing: 0,
        fontFamily: Fonts.MuktaMahee.Bold,
      }}
    >
      {title}
    </Button>
  );
}
