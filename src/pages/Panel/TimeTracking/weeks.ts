import type { DateInput } from '#/core/dates';
import { dayjs, readDate } from '#/core/dates';
import { dateObjectToYYYYMMDDString } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import type { DaySummary, WeekRow } from './EmployeeTimeService';

export const toDay = (date: DateInput) => dayjs(date).format('YYYY-MM-DD');
export const addDays = (day: string, count: number) => toDay(dayjs(day).add(count, 'day'));

/** "Dec 7th", or with its name "Monday, Dec 7". */
export function showDay(day: string, withName = false) {
  const [short, long] =
    strings.getLanguage() === 'fr' ? ['Do MMM', 'dddd Do MMM'] : ['MMM Do', 'dddd, MMM D'];
  return readDate(day).format(withName ? long : short);
}

/** The first day of the week that a day lies in; weeks start on `startDay` (0 Sunday to 6 Saturday). */
export const weekOf = (day: string, startDay: number) =>
  addDays(day, -((dayjs(day).day() - startDay + 7) % 7));

/** Days are rounded to whole minutes before they are added, so that the sum is that of the days shown. */
export const weekMinutes = (days?: DaySummary[] | null) =>
  (days ?? []).reduce(
    (sum, { totalWorkedTimeInHours = 0 }) => sum + Math.round(totalWorkedTimeInHours * 60),
    0,
  );

/** The rows of a week by the days on which they have time, earliest first. */
export function daysOfWeek(rows?: WeekRow[] | null) {
  const items = (rows ?? []).flatMap(({ dailyItemList, ...row }) =>
    (dailyItemList ?? [])
      .filter(({ totalWorkedTimeInMinutes }) => totalWorkedTimeInMinutes)
      .map(({ dateOfDay, totalWorkedTimeInMinutes }) => ({
        ...row,
        totalWorkedTimeInMinutes,
        day: dateObjectToYYYYMMDDString(dateOfDay),
      })),
  );
  return [...new Set(items.map(({ day }) => day))]
    .sort()
    .map((day) => ({ day, items: items.filter((item) => item.day === day) }));
}
