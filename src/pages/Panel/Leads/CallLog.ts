import { strings } from '#/core/texts/strings';
import type { ListModel, RowOf } from '#/network/ListModel';

type Text = string | null;

export interface LogSubStatus {
  id: number;
  inquirySubStatusEn: string;
  inquirySubStatusFr: string;
}

const properties = {
  id: 'int',
  buildingName: 'string?',
  callDuration: 'int?',
  callTextStatus: 'string?',
  caller: 'string?',
  callerCity: 'string?',
  callerName: 'string?',
  forwardedPhone: 'string?',
  leadContactId: 'int?',
  leadContactName: 'string?',
  listingChannelName: 'string?',
  messageText: 'string?',
  receivedOn: 'string?',
  recordType: 'string?',
  recordUrl: 'string?',
  status: 'string?',
  subStatus: 'string?',
  tags: 'StringValue[]',
  trackingNumber: 'string?',
} as const;

export type CallLogRow = RowOf<typeof properties>;

/** A call or text message as the server tells it. */
export interface CallLogJson extends Omit<CallLogRow, 'id' | 'tags'> {
  tags?: string[] | null;
  subStatusId?: number | null;
  internalNote?: Text;
  /** The sub-statuses of "Open" and of "Closed". */
  subStatusOptions?: { inquiryStatusName: string; subStatuses?: LogSubStatus[] | null }[] | null;
}

/**
 * The calls and text messages that reached the leasing numbers. Their details are not kept: what is edited
 * there always comes fresh from the server.
 */
export const CallLog = {
  baseUrl: 'TextCallTrackingLogs',
  urlSuffix: null,
  dashboardUrl: 'TextCallTrackingLogs/Action/GetDashboard',
  filtersKey: 'callsAndTextsLogs-filters',
  permissionsKey: 'callsAndTextsLogs-permissions',
  useMetadata: true,
  modelKey: 'callsAndTextsLogs.filters',
  schema: { name: 'CallsAndTextsLogs', primaryKey: 'id', properties },
} satisfies ListModel<CallLogRow>;

/** "Call Log +15145550100", above its page. */
export function titleOfLog({ recordType, caller }: Pick<CallLogRow, 'recordType' | 'caller'>) {
  const { textTitle, callTitle } = strings.callsAndTextsLogs;
  return strings.formatString(recordType === 'Text' ? textTitle : callTitle, caller ?? '');
}
