import { strings } from '#/core/texts/strings';
import type { Feature, PanelParts } from '#/frame/Feature';
import { lazyScreen } from '#/frame/lazy';
import { activeAccountSagas } from './activationSlice';
import { loginSagas } from './loginSagas';
import { sessionSagas } from './sessionSagas';
import { userActions } from './userActions';
import { userSagas } from './userSagas';

export const both: PanelParts = {
  drawer: [
    {
      name: 'Profile',
      title: () => strings.profileSettings.title,
      screen: lazyScreen(() => import('./ProfileSettings')),
    },
  ],
};

export const queueEffects: Feature['queueEffects'] = [
  { key: 'UPDATE_USER', onEnd: (dispatch) => dispatch(userActions.getUser()) },
];

export const workers = [...loginSagas, ...sessionSagas, ...userSagas, ...activeAccountSagas];
