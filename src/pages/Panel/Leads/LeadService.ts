import { pick } from 'es-toolkit';
import { DataService } from '#/frame/DataService';
import { endpoints } from '#/network/apiEndpoints';
import { createRecord } from '#/network/createRecord';
import type { ToBody } from '#/network/writes';

import type { LeadJson } from './Lead';
import { Lead } from './Lead';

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

/** The server takes status and notes together. */
export const savedLead: ToBody<LeadJson> = (lead, edit) => pick(edit(lead), ['status', 'comments']);

/** The writes about the older leads. Without a connection they wait in the offline queue. */
export const LeadService = {
  create: (bodyParams: NewLead) => createRecord({ endpoint: leads.create, key: 'CREATE_LEAD', bodyParams }),
  updateStatus: (lead: LeadJson, status: string) =>
    new DataService(Lead).save(lead.id, {
      endpoint: leads.fetchLead,
      before: lead,
      after: { status },
      toBody: 'savedLead',
      queueIfOffline: true,
      actionQueueKey: `UPDATE_LEAD_STATUS_${lead.id}`,
    }),
};
