import { configureStore, createListenerMiddleware, Tuple } from '@reduxjs/toolkit';
import { dayjs } from '#/core/dates';
import { stringToDateObject } from '#/core/formats';
import { setDispatch } from '#/frame/dispatch';
import { globalActions, globalReducer } from '#/frame/globalSlice';
import { globalWorkers } from '#/frame/globalWorkers';
import { startSession, storeLogin } from '#/network/credentials';
import { actionQueue, queueEffects } from '#/network/offlineQueue';
import { createToken } from '../../../../../sample-server/session';
import { connectSample, setOnline, until } from '../../../../../test/sampleServer';
import * as feature from '../feature';
import type { RunningTimer, TimerStartRequest } from '../TimeEntry';
import { TimeEntryService } from '../TimeEntryService';

const listeners = createListenerMiddleware<any>();
const store = configureStore({
  reducer: { global: globalReducer },
  middleware: () => new Tuple(listeners.middleware),
});
for (const worker of globalWorkers) listeners.startListening(worker);
const timer = () => store.getState().global.getOngoingTimerData as RunningTimer | null;

/** Asks which timer runs. The server answers at once, and its answer arrives when the given function is called. */
async function askSlowly() {
  let arrive = () => {};
  let isAnswered = false;
  connectSample((_, path) => {
    if (isAnswered || !/GetOngoingTimer/.test(path)) return;
    isAnswered = true;
    return new Promise<void>((resolve) => (arrive = resolve));
  });
  store.dispatch(globalActions.fetchOngoingTimer());
  await until(() => isAnswered);
  return async () => {
    arrive();
    await new Promise((resolve) => setTimeout(resolve, 50));
  };
}

beforeAll(async () => {
  setDispatch(store.dispatch);
  setOnline(true);
  const accessToken = createToken({ UserId: 1004, AccountId: 1, UserTypeValue: 1 });
  await storeLogin(startSession(), { accessToken, refreshToken: 'refresh', userType: 1 });
  queueEffects.push(...feature.queueEffects!);
  await actionQueue.init(store.dispatch);
});

test.each([
  ['stopped', true],
  ['stopped without a connection', false],
])(
  'a late answer neither hides a timer that was started meanwhile nor brings one back that was %s',
  async (_, isOnline) => {
    let arrive = await askSlowly();
    const startTime = stringToDateObject(dayjs());
    await TimeEntryService.startTimer({ employeeId: 1004, startTime } as TimerStartRequest);
    await until(() => !!timer());
    await arrive();
    expect(timer()).toMatchObject({ employeeId: 1004 });

    arrive = await askSlowly();
    setOnline(isOnline);
    await TimeEntryService.stopTimer(timer()!, {} as never);
    setOnline(true);
    await until(() => !timer());
    await arrive();
    expect(timer()).toBeNull();
  },
);
