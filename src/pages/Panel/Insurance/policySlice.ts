import { panelSlice } from '#/frame/panelSlice';

/** The reload signal of all lists of policies. */
export const policies = panelSlice('policy');
