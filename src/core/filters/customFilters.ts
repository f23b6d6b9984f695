import { constants } from '../constants';
import { getTimeStampValue } from './dateRangeFilters';
import type { CustomFilterEntry, CustomFilters } from './filterBody';

/** What the filter dialog of the leasing lists lets the user choose; what is missing means all. */
export interface CustomChoices {
  status?: string;
  /** A preset such as "LAST_90_DAYS", one day ("YYYY-MM-DD"), or the first and the last one. */
  date?: string | [string, string];
  isConverted?: boolean;
}

/** The properties of the list that the choices are about. */
export interface CustomFields {
  status?: string;
  date: string;
}

const { Equals, In, Between } = constants.APIFilterOperatorType;
const { string, dateTime, boolean } = constants.FilterDataType;

function dateEntry(propertyName: string, date: string | [string, string]): CustomFilterEntry {
  const entry = { propertyName, type: dateTime };
  if (Array.isArray(date)) {
    const [from, to] = date.map((day) => getTimeStampValue(day));
    return { ...entry, operator: Between, from, to };
  }
  return /^\d/.test(date)
    ? { ...entry, operator: Equals, value: [getTimeStampValue(date)] }
    : { ...entry, operator: Between, preset: date };
}

/** The choices with the conditions that they stand for. */
export function toCustomFilters(choices: CustomChoices, fields: CustomFields): CustomFilters<CustomChoices> {
  const { status, date, isConverted } = choices;
  const filters: CustomFilterEntry[] = [];
  if (status) filters.push({ operator: In, propertyName: fields.status!, type: string, value: [status] });
  if (date) filters.push(dateEntry(fields.date, date));
  if (isConverted !== undefined)
    filters.push({ operator: Equals, propertyName: 'isConverted', type: boolean, value: [isConverted] });
  return { filters, plainFilters: choices };
}
