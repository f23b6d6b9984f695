import type { ComponentProps } from 'react';
import { DatePicker as DateField } from '#/components/forms/DatePicker';
import { constants } from '#/core/constants';
import { toDateDisplayFormat } from '#/core/formats';
import { RightArrowRow } from './RightArrowRow';

/** A row that shows a day or a time and, at a tap, asks for another one. */
export function DatePicker({ formTitle = '', ...props }: ComponentProps<typeof DateField>) {
  return (
    <DateField
      {...props}
      render={({ openPicker }) => (
        <RightArrowRow
          title={formTitle}
          value={toDateDisplayFormat(props.value, constants.date.picker, props.mode)}
          onPress={openPicker}
        />
      )}
    />
  );
}
