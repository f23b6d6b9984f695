import { DatePicker } from '#/components/dates/DatePicker';
import type { DateInput, Dayjs } from '#/core/dates';
import { FilterItem } from './FilterItem';

type Props = {
  _key: string;
  name: string;
  value?: DateInput | null;
  onValueChange: (key: string, date: Dayjs) => void;
};

/** A date of a filter. */
export function DateItem({ _key, name, value, onValueChange }: Props) {
  return (
    <DatePicker
      value={value}
      onValueChange={(date) => onValueChange(_key, date)}
      render={({ openPicker }) => (
        <FilterItem _key={_key} name={name} type="DATE" value={value} onPress={openPicker} />
      )}
    />
  );
}
