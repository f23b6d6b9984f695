const DAY = 86_400_000;

/** The ISO time so many days (and hours) before now; negative numbers lie in the future. */
export const daysAgo = (days: number, hours = 0) =>
  new Date(Date.now() - days * DAY - hours * 3_600_000).toISOString();

/** "YYYY-MM-DD", so many days before today. */
export const dayAgo = (days: number) => new Date(Date.now() - days * DAY).toLocaleDateString('en-CA');

const pad = (part: number) => String(part).padStart(2, '0');

/** "14:05", so many minutes after midnight. */
export const clock = (minutes: number) => `${pad(Math.floor(minutes / 60))}:${pad(minutes % 60)}`;

/** A time in the parts that the app often sends it in. */
export type DateParts = Record<'year' | 'month' | 'day' | 'hour' | 'minute', number>;

/** "YYYY-MM-DDTHH:mm:00", local like everything without a zone. */
export const fromParts = (date?: DateParts | null) =>
  date ? `${date.year}-${pad(date.month)}-${pad(date.day)}T${clock(date.hour * 60 + date.minute)}:00` : null;
