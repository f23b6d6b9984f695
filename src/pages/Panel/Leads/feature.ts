import type { Feature } from '#/frame/Feature';
import { callLogs, leadContacts, leads } from './leadSlices';

export const reducers = {
  leads: leads.reducer,
  leadsContact: leadContacts.reducer,
  callsTracking: callLogs.reducer,
};

export const queueEffects: Feature['queueEffects'] = [
  {
    // The keys of both kinds of lead begin so.
    key: 'CREATE_LEAD_',
    setCount: leads.actions.setOfflineCount.type,
    onSuccess(dispatch) {
      dispatch(leads.actions.reload());
      dispatch(leadContacts.actions.reload());
    },
  },
];
