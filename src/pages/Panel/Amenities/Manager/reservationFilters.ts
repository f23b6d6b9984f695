import { constants } from '#/core/constants';
import { readDate } from '#/core/dates';
import { getTimeStampValue } from '#/core/filters/dateRangeFilters';
import type { CustomFilterEntry, CustomFilters } from '#/core/filters/filterBody';

export type DateOption = 'DAY' | 'WEEK' | 'MONTH' | 'CUSTOM';

/** What the filter dialog lets a manager choose; what is missing means all. */
export interface ReservationChoices {
  status?: string;
  subStatus?: string;
  date?: {
    option: DateOption;
    /** "YYYY-MM-DD": any day of the week or month. Without it, it is the week that the list begins with. */
    day?: string;
    /** The last day of a range. */
    to?: string;
  };
}

/** The choices that stand for several values of the server. */
const valuesOf: Record<string, string[]> = {
  InProgressOrUpcoming: ['InProgress', 'Upcoming'],
  ConfirmedOrPending: ['Confirmed', 'Pending'],
};

const { In, Between } = constants.APIFilterOperatorType;
const { string, dateTime } = constants.FilterDataType;

function dateEntry({ option, day, to }: NonNullable<ReservationChoices['date']>): CustomFilterEntry {
  const entry = { operator: Between, propertyName: 'reservationDate', type: dateTime };
  if (!day) return { ...entry, preset: option };
  const first = getTimeStampValue(day);
  if (to) return { ...entry, from: first, to: getTimeStampValue(to) };
  if (option === 'DAY' || option === 'CUSTOM') return { ...entry, from: first, to: first + 86_399 };
  const unit = option === 'WEEK' ? 'week' : 'month';
  const [start, end] = [readDate(day).startOf(unit), readDate(day).endOf(unit)];
  return { ...entry, from: getTimeStampValue(start), to: getTimeStampValue(end) };
}

/** The choices with the conditions that they stand for. */
export function toReservationFilters(choices: ReservationChoices): CustomFilters<ReservationChoices> {
  const { status, subStatus, date } = choices;
  const oneOf = (propertyName: string, value: string): CustomFilterEntry => ({
    operator: In,
    propertyName,
    type: string,
    value: valuesOf[value] ?? [value],
  });
  const filters: CustomFilterEntry[] = [];
  if (status) filters.push(oneOf('status', status));
  if (date) filters.push(dateEntry(date));
  if (subStatus) filters.push(oneOf('subStatus', subStatus));
  return { filters, plainFilters: choices };
}
