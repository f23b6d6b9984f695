import type { FileContent } from '#/core/records/FileContent';
import type { Method } from '#/network/apiEndpoints';
import { endpoints } from '#/network/apiEndpoints';
import { NetworkRequest } from '#/network/NetworkRequest';

const { getPossibleMatchLeadContacts, linkToLeadContact, unlinkFromLeadContact } = endpoints.textCallTracking;

export interface CallLogUpdate {
  tags: string[];
  internalNote: string;
  status: 'Open' | 'Closed';
  subStatusId: number;
}

interface PossibleMatch {
  leadContactId: number;
  name: string;
  /** "None" when nothing in particular matches. */
  matchType?: string | null;
}

const send = <Reply>(path: string, method: Method = 'GET', data?: object) =>
  new NetworkRequest(path).prepare({ method, data }).execute<Reply>();

/** What is asked and written about calls and texts, beside their list and their details. */
export const CallService = {
  /** `recordUrl` is the whole address of a log's recording. A list asks for many; everything else goes first. */
  fetchRecording: (recordUrl: string) =>
    new NetworkRequest(recordUrl, true).prepare({ inBackground: true }).execute<FileContent>(),
  update: (id: number, body: CallLogUpdate) =>
    send(`/TextCallTrackingLogs/${encodeURIComponent(id)}`, 'PUT', body),
  fetchPossibleLeads: (id: number) =>
    send<{ list?: PossibleMatch[] | null }>(getPossibleMatchLeadContacts(id)),
  link: (id: number, leadContactId: number) =>
    send(linkToLeadContact(id), 'POST', { leadContactId, logId: id }),
  unlink: (id: number) => send(unlinkFromLeadContact(id), 'POST'),
};
