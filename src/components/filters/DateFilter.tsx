import type { DateInput } from '#/core/dates';
import { DateRangeFilter } from './DateRangeFilter';

type Ends = (DateInput | null)[];

type Props = {
  _key: string;
  /** One date or a pair. */
  value?: DateInput | Ends | null;
  onSubmit: (key: string, value: DateInput | Ends | null) => void;
};

/** Edits the date of a filter; every change is reported. Another kind of date starts without one. */
export function DateFilter({ _key, value, onSubmit }: Props) {
  const isRange = Array.isArray(value);
  const [from = null, to = null] = isRange ? value : [value];
  return (
    <DateRangeFilter
      isRange={isRange}
      fromDate={from}
      toDate={to}
      setRange={(range) => onSubmit(_key, range ? [null, null] : null)}
      onChange={(end, date) => onSubmit(_key, !isRange ? date : end === 'from' ? [date, to] : [from, date])}
    />
  );
}
