import type { Dayjs } from '#/core/dates';
import { dayjs } from '#/core/dates';
import { dateObjectToYYYYMMDDString, dateTimeToMoment, dateToTime, stringToDateObject } from '#/core/formats';
import type { TimeEntryDetail } from './TimeEntry';

const DAY = 24 * 60;

/** When somebody worked. The request's end is the start plus the minutes, on its real day. */
export interface WorkSpan {
  /** "YYYY-MM-DD" */
  day: string;
  /** Minutes after midnight. */
  start: number;
  minutes: number;
  /** As it was picked or reckoned last, in minutes after the midnight before the start. */
  end: number;
  /** A time was picked, or a timer has measured it: the start stays where it is. */
  isFixed: boolean;
}

type Change = { minutes: number } | { start: number } | { end: number } | { day: string };

const dayText = (date: Dayjs) => date.format('YYYY-MM-DD');

const withEnd = (span: Omit<WorkSpan, 'end'>): WorkSpan => ({ ...span, end: span.start + span.minutes });

/** Work that ends now, but begins on its day at the earliest. */
const untilNow = (span: Omit<WorkSpan, 'end'>, now: Dayjs) =>
  withEnd({
    ...span,
    start: span.day === dayText(now) ? Math.max(0, dateToTime(now) - span.minutes) : 0,
  });

export const newSpan = (day: Dayjs, now: Dayjs) =>
  untilNow({ day: dayText(day), start: 0, minutes: 0, isFixed: false }, now);

/** What one picked value makes of the others. */
export function changeSpan(span: WorkSpan, change: Change, now: Dayjs): WorkSpan {
  if ('start' in change) {
    // The end keeps its time of day, also while the start is wrong; work over midnight stays so.
    const timeOfDay = endOf(span);
    const isNextDay = span.end >= DAY && timeOfDay <= change.start;
    const minutes = Math.max(0, timeOfDay + (isNextDay ? DAY : 0) - change.start);
    return { ...span, start: change.start, minutes, isFixed: true };
  }
  if ('end' in change) {
    // An end that isn't after the start is one of the next day.
    const minutes = change.end > span.start ? change.end - span.start : change.end + DAY - span.start;
    return withEnd({ ...span, minutes, isFixed: true });
  }
  const next = { ...span, ...change };
  return span.isFixed ? withEnd(next) : untilNow(next, now);
}

/** Minutes after midnight, on whichever day. */
export const endOf = ({ end }: WorkSpan) => end % DAY;

const at = (day: string, minutes: number) =>
  stringToDateObject(
    dayjs(day)
      .add(Math.floor(minutes / DAY), 'day')
      .hour(Math.floor((minutes % DAY) / 60))
      .minute(minutes % 60),
  );

/** 90 minutes are "1:30". */
export const showDuration = (minutes: number) =>
  `${Math.floor(minutes / 60)}:${String(minutes % 60).padStart(2, '0')}`;

/** Digits enter from the right: "130" is 1:30, "75" is 0:75. A day has no more than 23:59. */
export function readDuration(typed: string) {
  const digits = Math.min(Number(typed.replace(/\D/g, '')), 2359);
  return {
    text: digits ? String(digits).padStart(3, '0').replace(/..$/, ':$&') : '',
    minutes: Math.floor(digits / 100) * 60 + (digits % 100),
  };
}

/** The fields of a request. */
export const spanFields = ({ day, start, minutes }: WorkSpan) => ({
  entryDate: at(day, 0),
  startTime: at(day, start),
  stopTime: at(day, start + minutes),
  totalTimeInMinutes: minutes,
});

/** Whole minutes since a timer was started; less than none when the server's clock is ahead. */
export const minutesSince = (start: Dayjs, now: Dayjs) => now.diff(start, 'minute');

export function spanOfEntry(entry: TimeEntryDetail, now: Dayjs): WorkSpan {
  const start = entry.timeEntryStartTime && dateTimeToMoment(entry.timeEntryStartTime);
  const isRunning = !!start && !entry.timeEntryStopTime && !entry.totalTimeInMinutes;
  return withEnd({
    day: dateObjectToYYYYMMDDString(entry.timeEntryDateValue),
    start: dateToTime(start),
    minutes: isRunning ? Math.max(0, minutesSince(start, now)) : (entry.totalTimeInMinutes ?? 0),
    isFixed: true,
  });
}
