import { Colors } from '#/components/theme/Colors';
import { Fonts } from '#/components/theme/Fonts';
import { RoundButton } from './RoundButton';

type Props = {
  title: string;
  onPress?: () => void;
  color?: string;
  isLoading?: boolean;
  disabled?: boolean;
  /** For a row of a list. */
  isSmall?: boolean;
};

/** The main action of a form, dialog or wizard. */
export function PrimaryButton({ color = Colors.mountainMeadow, isLoading, isSmall, ...props }: Props) {
  const { title, disabled } = props;
  return (
    <RoundButton
      {...props}
      mode="contained"
      isLoading={isLoading && !disabled}
      style={{
        marginVertical: isSmall ? 4 : 10,
        elevation: 0,
        backgroundColor: disabled ? Colors.MONO_5 : color,
      }}
      labelStyle={{
        color: disabled ? Colors.MONO_3 : 'white',
        // The title has one line, also in French on a small phone.
        fontSize: isSmall || title.length > 32 ? 15 : 18,
        marginHorizontal: 12,
        fontFamily: Fonts.MuktaMahee.Bold,
      }}
    />
  );
}
