import { endpoints } from '#/network/apiEndpoints';
import { NetworkService } from '#/network/NetworkService';

const { ratings } = endpoints;

/** Answers `QUEUED` when the rating waits for the connection; a refusal rejects. */
export const createRating = (body: {
  rateFromUserId: number;
  rateScore: number;
  rateToEntityId: number;
  rateToEntityType: 'Issue';
}) =>
  NetworkService.sendResource({
    method: 'POST',
    queueIfOffline: true,
    actionQueueKey: `CREATE_RATING_${body.rateToEntityId}`,
    endpoint: ratings.createRating,
    bodyParams: body,
  });

export const updateRating = (body: { ratingId: number; rateScore: number; rateComments?: string | null }) =>
  NetworkService.sendResource({
    queueIfOffline: true,
    actionQueueKey: `UPDATE_RATING_${body.ratingId}`,
    endpoint: ratings.updateRating(body.ratingId),
    bodyParams: body,
  });
