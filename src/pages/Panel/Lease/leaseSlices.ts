import { panelSlice } from '#/frame/panelSlice';

/** The reload signals of the two lists. What a page shows of one lease or tenant comes from its own record. */
export const leases = panelSlice('lease');
export const tenants = panelSlice('tenant');
