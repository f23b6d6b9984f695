import { constants } from './constants';
import type { DateInput, Dayjs, Duration } from './dates';
import { dayjs, readDate } from './dates';
import { strings } from './texts/strings';

type Missing = null | undefined;

/** A day in request bodies; the month counts from 1. */
export interface DateObject {
  year: number;
  month: number;
  day: number;
}

/** The form in which request bodies carry a date. */
export interface DateTimeObject extends DateObject {
  hour: number;
  minute: number;
  second: number;
}

// Money and numbers

/** Fixed decimals and a comma between thousands; what rounds to zero has no sign. */
const group = (value: number, decimals = 2) =>
  value
    .toFixed(decimals)
    .replace(/^-(?=[0.]*$)/, '')
    .replace(/\d+/, (whole) => whole.replace(/\B(?=(\d{3})+$)/g, ','));

const withSign = (text: string, sign: string) =>
  text.startsWith('-') ? `-${sign}${text.slice(1)}` : sign + text;

export function toAmount(value: number | Missing) {
  if (value === 0) return '$ 0';
  return value ? withSign(group(value), '$ ') : strings.common.NA;
}

export const toCurrency = (value: number | string | Missing) => (value ? group(Number(value)) : '0.00');

export const toCurrencyWithDollar = (value: number | string | Missing) => withSign(toCurrency(value), '$ ');

/** A change of a balance: "+$1,500.00", "-$1,500.00" or "$0.00". */
export function toFormattedCurrency(value: number | string | Missing) {
  const text = group(Number(value) || 0);
  return text === '0.00' ? '$0.00' : withSign(text, '$').replace(/^\$/, '+$');
}

export const numberFormatter = (value: number | string | Missing, decimals = 2) =>
  value ? group(Number(value), decimals) : '0';

export const roundTo = (value: number, decimals = 2) => Math.round(value * 10 ** decimals) / 10 ** decimals;

export function formatAnnualIncome(income: number) {
  const per = `/${strings.common.yr}`;
  if (income < 1000) return `$ ${income}${per}`;
  if (income < 1_000_000) return `$ ${roundTo(income / 1000)}k${per}`;
  return `$ ${roundTo(income / 1_000_000)}M${per}`;
}

export const toSurface = (area: number | string) =>
  `${area} ${strings.leaseDetails.spaces['abbr-square-feet']}`;

/** "514 555-1234" or "+1 514 555-1234", with its extension; a number of another country stays as it is. */
export const formatPhoneNumber = (value: string) =>
  value.replace(
    /^(?:\+?(1)\W*|[^\w+]*)(\d{3})\W*(\d{3})\W*(\d{4})(?=$|\s*[a-z])/i,
    (_, country, area, exchange, line) => `${country ? '+1 ' : ''}${area} ${exchange}-${line}`,
  );

// Dates

/** "date" takes any date, "time" whole minutes after midnight; what cannot be read gives no text. */
export function toDateDisplayFormat(
  value: DateInput | Missing,
  pattern = constants.date.format,
  kind: 'date' | 'time' | 'yearMonth' = 'date',
) {
  if (kind === 'time') return Number.isInteger(value) ? numberToHhMm(value as number) : '';
  const date = readDate(value);
  return date.isValid() ? date.format(kind === 'yearMonth' ? 'YYYY-MM' : pattern) : '';
}

/** "Mar 5,2024 - 2:30 pm"; nobody says "pm" in French. */
export function toDateTimeText(value: DateInput | Missing) {
  const { FullDateTimeWithoutSeconds, fullFormat } = constants.date;
  return toDateDisplayFormat(value, strings.getLanguage() === 'en' ? FullDateTimeWithoutSeconds : fullFormat);
}

export function getTimeRange(start: DateInput | Missing, end: DateInput | Missing) {
  const [from, to] = [toDateDisplayFormat(start), toDateDisplayFormat(end)];
  if (from && to) return `${from} — ${to}`;
  if (from) return `${strings.leases.since} ${from}`;
  return to ? `${strings.leases.endsOn} ${to}` : null;
}

/** When a tenant moves in and out; a day that is also the lease's own reads "Same date". */
export function getMoveInOutRange(
  moveIn: DateInput | Missing,
  moveOut: DateInput | Missing,
  leaseStart: DateInput | Missing,
  leaseEnd: DateInput | Missing,
) {
  const { sameDate, sameDates, noMoveInDate, noMoveOutDate, noMoveInOutDates } = strings.leases;
  const [from, to, start, end] = [moveIn, moveOut, leaseStart, leaseEnd].map((date) =>
    toDateDisplayFormat(date),
  );
  if (from === start && to === end) return sameDates;
  if (!from && !to) return noMoveInOutDates;
  const first = from === start ? sameDate : from;
  // Only one side can be the same here: both would have been "Same dates".
  const last = to === end ? sameDate : to;
  return `${from ? first : noMoveInDate} — ${to ? last : noMoveOutDate}`;
}

export function momentToDateTimeObject(value: DateInput, dateOnly = false): DateTimeObject {
  const date = readDate(value);
  return {
    year: date.year(),
    month: date.month() + 1,
    day: date.date(),
    hour: dateOnly ? 0 : date.hour(),
    minute: dateOnly ? 0 : date.minute(),
    second: dateOnly ? 0 : date.second(),
  };
}

export const stringToDateObject = (value: DateInput) => momentToDateTimeObject(value);

/** A missing object gives the current time. */
export const dateTimeToMoment = (value: DateTimeObject | Missing): Dayjs =>
  value
    ? dayjs(new Date(value.year, value.month - 1, value.day, value.hour, value.minute, value.second))
    : dayjs();

export const dateObjectToYYYYMMDDString = ({ year, month, day }: DateObject) =>
  `${year}-${twoDigits(month)}-${twoDigits(day)}`;

/** The minutes after midnight. */
export const dateToTime = (value: Dayjs | Missing) => (value ? value.hour() * 60 + value.minute() : 0);

// Durations and clock times

const twoDigits = (value: number) => String(value).padStart(2, '0');

/** Whole hours and minutes, without a sign. */
const split = (minutes: number) => {
  const size = Math.abs(minutes);
  return [Math.floor(size / 60), Math.floor(size % 60)] as const;
};

export function getTimeDiffString(later: DateInput, earlier: DateInput) {
  const minutes = Math.max(readDate(later).diff(readDate(earlier), 'minute'), 0);
  const hours = Math.floor(minutes / 60);
  const days = Math.floor(hours / 24);
  const { and, day, days: plural } = strings.common;
  const parts = (
    [
      [days, day, plural],
      [hours - 24 * days, 'hr', 'hrs'],
      [minutes - 60 * hours, 'min', 'mins'],
    ] as const
  ).flatMap(([count, one, many]) => (count < 1 ? [] : `${count} ${count === 1 ? one : many}`));
  const last = parts.pop() ?? '1 min';
  return parts.length ? `${parts.join(', ')} ${and}  ${last}` : last;
}

/** How long ago something was, in its two largest units. */
export function formatDuration(elapsed: Duration) {
  const { ago, now } = strings.common;
  const isEnglish = strings.getLanguage() === 'en';
  const [years, months, days, hours, minutes] = [
    elapsed.years(),
    elapsed.months(),
    elapsed.days(),
    elapsed.hours(),
    elapsed.minutes(),
  ].map(Math.abs) as [number, number, number, number, number];
  const d = isEnglish ? 'd' : 'j';
  let span = '';
  if (years) span = `${years}y ${months}m`;
  else if (months) span = `${months}m ${days}${d}`;
  else if (days) span = `${days}${d} ${hours}h`;
  else if (hours) span = `${hours}h ${minutes} min`;
  else if (minutes) span = `${minutes} ${minutes === 1 ? 'minute' : 'minutes'}`;
  else return elapsed.asMilliseconds() ? now : '';
  return isEnglish ? `${span} ${ago}` : `${ago} ${span}`;
}

/** The time of day on the 12-hour clock: "9:00 am". */
function toTwelveHours(minutes: number) {
  const [hours, rest] = split(minutes);
  return `${hours % 12 || 12}:${twoDigits(rest)} ${hours % 24 < 12 ? 'am' : 'pm'}`;
}

/** The time of day: the 12-hour clock in English, 24 hours otherwise. */
export function minutesToHHMM(minutes: number) {
  if (strings.getLanguage() === 'en') return toTwelveHours(minutes);
  const [hours, rest] = split(minutes);
  return `${hours}:${twoDigits(rest)}`;
}

export const numberToHhMm = (minutes: number) =>
  (minutes < 0 ? '-' : '') + split(Math.round(minutes)).map(twoDigits).join(':');

export function hoursToHMM(hours: number) {
  if (!hours) return 0;
  const [whole, rest] = split(Math.round(hours * 60));
  return `${hours < 0 ? '-' : ''}${whole}:${twoDigits(rest)}`;
}

export function showMinsOrHour(minutes: number) {
  if (minutes <= 60) return `${minutes} ${strings.common.mins}`;
  const [hours, rest] = split(minutes);
  return `${hours}:${twoDigits(rest)} ${strings.common.hour}s`;
}

export const secondsToHHMMSS = (seconds: number) =>
  [...split(seconds / 60), Math.floor(seconds % 60)].map(twoDigits).join(':');

// Ordinals and language names

function ordinalSuffix(value: number) {
  const [tens, ones] = [Math.abs(value) % 100, Math.abs(value) % 10];
  return tens > 10 && tens < 14 ? 'th' : (['th', 'st', 'nd', 'rd'][ones] ?? 'th');
}

/** "1st", "12th", "21st"; floors are shown so. */
export const getOrdinalSuffix = (value: number) => (value ? `${value}${ordinalSuffix(value)}` : '0');

/** The suffix alone. */
export const getOrdinalNumberSuffix = (value: number | Missing) => (value ? ordinalSuffix(value) : null);

const languageName = (names: Record<string, string>, code: string | Missing, emptyForOthers: boolean) =>
  names[code ?? ''] ?? (emptyForOthers ? '' : undefined);

export function getLanguage(code: string | Missing, emptyForOthers = true) {
  const { english, french } = strings.profileSettings.row;
  return languageName({ en: english, fr: french }, code, emptyForOthers);
}

export function getLanguageInOwnLanguage(code: string | Missing, emptyForOthers = true) {
  const { englishOwnLanguage, frenchOwnLanguage } = strings.profileSettings.row;
  return languageName({ en: englishOwnLanguage, fr: frenchOwnLanguage }, code, emptyForOthers);
}

export const getLangFromCode = (code: string) => (code === 'fr' ? 'Français' : 'English');
