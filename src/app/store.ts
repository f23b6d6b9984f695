import type { Middleware, UnknownAction } from '@reduxjs/toolkit';
import { configureStore, createListenerMiddleware, Tuple } from '@reduxjs/toolkit';
import { prefetches } from '#/auth/prefetch';
import { backgroundFetchingWorkers } from '#/frame/backgroundFetching';
import { setDispatch } from '#/frame/dispatch';
import { documentsWorkers } from '#/frame/documents';
import type { Feature } from '#/frame/Feature';
import { globalWorkers } from '#/frame/globalWorkers';
import { afterQueuedWrite } from '#/frame/keptDetails';
import { setPanelPages } from '#/frame/navigationRef';
import { queueEffects } from '#/network/offlineQueue';
import { recordBodies } from '#/network/writes';
import { reportError } from '#/platform/crashReports';
import { dashboardWorkers } from './dashboardPermissions';
import * as featureModules from './features';
import { pagesFrom } from './panel/pages';
import { rootReducer } from './rootReducer';

export type RootState = ReturnType<typeof rootReducer>;

/** Names the actions only: their payloads hold passwords, codes and tokens. */
const logger: Middleware = () => (next) => (action) => {
  console.debug((action as UnknownAction).type);
  return next(action);
};

const listeners = createListenerMiddleware<RootState>({ onError: reportError });

export const store = configureStore({
  reducer: rootReducer,
  // The browser extension records payloads.
  devTools: __DEV__,
  middleware: () => new Tuple<Middleware[]>(listeners.middleware, ...(__DEV__ ? [logger] : [])),
});

const { dispatch, getState } = store;
const features = Object.values<Feature>(featureModules);

setDispatch(dispatch);
setPanelPages(pagesFrom(getState));
prefetches.push(...features.flatMap(({ prefetch = [] }) => prefetch));
queueEffects.push(afterQueuedWrite, ...features.flatMap(({ queueEffects = [] }) => queueEffects));
Object.assign(recordBodies, ...features.map(({ recordBodies }) => recordBodies));

const workers = [
  ...documentsWorkers,
  ...globalWorkers,
  ...backgroundFetchingWorkers,
  ...dashboardWorkers,
  ...features.flatMap(({ workers = [] }) => workers),
];
for (const worker of workers) listeners.startListening(worker);
