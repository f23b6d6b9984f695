import { strings } from '#/core/texts/strings';
import type { Feature, PanelParts } from '#/frame/Feature';
import { lazyScreen } from '#/frame/lazy';
import { activeAccountWorkers } from './activationSlice';
import { loginWorkers } from './loginWorkers';
import { sessionWorkers } from './sessionWorkers';
import { userActions } from './userActions';
import { userWorkers } from './userWorkers';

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

export const workers = [...loginWorkers, ...sessionWorkers, ...userWorkers, ...activeAccountWorkers];
