import { panelSlice } from '#/frame/panelSlice';

/**
 * The reload signals of the three lists. What waits for the connection is counted in `leads`, for both kinds of
 * lead. What a page shows of one record comes from that record.
 */
export const leads = panelSlice('leads');
export const leadContacts = panelSlice('leadsContact');
export const callLogs = panelSlice('callsTracking');
