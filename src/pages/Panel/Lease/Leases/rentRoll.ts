import type { Dayjs } from '#/core/dates';

/** The parts of the report, in the order of their boxes. */
const reportParts = [
  'leaseRentRoll',
  'unitRentRoll',
  'parkingRentRoll',
  'upcomingPayments',
  'buildingInformation',
  'storageRentRoll',
] as const;

type Part = (typeof reportParts)[number];

export interface RentRoll {
  buildingIds: number[];
  isCurrentMonth: boolean;
  /** Of another month; it counts from 1. */
  year: number;
  month: number;
  parts: Part[];
  format: 'PDF' | 'CSV' | 'Excel';
  useLinkedChargeDueDate: boolean;
}

/** So many buildings fit no other format. */
export const hasManyBuildings = ({ buildingIds }: RentRoll) => buildingIds.length >= 10;

export const isCsvOnly = (form: RentRoll) => hasManyBuildings(form) || form.parts.includes('leaseRentRoll');

/** The boxes on offer: only a CSV file can list the storages. */
export const partsFor = (format: RentRoll['format']) =>
  reportParts.filter((part) => part !== 'storageRentRoll' || format === 'CSV');

/** The ticked ones of these boxes. */
export const tickedParts = ({ format, parts }: RentRoll) =>
  partsFor(format).filter((part) => parts.includes(part));

/** The form after a change. It stays with CSV when the reason for it has gone. */
export function changeRentRoll(form: RentRoll, changes: Partial<RentRoll>): RentRoll {
  const next = { ...form, ...changes };
  return isCsvOnly(next) ? { ...next, format: 'CSV' } : next;
}

export function rentRollBody(form: RentRoll, now: Dayjs) {
  const has = (part: Part) => form.parts.includes(part);
  return {
    dateExported: now.toISOString(),
    exportFormat: form.format.toLowerCase(),
    includeBuildingInformation: has('buildingInformation'),
    includeParkingRentRoll: has('parkingRentRoll'),
    includeUnitRentRoll: has('unitRentRoll'),
    includeUpcomingPayments: has('upcomingPayments'),
    isCurrentMonth: form.isCurrentMonth,
    month: form.isCurrentMonth ? now.month() + 1 : form.month,
    rentRollBuildingIds: form.buildingIds,
    year: form.isCurrentMonth ? now.year() : form.year,
    includeStorageSpaceRentRoll: has('storageRentRoll'),
    includeLeaseRentRoll: has('leaseRentRoll'),
    isOverwritePaymentEffectiveDateWithLinkedChargeEffectiveDate: form.useLinkedChargeDueDate,
  };
}
