import type { Feature, PanelParts } from '#/frame/Feature';
import { later } from '#/frame/lazy';
import { applications, inquiries, showings } from './inquirySlices';

export const manager: PanelParts = {};

export const reducers = {
  inquiry: inquiries.reducer,
  showing: showings.reducer,
  application: applications.reducer,
};

const readAgain = later(() => import('./afterQueue'), 'readAgain');

export const queueEffects: Feature['queueEffects'] = [
  // The keys of new and of changed ones hold these.
  {
    key: 'INQUIRY_',
    setCount: inquiries.actions.setOfflineCount.type,
    onSuccess: (dispatch) => dispatch(inquiries.actions.reload()),
    onFailure: (_, action) => readAgain('inquiry', action),
  },
  {
    key: 'SHOWING_',
    setCount: showings.actions.setOfflineCount.type,
    onSuccess: (dispatch) => dispatch(showings.actions.reload()),
    onFailure: (_, action) => readAgain('showing', action),
  },
];
