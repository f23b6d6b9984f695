import { DataService } from '#/frame/DataService';
import type { RatingRecord } from '../Rating';
import { Ticket } from '../Ticket';

/** Puts a rating that waits for the connection into what the device keeps of the tenant's ticket. */
export async function keepRating(ticketId: number, rating: Pick<RatingRecord, 'rateScore' | 'rateComments'>) {
  const service = new DataService(Ticket('FOR_TENANT'));
  if ((await service.getDetails(ticketId)).data) await service.updateDetails(ticketId, rating);
  // Without a database there is no row to change.
  await service.updateListItem(ticketId, rating).catch(() => {});
}
