import type { ReactNode } from 'react';
import { TouchableRipple } from 'react-native-paper';
import { Text } from '#/components/theme/Text';
import { useAppTheme } from '#/components/theme/theme';

type Props = { onPress?: () => void; textColor?: string; children?: ReactNode };

/** A text button in the bar of a sheet. */
export function ModalButton({ onPress, textColor, children }: Props) {
  const { colors } = useAppTheme();
  return (
    <TouchableRipple
      accessibilityRole="button"
      onPress={onPress}
      disabled={!onPress}
      style={{ paddingHorizontal: 10, height: '100%', justifyContent: 'center' }}
    >
      {/* Larger ones would push each other off the screen. */}
      <Text maxFontSizeMultiplier={1.3} style={{ color: textColor ?? colors.primary }}>
        {children}
      </Text>
    </TouchableRipple>
  );
}
