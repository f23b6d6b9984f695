import dayjs from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import calendar from 'dayjs/plugin/calendar';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import duration from 'dayjs/plugin/duration';
import localizedFormat from 'dayjs/plugin/localizedFormat';
import relativeTime from 'dayjs/plugin/relativeTime';
import updateLocale from 'dayjs/plugin/updateLocale';
import utc from 'dayjs/plugin/utc';
import { strings } from './texts/strings';

// The localized patterns expand to ones with "Do", which advancedFormat has to know by then.
dayjs.extend(advancedFormat);
dayjs.extend(localizedFormat);
dayjs.extend(customParseFormat);
dayjs.extend(relativeTime);
dayjs.extend(calendar);
dayjs.extend(duration);
dayjs.extend(updateLocale);
dayjs.extend(utc);
// Ages count calendar days, as headings do: what happened yesterday is never "2 d" old.
dayjs.extend((_options, { prototype }) => {
  prototype.fromNow = function (withoutSuffix) {
    const now = dayjs();
    const isToldInHours = Math.abs(now.diff(this, 'hour')) < 22 || this.isSame(now, 'day');
    return isToldInHours
      ? this.from(now, withoutSuffix)
      : this.startOf('day').from(now.startOf('day'), withoutSuffix);
  };
});

export { dayjs };
export type Dayjs = dayjs.Dayjs;
export type Duration = ReturnType<typeof dayjs.duration>;
/** A text is an ISO 8601 date or date-time, or one of an event. Without a time it is a local day. */
export type DateInput = string | number | Date | Dayjs;

/** Puts "in" or "ago" around a span, but leaves "just now" alone. */
const around =
  (now: string, template: string) =>
  (span: string): string =>
    span === now ? now : template.replace('%s', span);

const english = {
  relativeTime: {
    future: around('just now', 'in %s'),
    past: around('just now', '%s ago'),
    s: 'just now',
    m: '1 m',
    mm: '%d m',
    h: '1 h',
    hh: '%d h',
    d: '1 d',
    dd: '%d d',
    M: '1 mo',
    MM: '%d mo',
    y: '1 y',
    yy: '%d y',
  },
};

const french = {
  name: 'fr',
  months: 'janvier_février_mars_avril_mai_juin_juillet_août_septembre_octobre_novembre_décembre'.split('_'),
  monthsShort: 'janv._févr._mars_avr._mai_juin_juil._août_sept._oct._nov._déc.'.split('_'),
  weekdays: 'dimanche_lundi_mardi_mercredi_jeudi_vendredi_samedi'.split('_'),
  weekdaysShort: 'dim._lun._mar._mer._jeu._ven._sam.'.split('_'),
  weekdaysMin: 'Di_Lu_Ma_Me_Je_Ve_Sa'.split('_'),
  formats: {
    LT: 'HH:mm',
    LTS: 'HH:mm:ss',
    L: 'DD/MM/YYYY',
    LL: 'Do MMMM YYYY',
    LLL: 'Do MMMM YYYY HH:mm',
    LLLL: 'dddd Do MMMM YYYY HH:mm',
  },
  calendar: {
    sameDay: '[Aujourd’hui à] LT',
    nextDay: '[Demain à] LT',
    nextWeek: 'dddd [à] LT',
    lastDay: '[Hier à] LT',
    lastWeek: 'dddd [dernier à] LT',
    sameElse: 'L',
  },
  relativeTime: {
    future: around('maintenant', 'dans %s'),
    past: around('maintenant', 'il y a %s'),
    s: 'maintenant',
    m: '1 m',
    mm: '%d m',
    h: '1 h',
    hh: '%d h',
    d: '1 jour',
    dd: '%d jours',
    M: '1 mois',
    MM: '%d mois',
    y: '1 an',
    yy: '%d ans',
  },
  ordinal: (day: number) => (day === 1 ? '1er' : `${day}`),
  meridiem: (hour: number) => (hour < 12 ? 'PD' : 'MD'),
  weekStart: 1,
  /** The day of January that always lies in week 1. */
  yearStart: 4,
};

export const dateLocale = {
  /** Defines both locales and follows the language of the texts. Called once, before anything is drawn. */
  loadLocales() {
    dayjs.updateLocale('en', english);
    dayjs.locale({ ...french } as unknown as ILocale, undefined, true);
    dateLocale.setLanguage(strings.getLanguage());
  },
  setLanguage(code: string) {
    dayjs.locale(code);
  },
  /** Weeks start on this day (0 Sunday to 6 Saturday) in both languages from now on. */
  setWeekStart(day: number) {
    for (const code of ['fr', 'en']) dayjs.updateLocale(code, { weekStart: day, yearStart: day + 1 });
    dateLocale.setLanguage(strings.getLanguage());
  },
};

/** Among the details of an event the server writes "3/14/2024 2:05:00 PM", in UTC. */
function readEventDate(text: string) {
  const [, month, day, year, hour, minute, second, half] =
    /^(\d+)\/(\d+)\/(\d{4})(?: (\d+):(\d+):(\d+) ([AP])M)?$/.exec(text) ?? [];
  const date = [Number(year), Number(month) - 1, Number(day)] as const;
  if (!half) return new Date(...date);
  const hour24 = (Number(hour) % 12) + (half === 'P' ? 12 : 0);
  return new Date(Date.UTC(...date, hour24, Number(minute), Number(second)));
}

/** The date in the active language; an invalid one for a missing value or a text that is no date. */
export const readDate = (value: DateInput | null | undefined): Dayjs => {
  const isEventDate = typeof value === 'string' && !/^\d{4}/.test(value);
  return dayjs(isEventDate ? readEventDate(value) : (value ?? null)).locale(dayjs.locale());
};

/** The day that a date of the server names. Read as an instant it could be another day in the phone's zone. */
export const dayOf = (date: string | null | undefined) => date?.slice(0, 10) || null;

const NOON = 'T12:00:00.000Z';

/**
 * A picked day for a field that holds a time. Noon in UTC is the same day all over North America, while the phone's
 * midnight is the day before as soon as somebody further west reads it.
 */
export const noonOf = (day: DateInput) => readDate(day).format('YYYY-MM-DD') + NOON;

/** Whether a time stands for its day alone. */
export const isNoon = (text: unknown) => typeof text === 'string' && text.endsWith(NOON);

const twoDigits = (value: number) => String(value).padStart(2, '0').slice(-2);

/** The time of day, 545 minutes after midnight being "09:05". */
export const formatTime = (minutes: number) =>
  `${twoDigits(Math.floor(minutes / 60))}:${twoDigits(minutes % 60)}`;

/** In the order in which a schedule lists its days. */
export const Weekdays = {
  Monday: 1,
  Tuesday: 2,
  Wednesday: 3,
  Thursday: 4,
  Friday: 5,
  Saturday: 6,
  Sunday: 7,
};
