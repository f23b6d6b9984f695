import type { ComponentProps } from 'react';
import { SegmentedControlTabWithIcon } from '#/components/theme/SegmentedControlTabWithIcon';

/** A choice whose names may be long: they take a second line rather than being cut. */
export const Choice = (props: ComponentProps<typeof SegmentedControlTabWithIcon>) => (
  <SegmentedControlTabWithIcon
    numberOfLines={2}
    containerStyle={{ height: 'auto', minHeight: 40 }}
    {...props}
  />
);
