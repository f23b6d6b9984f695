import type { ComponentProps } from 'react';
import { DatePicker } from '#/components/dates/DatePicker';
import { constants } from '#/core/constants';
import { toDateDisplayFormat } from '#/core/formats';
import { ChoiceRow } from './ChoiceRow';

/** A row that shows a day or a time and, at a tap, asks for another one. */
export function DateRow({ formTitle = '', ...props }: ComponentProps<typeof DatePicker>) {
  return (
    <DatePicker
      {...props}
      render={({ openPicker }) => (
        <ChoiceRow
          title={formTitle}
          value={toDateDisplayFormat(props.value, constants.date.picker, props.mode)}
          onPress={openPicker}
        />
      )}
    />
  );
}
