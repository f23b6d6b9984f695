import type { ActivityIndicatorProps } from 'react-native';
import { ActivityIndicator } from 'react-native';
import { useAppTheme } from '#/components/theme/theme';
import { strings } from '#/core/texts/strings';

/**
 * Turns while something loads. Not Paper's: in a browser that one draws through React at every frame, and on
 * a slow device the page it waits for hardly gets its turn.
 */
export function Spinner(props: ActivityIndicatorProps) {
  const { primary } = useAppTheme().colors;
  const { pleaseWait } = strings.insuranceLinkPolicy;
  return <ActivityIndicator accessibilityLabel={pleaseWait} size={24} color={primary} {...props} />;
}
