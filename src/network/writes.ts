import { uniq } from 'es-toolkit';
import { dayjs, dayOf, isNoon, readDate } from '#/core/dates';
import type { Edit } from '#/core/edit';
import { layOverNewest } from '#/core/edit';
import { dateTimeToMoment, numberToHhMm } from '#/core/formats';
import { toPlainText } from '#/core/text';
import { getText, strings } from '#/core/texts/strings';
import type { Method } from './apiEndpoints';
import { RequestError } from './errors';
import { NetworkRequest } from './NetworkRequest';

/** A write as it may have to wait: plain data. */
export interface Write {
  method: Method;
  path: string;
  query?: Record<string, unknown> | null;
  body?: unknown;
  /** In place of a body, which is made of the newest record just before the write leaves. */
  edit?: RecordEdit;
  contentType?: string;
  /** Sent twice it would count twice, as every POST may: it carries a message, for example. */
  isOnce?: boolean;
}

export interface RecordEdit extends Edit {
  /** Where the newest record is read, which the server takes back whole. Without it the changed fields go alone. */
  readFrom?: string;
  /** The row of `recordBodies`; without it the record itself is the body. */
  toBody?: string;
  /** Groups of fields that make sense together only, by the names that they have here and in the record. */
  together?: string[][];
}

/** Whether a write must not arrive twice. */
export const countsTwice = ({ method, isOnce }: Write) => method === 'POST' || !!isOnce;

const written =
  /(address|amount|category|comments?|description|email|extension|generatedId|income|name|notes?|number|phone|priority|status|text|title)$/i;

function wordOf(field: string, value: any): string {
  // Until it is stored, a write may hold dates that are no texts yet.
  if (dayjs.isDayjs(value)) return wordOf(field, value.format());
  if (value?.year || /^\d{4}-\d\d-\d\dT/.test(value)) {
    const isDay = isNoon(value) || /^(start|end)Date$/.test(field);
    const time = value.year
      ? dateTimeToMoment({ hour: 0, minute: 0, second: 0, ...value })
      : readDate(isDay ? dayOf(value) : value);
    return time.format(time.hour() || time.minute() ? 'LLL' : 'LL');
  }
  if (value?.addressLocation) return value.addressLocation;
  if (typeof value !== 'string' && typeof value !== 'number') return '';
  if (/minutes$/i.test(field)) return numberToHhMm(Number(value));
  const names = field === 'category' ? 'selectValues.ticketCategories' : `filterValues.${field}`;
  return getText(`${names}.${value}`) ?? (written.test(field) ? toPlainText(`${value}`) : '');
}

/** What people can read of a record's fields: choices by their names, days, amounts and texts, but no ids. */
export const wordsOf = (fields: object) =>
  uniq(Object.entries(fields).map(([field, value]) => wordOf(field, value)))
    .filter(Boolean)
    .join(', ');

/** What its user wants of a record, and what others have made of it. */
export function besideTheirs(own: string, theirs: object) {
  const now = Object.values(theirs).some(Boolean) ? wordsOf(theirs) || '…' : strings.enums.none;
  return `${own}\n\n${strings.formatString(strings.offline.isNow, now)}`;
}

/** Makes the body out of the newest record. `edit` lays the user's changes over what it is given. */
export type ToBody<Json = any> = (
  newest: Json,
  edit: <Values extends object>(values: Values) => Values,
) => unknown;

/** Features fill it at start. Waiting writes are stored with these names, so they stay. */
export const recordBodies: Record<string, ToBody> = {};

/** What others have saved meanwhile stays as it is. */
async function bodyOf(edit: RecordEdit, accessToken?: string | null, onNewest?: (newest: object) => void) {
  if (!edit.readFrom) return edit.after;
  const request = new NetworkRequest(edit.readFrom);
  const { data } = await request.prepare({ params: { timestamp: Date.now() }, accessToken }).execute();
  if (!data) throw new RequestError(strings.errors.unexpectedError, { status: 500, data: {} });
  onNewest?.(data);
  const lay = <Values extends object>(values: Values) => layOverNewest(values, edit);
  return edit.toBody ? recordBodies[edit.toBody](data, lay) : lay(data);
}

/**
 * The request of a write. It may have to ask the server first, and so fail before anything was sent: `onNewest`, too,
 * may throw at what others have saved meanwhile.
 */
export async function toRequest(
  write: Write,
  accessToken?: string | null,
  onNewest?: (newest: object) => void,
) {
  const { method, path, query, body, edit, contentType } = write;
  const data = edit ? await bodyOf(edit, accessToken, onNewest) : body;
  return new NetworkRequest(path).prepare({ method, params: query, data, contentType, accessToken });
}
