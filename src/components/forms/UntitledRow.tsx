import type { ComponentProps } from 'react';
import { Colors } from '#/components/theme/Colors';
import { FormModalRow } from './FormModalRow';

/** A field whose placeholder is its label. */
export const UntitledRow = (props: ComponentProps<typeof FormModalRow>) => (
  <FormModalRow withoutTitle borderColor={Colors.warmererGrey} {...props} />
);
