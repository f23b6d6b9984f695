import { isNotNil, pick, pickBy } from 'es-toolkit';
import { generateId } from '#/core/generateId';
import type { IdNameOption } from '#/core/records/IdNameOption';
import { DataService } from '#/frame/DataService';
import { endpoints } from '#/network/apiEndpoints';
import { createRecord } from '#/network/createRecord';
import { fetchChoices } from '#/network/fetchChoices';
import { NetworkRequest } from '#/network/NetworkRequest';
import { NetworkService } from '#/network/NetworkService';
import type { InquiryJson } from './Inquiry';
import { findSubStatus, getInquirySubStatus, Inquiry } from './Inquiry';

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

/** What the server takes of an inquiry, all of it together, but for what has no value. */
export function updatedInquiry(newest: InquiryJson, edit: (inquiry: InquiryJson) => InquiryJson) {
  const next = edit(newest);
  const subStatuses = getInquirySubStatus(next.inquirySubStatusOptions, next.inquiryStatus);
  const fields = pick(next, [
    'inquiryStatus',
    'internalNotes',
    'tags',
    'listingSourceChannelId',
    'listingSourceMediumId',
  ]);
  return {
    ...pickBy(fields, isNotNil),
    inquirySubStatus: findSubStatus(subStatuses, next.inquirySubStatus)?.value,
  };
}

/** The writes about inquiries, and what their forms offer, those of showings and applications too. */
export const InquiryService = {
  /** `inquiry` is what showed of it. With `needsReply` nothing waits for the connection. */
  updateInquiry: (
    id: number,
    inquiry: Partial<InquiryJson>,
    after: Partial<InquiryJson>,
    needsReply = false,
  ) =>
    new DataService(Inquiry).save(id, {
      endpoint: endpoints.inquiry.update,
      before: inquiry,
      after,
      together: [['inquiryStatus', 'inquirySubStatus']],
      toBody: 'updatedInquiry',
      queueIfOffline: true,
      needsReply,
      actionQueueKey: `UPDATE_INQUIRY_${id}`,
    }),
  createInquiry: (bodyParams: object) =>
    createRecord({ endpoint: inquiry.create, key: 'CREATE_INQUIRY', bodyParams }),
  /** Never waits for the connection. */
  createMessage: (id: number, bodyParams: InquiryMessage) =>
    NetworkService.sendResource({
      endpoint: inquiry.createMessage(id),
      method: 'POST',
      bodyParams,
      queueIfOffline: true,
      needsReply: true,
      actionQueueKey: `SEND_MESSAGE_${generateId()}`,
    }),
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
