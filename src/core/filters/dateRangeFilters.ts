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
