import type { ComponentProps } from 'react';
import { HelperText } from 'react-native-paper';

type Props = Pick<ComponentProps<typeof HelperText>, 'type' | 'visible' | 'style' | 'children'>;

/** The line under a form control that says what is wrong. */
export function MyHelperText(props: Props) {
  return <HelperText accessibilityLiveRegion="polite" {...props} />;
}
