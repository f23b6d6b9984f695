import type { DateInput } from '#/core/dates';
import { dayjs, readDate } from '#/core/dates';
import { dateToTime } from '#/core/formats';

const QUARTER = 15;
const DAY = 24 * 60;

/**
 * The start that was asked for when it is at least a quarter of an hour ahead, else the next quarter hour; late
 * in the evening that is tomorrow's first. Without a date it is about today.
 */
export function getNextTimeForStartDate(sendTime: number, sendDate: DateInput | null = null) {
  const now = dayjs();
  const minutes = dateToTime(now);
  const isLater = sendDate !== null && readDate(sendDate).isAfter(now, 'day');
  if (isLater || sendTime - minutes >= QUARTER) return { sendDate, sendTime };
  const next = Math.ceil(minutes / QUARTER) * QUARTER;
  return next < DAY
    ? { sendDate, sendTime: next }
    : { sendDate: now.add(1, 'day').startOf('day'), sendTime: 0 };
}
