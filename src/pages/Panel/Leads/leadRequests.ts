import { pick } from 'es-toolkit';
import { getText } from '#/core/texts/strings';

/** The wishes of a lead contact in the order in which they show, each with its icon and its text. */
const wishes = {
  isSmokingAllowed: ['smoking', 'smoker'],
  washerIncluded: ['washing-machine', 'washer'],
  isCatsAllowed: ['cat', 'cat'],
  dryerIncluded: ['tumble-dryer', 'dryer'],
  isDogsAllowed: ['dog', 'dog'],
  dishwasherIncluded: ['dishwasher', 'dishwasher'],
  hasGym: ['dumbbell', 'gym'],
  airConditioningIncluded: ['air-conditioner', 'air-conditioning'],
  hasIndoorPool: ['pool', 'pool-indoor'],
  isFurnished: ['sofa-outline', 'furnished'],
  hasOutdoorPool: ['waves', 'pool-outdoor'],
  shortTermRental: ['calendar-clock-outline', 'short-term-rental'],
  hasOutdoorParking: ['parking', 'outdoor-parking'],
  hasIndoorParking: ['parking', 'indoor-parking'],
  hasStorageUnit: ['archive-outline', 'storage-unit'],
} as const;

export type Wish = keyof typeof wishes;
export type Wishes = Partial<Record<Wish, boolean | null>>;

export const wishKeys = Object.keys(wishes) as Wish[];
export const wishIcon = (wish: Wish) => wishes[wish][0];
export const wishText = (wish: Wish) => getText(`leadsRequest.leadsRequestFields.${wishes[wish][1]}`) ?? '';

/** Those of a summary, whatever else it holds. */
export const wishesOf = (summary: Wishes): Wishes => pick(summary, wishKeys);

type Amount = number | string | null;

/** What a lead contact looks for. */
export interface LeadRequest extends Wishes {
  desiredMoveInDate?: string | null;
  desiredPriceRangeMin?: Amount;
  desiredPriceRangeMax?: Amount;
  desiredBedroomsMin?: Amount;
  desiredBedroomsMax?: Amount;
  desiredBathroomsMin?: Amount;
  desiredBathroomsMax?: Amount;
  desiredCity?: string | null;
  desiredCityProvinceCode?: string | null;
}
