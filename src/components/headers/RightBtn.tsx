import type { ComponentProps } from 'react';
import { useTap } from '#/components/buttons/useTap';
import { BaseNavBtn } from './BaseNavBtn';

type Props = Omit<ComponentProps<typeof BaseNavBtn>, 'onPress' | 'right'> & { didPress: () => void };

/** The icon button at the right of a header. Two quick presses act once. */
export function RightBtn({ didPress, ...props }: Props) {
  const press = useTap(didPress);
  return <BaseNavBtn {...props} right onPress={press} />;
}
