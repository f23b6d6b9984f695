import type { ComponentProps } from 'react';
import { HelperText } from 'react-native-paper';
import { Colors } from '#/components/theme/Colors';

type Props = Pick<ComponentProps<typeof HelperText>, 'type' | 'visible' | 'style' | 'children'>;

const look = { width: '100%', paddingHorizontal: 2, paddingBottom: 0, color: Colors.error } as const;

/** The line under a form control that says what is wrong. */
export function MyHelperText({ style, ...props }: Props) {
  return <HelperText accessibilityLiveRegion="polite" {...props} style={[look, style]} />;
}
