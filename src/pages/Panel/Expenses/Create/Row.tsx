import type { ComponentProps } from 'react';
import { FormModalRow } from '#/components/forms/FormModalRow';
import { Colors } from '#/components/theme/Colors';

/** A field of the bill form: its placeholder is its label. */
export const Row = (props: ComponentProps<typeof FormModalRow>) => (
  <FormModalRow withoutTitle borderColor={Colors.warmererGrey} {...props} />
);
