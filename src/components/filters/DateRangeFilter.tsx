import { upperFirst } from 'es-toolkit';
import { Divider } from 'react-native-paper';
import { CustomSegmentedControlTab } from '#/components/switches/CustomSegmentedControlTab';
import type { DateInput, Dayjs } from '#/core/dates';
import { strings } from '#/core/texts/strings';
import { DateItem } from './DateItem';

type Props = {
  isRange?: boolean;
  /** The exact date, or the first one of a range. */
  fromDate?: DateInput | null;
  toDate?: DateInput | null;
  onChange: (which: 'from' | 'to', date: Dayjs) => void;
  setRange: (isRange: boolean) => void;
  /** Changes nothing. */
  modalTitle?: string;
};

/** Asks for one date or two. What it shows is up to the caller. */
export function DateRangeFilter({ isRange = false, fromDate, toDate, onChange, setRange }: Props) {
  const { exactDate, rangeDate, from, to, date } = strings.filters;
  return (
    <>
      <CustomSegmentedControlTab
        values={[exactDate, rangeDate]}
        selectedIndex={isRange ? 1 : 0}
        onTabPress={(index) => setRange(index === 1)}
      />
      <Divider />
      <DateItem
        _key="from"
        name={isRange ? from : date}
        value={fromDate}
        onValueChange={(_end, day) => onChange('from', day)}
      />
      <Divider />
      {isRange && (
        <>
          <DateItem
            _key="to"
            name={upperFirst(to)}
            value={toDate}
            onValueChange={(_end, day) => onChange('to', day)}
          />
          <Divider />
        </>
      )}
    </>
  );
}
