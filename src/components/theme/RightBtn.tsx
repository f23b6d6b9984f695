import type { ComponentProps } from 'react';
import { BaseNavBtn } from './BaseNavBtn';
import { useTap } from './useTap';

type Props = Omit<ComponentProps<typeof BaseNavBtn>, 'onPress' | 'right'> & { didPress: () => void };

/** The icon button at the right of a header. Two quick presses act once. */
export function RightBtn({ didPress, ...props }: Props) {
  const press = useTap(didPress);
  return <BaseNavBtn {...props} right onPress={press} />;
}
