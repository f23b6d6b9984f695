import type { RateScoreName } from '#/core/records/RateScore';
import type { ListModel } from '#/network/ListModel';

/** A tenant's rating of a ticket. */
export interface RatingRecord {
  ratingId: number;
  rateFromUserId: number;
  rateFromUserName?: string | null;
  rateScore: number;
  rateComments?: string | null;
  updatedTime?: string | null;
}

/** How often each score was given, and its share from 0 to 1. */
export type ScoreCounts = Partial<
  Record<`totalNumberOf${RateScoreName}` | `percentageOf${RateScoreName}`, number>
>;

/** All ratings of one ticket, as managers see them. */
export interface RatingSurvey extends ScoreCounts {
  ratings: RatingRecord[];
  summary: { tenantRatingScore: number | null; tenantRatingValue: RateScoreName | null };
}

/** The ratings of one ticket: all of them for a manager, the own one for a tenant. */
export const Rating = (audience: 'Manager' | 'Tenant'): ListModel => ({
  baseUrl: 'Ratings',
  detailsUrl: `Ratings/${audience}`,
  urlSuffix: `${audience === 'Manager' ? 'AllRatings' : ''}?entityType=Issue`,
  detailsKey: 'rating-details',
});
