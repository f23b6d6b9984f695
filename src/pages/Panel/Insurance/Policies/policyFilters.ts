import { dayjs } from '#/core/dates';
import type { FilterType } from '#/core/filters/FilterProperty';
import { FilterProperty } from '#/core/filters/FilterProperty';

/** What the server counts for the boards above lists of policies. */
export interface PolicyCounts {
  activeRentalPoliciesCount?: number;
  activeOwnerPoliciesCount?: number;
  pendingReviewManualPoliciesCount?: number;
  recentlyCancelledPoliciesCount?: number;
  recentlyExpiredPoliciesCount?: number;
  endingSoonPoliciesCount?: number;
}

const filter = (key: string, type: FilterType, value: string[]): FilterProperty => ({
  ...FilterProperty.state(key, key, type),
  value,
});
const isOneOf = (key: string, value: string) => filter(key, 'LIST', [value]);
const isWithin = (key: string, first: number, last: number) =>
  filter(
    key,
    'DATE',
    [first, last].map((days) => dayjs().add(days, 'day').format('YYYY-MM-DD')),
  );

/** The filters that list what a number on the board counts, seen from now. */
export const policyFilters: Partial<Record<keyof PolicyCounts, () => FilterProperty[]>> = {
  activeRentalPoliciesCount: () => [isOneOf('status', 'Active')],
  pendingReviewManualPoliciesCount: () => [isOneOf('manualVerificationStatus', 'PendingReview')],
  recentlyCancelledPoliciesCount: () => [isOneOf('status', 'Cancelled'), isWithin('cancelledDate', -60, 0)],
  recentlyExpiredPoliciesCount: () => [isOneOf('status', 'Expired'), isWithin('endDate', -60, 0)],
  endingSoonPoliciesCount: () => [isWithin('endDate', 0, 80)],
};
