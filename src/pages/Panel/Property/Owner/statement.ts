import type { Dayjs } from '#/core/dates';
import { momentToDateTimeObject } from '#/core/formats';
import type { IdNameOption } from '#/core/records/IdNameOption';

/** The parts of the report that a manager chooses. */
export const reportOptions = [
  'includeNonLocationReport',
  'includeTaxesInExpenseAccruals',
  'includeIncomeAndExpenseSummaryList',
  'includeExpenseDetails',
  'includeExpenseInvoiceDetails',
] as const;

type Part = 'includeSummaryReport' | (typeof reportOptions)[number];

export interface Statement {
  ownerId: number | null;
  /** Made by `placeOptions`. */
  places: string[];
  /** The first one on offer unless chosen: "CurrentMonth", "OtherMonth", "CustomRange" … */
  range: string | null;
  /** Of "OtherMonth"; the month counts from 1. */
  year: number;
  month: number;
  /** Of "CustomRange". */
  from: Dayjs | null;
  to: Dayjs | null;
  parts: Part[];
}

/** A building and a condo unit may have the same id, and are still two choices. */
export const placeOptions = (kind: 'building' | 'condoUnit', places?: IdNameOption<number>[] | null) =>
  (places ?? []).map(({ id, name }) => ({ id: `${kind} ${id}`, name }));

const idsOf = (kind: 'building' | 'condoUnit', places: string[]) =>
  places.filter((place) => place.startsWith(`${kind} `)).map((place) => Number(place.split(' ')[1]));

/** What the server gets. `now` is the month of every range but "OtherMonth". */
export function statementBody(statement: Statement, dateRangeType: string, now: Dayjs) {
  const { ownerId, places, year, month, from, to, parts } = statement;
  const isOtherMonth = dateRangeType === 'OtherMonth';
  return {
    buildingIds: idsOf('building', places),
    condoUnitids: idsOf('condoUnit', places),
    dateRangeType,
    endDate: to ? momentToDateTimeObject(to, true) : '',
    includeSummaryReport: parts.includes('includeSummaryReport'),
    month: isOtherMonth ? month : now.month() + 1,
    stakeholderId: ownerId,
    startDate: from ? momentToDateTimeObject(from, true) : '',
    year: isOtherMonth ? year : now.year(),
    ...Object.fromEntries(reportOptions.map((part) => [part, parts.includes(part)])),
  };
}
