import type { FileContent } from '#/core/records/FileContent';
import { DataService } from '#/frame/DataService';
import type { Method } from '#/network/apiEndpoints';
import { endpoints } from '#/network/apiEndpoints';
import { NetworkRequest } from '#/network/NetworkRequest';
import type { ToBody } from '#/network/writes';
import type { CallLogJson } from './CallLog';
import { CallLog } from './CallLog';

const { getPossibleMatchLeadContacts, linkToLeadContact, unlinkFromLeadContact } = endpoints.textCallTracking;

/** What the server takes of a log, all of it together. */
export const savedCallLog: ToBody<CallLogJson> = (log, edit) => {
  const { tags, internalNote, status, subStatusId } = edit(log);
  return { tags: tags ?? [], internalNote: internalNote ?? '', status, subStatusId };
};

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
  /** Takes the log as it showed, and what the user changed of it. */
  update: (id: number, log: Partial<CallLogJson>, changes: Partial<CallLogJson>) =>
    new DataService(CallLog).save(id, {
      endpoint: endpoints.textCallTracking.update,
      before: log,
      after: changes,
      together: [['status', 'subStatusId']],
      toBody: 'savedCallLog',
      lineBreak: '\n',
    }),
  fetchPossibleLeads: (id: number) =>
    send<{ list?: PossibleMatch[] | null }>(getPossibleMatchLeadContacts(id)),
  link: (id: number, leadContactId: number) =>
    send(linkToLeadContact(id), 'POST', { leadContactId, logId: id }),
  unlink: (id: number) => send(unlinkFromLeadContact(id), 'POST'),
};
