import { strings } from '#/core/texts/strings';
import type { Feature, PanelParts } from '#/frame/Feature';
import { lazyScreen } from '#/frame/lazy';
import { StartTimerButton } from './Timer/StartTimerButton';
import { TimerBanner } from './Timer/TimerBanner';
import { TimerPolling } from './Timer/TimerPolling';
import { timeEntries } from './timeSlice';

export const manager: PanelParts = {
  modals: [
    {
      name: 'TimeEntry',
      title: () => strings.teamTime.menuName,
      screen: lazyScreen(() => import('./Entry/TimeEntryPage')),
    },
  ],
  belowPages: TimerBanner,
  overPanel: TimerPolling,
  inSideMenu: StartTimerButton,
};

export const reducers = { timeEntry: timeEntries.reducer };

export const queueEffects: Feature['queueEffects'] = [
  { key: 'SEND_GEOLOCATION', isSilent: true },
  ...['stop-timer-', 'time-entry-'].map((key) => ({
    key,
    onSuccess(dispatch: (action: any) => unknown) {
      dispatch(timeEntries.actions.setStoppedTimer(null));
      dispatch(timeEntries.actions.reload());
    },
  })),
];
