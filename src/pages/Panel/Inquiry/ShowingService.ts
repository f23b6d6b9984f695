import { editOf } from '#/core/edit';
import { generateId } from '#/core/generateId';
import { DataService } from '#/frame/DataService';
import { endpoints } from '#/network/apiEndpoints';
import { createRecord } from '#/network/createRecord';
import { NetworkRequest } from '#/network/NetworkRequest';
import type { ShowingJson } from './Showing';
import { Showing } from './Showing';
import type { ShowingValues } from './Showings/showingForm';
import { shownTimes, toShown } from './Showings/showingForm';

const { showing, quorvaneTours } = endpoints;

/** A building that the listing platform may know. */
interface PlatformBuilding {
  quorvaneId: number | string;
  buildingName: string;
  isLinked: boolean;
  status: string;
}

const together = [
  ['day', 'start', 'end', ...shownTimes],
  ['showingResult', 'showingStatus'],
  ['showingType', 'showingUrl', 'showingOtherAddress'],
];

const update = (
  { showingId }: ShowingJson,
  edit: Pick<
    Parameters<DataService['save']>[1],
    'toBody' | 'before' | 'after' | 'together' | 'shown' | 'isOnce'
  >,
) =>
  new DataService(Showing).save(showingId, {
    ...edit,
    endpoint: showing.update,
    queueIfOffline: true,
    actionQueueKey: `UPDATE_SHOWING_${generateId()}`,
  });

/** The writes about showings. Without a connection they wait, each by itself: one may hold a message to the lead. */
export const ShowingService = {
  createShowing: (bodyParams: object) =>
    createRecord({ endpoint: showing.create, key: 'CREATE_SHOWING', bodyParams }),
  /** Takes the form's values as they showed, and with what changed. */
  updateShowing: (showing: ShowingJson, before: ShowingValues, values: ShowingValues) =>
    update(showing, {
      toBody: 'updatedShowing',
      before,
      after: values,
      together,
      shown: editOf(toShown(before), toShown(values), together).after,
      isOnce: values.notifiesLead,
    }),
  cancelShowing: (
    showing: ShowingJson,
    notified: { isNotifyLeadContact: boolean; isNotifyEmployee: boolean },
  ) => {
    const result = { showingResult: 'CancelledByAgent' };
    return update(showing, {
      toBody: 'cancelledShowing',
      before: {},
      after: { ...result, ...notified },
      // Nobody is told of a visit that stays.
      together: [['showingResult', 'showingStatus', ...Object.keys(notified)]],
      shown: { ...result, showingStatus: 'Cancelled' },
      isOnce: notified.isNotifyLeadContact,
    });
  },
  /** Those whose tours can be booked on the listing platform. */
  async fetchPlatformBuildings() {
    const reply = await new NetworkRequest(quorvaneTours.getBuildingDropdownList)
      .prepare({ method: 'GET' })
      .execute<{ list?: PlatformBuilding[] | null }>();
    return (reply.list ?? []).filter(({ isLinked, status }) => isLinked && status === 'enabled');
  },
};
