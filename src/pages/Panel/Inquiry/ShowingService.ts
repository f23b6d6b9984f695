import { pick } from 'es-toolkit';
import { generateId } from '#/core/generateId';
import { DataService } from '#/frame/DataService';
import { endpoints } from '#/network/apiEndpoints';
import { NetworkRequest } from '#/network/NetworkRequest';
import { NetworkService } from '#/network/NetworkService';
import type { ShowingJson } from './Showing';
import { Showing } from './Showing';

const { showing, quorvaneTours } = endpoints;

/** A building that the listing platform may know. */
interface PlatformBuilding {
  quorvaneId: number | string;
  buildingName: string;
  isLinked: boolean;
  status: string;
}

const shownInRow = [
  'showingStatus',
  'showingState',
  'showingResult',
  'showingDate',
  'showingStartTime',
  'showingEndTime',
] as const;

/** The writes about showings. Without a connection they wait, each by itself: one may hold a message to the lead. */
export const ShowingService = {
  createShowing: (bodyParams: object) =>
    NetworkService.sendResource<{ id: number }>({
      endpoint: showing.create,
      method: 'POST',
      bodyParams,
      queueIfOffline: true,
      actionQueueKey: `CREATE_SHOWING_${generateId()}`,
    }),
  /** `shown` is what the kept record and its row take over. */
  async updateShowing(body: { showingId: number }, shown: Partial<ShowingJson>) {
    const { showingId } = body;
    const reply = await NetworkService.sendResource({
      endpoint: showing.update(showingId),
      bodyParams: body,
      queueIfOffline: true,
      actionQueueKey: `UPDATE_SHOWING_${generateId()}`,
    });
    const service = new DataService(Showing);
    await service.updateDetails(showingId, shown);
    // Without a database there are no rows to change.
    await service.updateListItem(showingId, pick(shown, shownInRow)).catch(() => {});
    return reply;
  },
  /** Those whose tours can be booked on the listing platform. */
  async fetchPlatformBuildings() {
    const reply = await new NetworkRequest(quorvaneTours.getBuildingDropdownList)
      .prepare({ method: 'GET' })
      .execute<{ list?: PlatformBuilding[] | null }>();
    return (reply.list ?? []).filter(({ isLinked, status }) => isLinked && status === 'enabled');
  },
};
