import type { ListModel } from '#/network/ListModel';
import type { RateScoreName, ScoreCounts } from './Rating';

/** A rating together with facts of the rated ticket. */
export interface TicketRatingRow {
  id: number;
  rateDate: string;
  rateOccupantName?: string | null;
  /** The rater's tenant id. */
  rateOccupantId?: number | null;
  rateScore: number;
  rateScoreDisplay: RateScoreName;
  rateComments?: string | null;
  issueId: number;
  generatedId: string;
  category: string;
  categoryId: number;
  descriptionFirst100: string;
  locationBuilding?: string | null;
  locationBuildingId?: number | null;
  locationUnit?: string | null;
  locationUnitId?: number | null;
  locationFloor?: string | null;
  locationType?: string | null;
  locationCommonArea?: string | null;
  locationCommonAreaId?: number | null;
  status: string;
  subStatus: string;
  priority: string;
  createdOn: string;
  createdBy: string;
  dueDate?: string | null;
  respondBy?: string | null;
  daysAgo: number;
}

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
  schema: {
    name: 'TicketRating',
    primaryKey: 'id',
    properties: {
      id: 'int',
      rateDate: 'string',
      rateOccupantName: 'string?',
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
    },
  },
});
