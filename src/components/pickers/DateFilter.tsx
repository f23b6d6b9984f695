import { useState } from 'react';
import type { DateInput } from '#/core/dates';
import { DateRangeFilter } from './DateRangeFilter';

type Ends = (DateInput | null)[];

type Props = {
  _key: string;
  /** One date or a pair, read when the editor appears. */
  value?: DateInput | Ends | null;
  onSubmit: (key: string, value: DateInput | Ends | null) => void;
};

/** Edits the date of a filter; every change is reported. Another kind of date starts without one. */
export function DateFilter({ _key, value, onSubmit }: Props) {
  const [isRange, setIsRange] = useState(Array.isArray(value));
  const [[from, to], setEnds] = useState<Ends>(Array.isArray(value) ? value : [value ?? null, null]);

  const submit = (range: boolean, ends: Ends) => {
    setIsRange(range);
    setEnds(ends);
    onSubmit(_key, range ? ends : ends[0]);
  };

  return (
    <DateRangeFilter
      isRange={isRange}
      fromDate={from}
      toDate={to}
      setRange={(range) => submit(range, [null, null])}
      onChange={(end, date) => submit(isRange, end === 'from' ? [date, to] : [from, date])}
    />
  );
}
