import { dayjs, readDate } from '#/core/dates';

export const isRecent = (date?: string | null) => readDate(date).isAfter(dayjs().subtract(2, 'day'));

/** "3 hours ago", and after two days the date. */
export function recentDate(date?: string | null) {
  const read = readDate(date);
  if (!read.isValid()) return '';
  return isRecent(date) ? read.fromNow() : read.format('ll');
}
