import { constants } from '#/core/constants';
import type { FilterProperty, FilterType } from '#/core/filters/FilterProperty';
import { toDateDisplayFormat } from '#/core/formats';
import { getText, strings } from '#/core/texts/strings';

/** What stands before a value in the name of its text, where records and their filters share the text. */
const shared: Record<string, string> = {
  apartmentSubType: 'leaseDetails.spaces.apartmentSubType_',
  availableToUserType: 'amenities.amenities.rows.availableToUserType',
  balanceStatus: 'vendors.status.',
  billPaymentStatus: 'billPayments.status.',
  billStatus: 'bills.status.billStatus-',
  billSubStatus: 'bills.status.billSubStatus-',
  bookerType: 'SegmentedControlTab.',
  buildingOwnerTypes: 'filterValues.buildingOwnerType.',
  category: 'selectValues.ticketCategories.',
  frequency: 'frequency.',
  furnished: 'unitDetail.row.amenitiesAndUtilities.options.furnished.',
  leaseAgreementStatus: 'enums.status.',
  leaseStatus: 'enums.lease-status-',
  showingStatus: 'enums.lease-status-',
  spaceType: 'enums.spaceType-',
};

/** What a value of a filter is called. */
export function filterValueName(key: string, value: string | null) {
  const named = (before?: string) => before && getText(`${before}${value}`);
  return (
    named(shared[key]) ??
    named(`filterValues.${key}.`) ??
    (value === null || value === 'None' ? strings.enums.none : value)
  );
}

/** "From 1 to 5", or with one end only "Less than 5" or "More than 1". */
function rangeText([from, to]: string[], onlyTo: string, onlyFrom: string) {
  if (!from && !to) return '';
  if (!from) return `${onlyTo} ${to}`;
  if (!to) return `${onlyFrom} ${from}`;
  return `${strings.filters.from} ${from} ${strings.filters.to} ${to}`;
}

/** What a filter is set to, in a few words; empty when it is not set. */
export function filterSummary(key: string, type: FilterType, value: FilterProperty['value']): string {
  const { lessThan, moreThan, before, after } = strings.filters;
  const isRange = Array.isArray(value);
  switch (type) {
    case 'NUMBER_RANGE':
      return isRange
        ? rangeText(
            value.map((end) => String(end ?? '')),
            lessThan,
            moreThan,
          )
        : String(value ?? '');
    case 'DATE': {
      const [from, to] = [value].flat().map((date) => toDateDisplayFormat(date, constants.date.format));
      return isRange ? rangeText([from, to], before, after) : from;
    }
    case 'LIST':
    case 'ENUM': {
      const names = (value ?? []).map((one: string | null) => filterValueName(key, one));
      const { and, andOthers } = strings.modal;
      const start = names.slice(0, 2).join(', ');
      if (names.length < 3) return start;
      if (names.length === 3) return `${start} ${and} ${names[2]}`;
      return `${start} ${strings.formatString(andOthers, names.length - 2)}`;
    }
    default:
      return '';
  }
}
