import type { ComponentProps } from 'react';
import { FormModalRow } from './FormModalRow';

/** A field whose placeholder is its label. */
export const UntitledRow = (props: ComponentProps<typeof FormModalRow>) => (
  <FormModalRow withoutTitle {...props} />
);
