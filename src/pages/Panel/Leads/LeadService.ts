import { generateId } from '#/core/generateId';
import { endpoints } from '#/network/apiEndpoints';
import { NetworkService } from '#/network/NetworkService';

const { leads } = endpoints;

export interface NewLead {
  buildingId: number | null;
  unitId?: number;
  firstName: string;
  lastName: string;
  email?: string;
  phone: string;
  comments?: string;
  mailSentToManagers?: boolean;
}

/** The writes about the older leads. Without a connection they wait in the offline queue. */
export const LeadService = {
  create: (bodyParams: NewLead) =>
    NetworkService.sendResource<{ id: number }>({
      endpoint: leads.create,
      method: 'POST',
      bodyParams,
      queueIfOffline: true,
      actionQueueKey: `CREATE_LEAD_${generateId()}`,
    }),
  /** The server takes status and notes together. */
  updateStatus: (id: number, status: string, comments?: string | null) =>
    NetworkService.sendResource({
      endpoint: leads.fetchLead(id),
      bodyParams: { status, comments },
      queueIfOffline: true,
      actionQueueKey: `UPDATE_LEAD_STATUS_${id}`,
    }),
};
