import type { DateInput } from '../dates';
import { dayjs, readDate } from '../dates';

export const DefaultDateTimeFilterOptions = {
  all: 'ALL',
  last3Months: 'LAST_3_MONTHS',
  last6Months: 'LAST_6_MONTHS',
  last30Days: 'LAST_30_DAYS',
  last120Days: 'LAST_120_DAYS',
  last90Days: 'LAST_90_DAYS',
  last180Days: 'LAST_180_DAYS',
  custom: 'CUSTOM',
  day: 'DAY',
  week: 'WEEK',
  month: 'MONTH',
};

/** Wall-clock seconds: the local date and time at that instant, read as if it were UTC. */
export const localUnix = (seconds: number) => seconds - 60 * new Date(seconds * 1000).getTimezoneOffset();

function startOf(option: string) {
  const today = dayjs().startOf('day');
  const [, count, unit] = /^LAST_(\d+)_(DAYS|MONTHS)$/.exec(option) ?? [];
  if (count) return today.subtract(Number(count), unit === 'DAYS' ? 'day' : 'month');
  if (option === 'DAY') return today;
  // A Sunday, whatever day the user's weeks start on.
  if (option === 'WEEK') return today.day(0);
  return dayjs();
}

/** The wall-clock seconds at which the option's span begins. */
export const getTimeStampFromValue = (option: string) => localUnix(startOf(option).unix());

/** The unix seconds at which the day (today, unless given) begins. */
export const getTimeStampValueWithTimeZone = (date?: DateInput | null) =>
  (date ? readDate(date) : dayjs()).startOf('day').unix();

/** The same in wall-clock seconds. */
export const getTimeStampValue = (date?: DateInput | null) => localUnix(getTimeStampValueWithTimeZone(date));

const isPreset = (value: unknown): value is string => typeof value === 'string' && /^[A-Z]/.test(value);

/** The first and the last day of a preset such as "WEEK" or "LAST_120_DAYS", seen from now. */
function spanOf(preset: string) {
  const first = startOf(preset);
  return [first, preset === 'WEEK' ? first.add(6, 'day') : dayjs()] as const;
}

/**
 * The days that a DATE filter's value means: one day, two of them, or a preset. A preset is worked out at each
 * request, so that a list left open overnight shows the new day.
 */
export function daysOf(value: unknown): readonly [DateInput | null, DateInput | null] {
  if (isPreset(value)) return spanOf(value);
  return (Array.isArray(value) ? value : [value, value]) as [DateInput | null, DateInput | null];
}

/** The bounds of a preset for a list's own filter dialog, in wall-clock seconds. */
export function boundsOf(preset: string) {
  const [first, last] = spanOf(preset);
  const isWhole = preset === 'WEEK' || preset === 'DAY';
  return {
    from: localUnix(first.unix()),
    to: localUnix((isWhole ? last.endOf('day') : last.startOf('day')).unix()),
  };
}
