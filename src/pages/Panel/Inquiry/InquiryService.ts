import { pick } from 'es-toolkit';
import { generateId } from '#/core/generateId';
import type { IdNameOption } from '#/core/records/IdNameOption';
import { DataService } from '#/frame/DataService';
import { endpoints } from '#/network/apiEndpoints';
import { fetchChoices } from '#/network/fetchChoices';
import { NetworkRequest } from '#/network/NetworkRequest';
import { NetworkService } from '#/network/NetworkService';
import type { InquiryJson } from './Inquiry';
import { Inquiry } from './Inquiry';

const { inquiry } = endpoints;

/** What a lead contact has asked lately. */
export interface Conversation {
  inquiryId: number;
  buildingId?: number | null;
  buildingName?: string | null;
  buildingAddressLocation?: string | null;
  unitId?: number | null;
  unitName?: string | null;
  tags?: string[] | null;
  /** HTML, as the message. */
  internalNotes?: string | null;
  inquiryStatus?: string | null;
  inquirySubStatus?: string | null;
  messageContent?: string | null;
  messageDate?: string | null;
}

export interface InquiryMessage {
  messageContents: string;
  /** False: only employees see it. */
  isNotifyLeadContact: boolean;
  isNotifyEmployee: boolean;
  attachmentsTemporaryIds: number[];
  leadContactEmail?: string | null;
  /** The address was typed for a lead contact that had none. */
  needToUpdateLeadContactEmail?: boolean;
  tags?: string[];
}

export interface InquiryUpdate {
  inquiryStatus?: string | null;
  /** The id as text, or the name as a conversation tells it. */
  inquirySubStatus?: string | null;
  internalNotes?: string | null;
  tags?: string[] | null;
  listingSourceChannelId?: number | null;
  listingSourceMediumId?: number | null;
}

/** The writes about inquiries, and what their forms offer, those of showings and applications too. */
export const InquiryService = {
  /**
   * The server takes all of these fields together, and a later update takes the place of one that waits: it has
   * to hold what was changed before. `shown` is what the kept record takes over.
   */
  async updateInquiry(id: number, body: InquiryUpdate, shown: Partial<InquiryJson>) {
    const reply = await NetworkService.sendResource({
      endpoint: inquiry.update(id),
      bodyParams: body,
      queueIfOffline: true,
      actionQueueKey: `UPDATE_INQUIRY_${id}`,
    });
    const service = new DataService(Inquiry);
    await service.updateDetails(id, shown);
    // Without a database there are no rows to change.
    await service.updateListItem(id, pick(shown, ['inquiryStatus', 'inquirySubStatus'])).catch(() => {});
    return reply;
  },
  createInquiry: (bodyParams: object) =>
    NetworkService.sendResource<{ id: number }>({
      endpoint: inquiry.create,
      method: 'POST',
      bodyParams,
      queueIfOffline: true,
      actionQueueKey: `CREATE_INQUIRY_${generateId()}`,
    }),
  /** Never waits for the connection. */
  createMessage: (id: number, data: InquiryMessage) =>
    new NetworkRequest(inquiry.createMessage(id)).prepare({ method: 'POST', data }).execute(),
  deleteDoc: (id: number, documentId: number) =>
    new NetworkRequest(inquiry.deleteDocument(id, documentId)).prepare({ method: 'DELETE' }).execute(),
  deleteImage: (id: number, imageId: number) =>
    new NetworkRequest(inquiry.deleteImage(id, imageId)).prepare({ method: 'DELETE' }).execute(),

  /** The newest first. */
  fetchConversionsByLead: (leadContactId: number) =>
    fetchChoices<Conversation>(inquiry.fetchConversationByLead(leadContactId)),
  fetchBuildings: () => fetchChoices<IdNameOption<number>>(inquiry.fetchBuildings),
  fetchUnitsByBuilding: (buildingId: number) =>
    fetchChoices<IdNameOption<number>>(inquiry.fetchUnitsByBuilding(buildingId)),
};
