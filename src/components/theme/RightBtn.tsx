import type { ComponentProps } from 'react';
import { BaseNavBtn } from '#/components/theme/BaseNavBtn';
import { useDebounced } from '#/components/theme/useDebounced';

type Props = Omit<ComponentProps<typeof BaseNavBtn>, 'onPress' | 'right'> & { didPress: () => void };

/** The icon button at the right of a header. It acts once, a moment after the last press. */
export function RightBtn({ didPress, ...props }: Props) {
  const press = useDebounced(didPress);
  return <BaseNavBtn {...props} right onPress={press} />;
}
