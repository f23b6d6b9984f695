import type { ListModel } from '#/network/ListModel';

/** From the worst to the best; 0 stands for the tenants who did not answer. */
const scores = [
  'DidNotRespond',
  'VeryDissatisfied',
  'Dissatisfied',
  'Neutral',
  'Satisfied',
  'VerySatisfied',
] as const;

/** Its text is `ticketChat.rating.<name>`, its colour the palette entry of that name. */
export type RateScoreName = (typeof scores)[number];

/** Gives the number of a score's name and the name of its number. */
export const RateScoreNumber = Object.fromEntries(
  scores.flatMap((name, number) => [
    [name, number],
    [number, name],
  ]),
) as Record<RateScoreName, number> & Record<number, RateScoreName | undefined>;

interface PossibleRateScore {
  key: number;
  name: RateScoreName;
  /** Only the ends of the row of faces carry a caption. */
  value?: RateScoreName;
}

/** What a tenant can choose, in rising order. */
export const PossibleRateScores: readonly PossibleRateScore[] = [
  { key: 1, name: 'VeryDissatisfied', value: 'VeryDissatisfied' },
  { key: 2, name: 'Dissatisfied' },
  { key: 3, name: 'Neutral' },
  { key: 4, name: 'Satisfied' },
  { key: 5, name: 'VerySatisfied', value: 'VerySatisfied' },
];

/** The score whose face, text and colour an average shows; its figures are printed as they are. */
export const scoreOfAverage = (average: number | null | undefined): RateScoreName =>
  RateScoreNumber[Math.round(average ?? 0)] ?? 'DidNotRespond';

/** A tenant's rating of a ticket. */
export interface RatingRecord {
  ratingId: number;
  rateFromUserId: number;
  rateFromUserName?: string | null;
  rateScore: number;
  /** The ticket. */
  rateToEntityId: number;
  rateToEntityType?: string | null;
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
export const Rating = (
  audience: 'Manager' | 'Tenant',
  entityType = 'Issue',
): ListModel & { entityType: string } => ({
  entityType,
  baseUrl: 'Ratings',
  detailsKey: 'rating-details',
  ...(audience === 'Manager'
    ? { detailsUrl: 'Ratings/Manager', urlSuffix: `AllRatings?entityType=${entityType}` }
    : { detailsUrl: 'Ratings/Tenant', urlSuffix: `?entityType=${entityType}` }),
  schema: {
    name: 'Rating',
    primaryKey: 'ratingId',
    properties: {
      ratingId: 'int',
      rateFromUserId: 'int',
      rateFromUserName: 'string?',
      rateScore: 'int',
      rateToEntityId: 'int',
      rateToEntityType: 'string?',
      rateComments: 'string?',
      updatedTime: 'date?',
    },
  },
});
