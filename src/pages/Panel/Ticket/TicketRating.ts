import type { RateScoreName } from '#/core/records/RateScore';
import type { ListModel, RowOf } from '#/network/ListModel';
import type { ScoreCounts } from './Rating';

const properties = {
  id: 'int',
  rateDate: 'string',
  rateOccupantName: 'string?',
  /** The rater's tenant id. */
  rateOccupantId: 'int?',
  rateScore: 'int',
  rateScoreDisplay: 'string',
  rateComments: 'string?',
  issueId: 'int',
  generatedId: 'string',
  category: 'string',
  descriptionFirst100: 'string',
  categoryId: 'int',
  locationBuilding: 'string?',
  locationBuildingId: 'int?',
  locationUnit: 'string?',
  locationUnitId: 'int?',
  status: 'string',
  subStatus: 'string',
  priority: 'string',
  createdOn: 'string',
  createdBy: 'string',
  dueDate: 'string?',
  respondBy: 'string?',
  locationFloor: 'string?',
  locationType: 'string?',
  locationCommonArea: 'string?',
  locationCommonAreaId: 'int?',
  daysAgo: 'int',
} as const;

/** A rating together with facts of the rated ticket. */
export type TicketRatingRow = RowOf<typeof properties>;

/** The figures above the ratings, of the user's own tickets and of the whole company. */
export interface RatingDashboard extends ScoreCounts {
  averageRatingScoreOfEmployee: number | null;
  averageRatingScoreValueOfEmployee: RateScoreName | null;
  averageRatingScoreOfCompany: number | null;
  averageRatingScoreValueOfCompany: RateScoreName | null;
}

/** The ratings of all tickets, or with "SUMMARY" their dashboard. */
export const TicketRating = (variant: 'DETAIL' | 'SUMMARY' = 'DETAIL'): ListModel<TicketRatingRow> => ({
  baseUrl: 'Issues/Ratings',
  detailsUrl: variant === 'SUMMARY' ? 'Issues/Ratings/action/GetDashboard' : 'Issues/Ratings',
  filtersKey: 'rating-filters',
  permissionsKey: 'rating-permissions',
  detailsKey: 'rating-detail',
  useMetadata: true,
  modelKey: 'ticketRating.row',
  schema: { name: 'TicketRating', primaryKey: 'id', properties },
});
