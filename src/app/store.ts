import type { Middleware, UnknownAction } from '@reduxjs/toolkit';
import { configureStore, Tuple } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import { all } from 'redux-saga/effects';
import { prefetches } from '#/auth/prefetch';
import { backgroundFetchingWorkers } from '#/frame/backgroundFetching';
import { dashboardWorkers } from '#/frame/dashboardPermissions';
import { setDispatch } from '#/frame/dispatch';
import { documentsWorkers } from '#/frame/documents';
import type { Feature } from '#/frame/Feature';
import { globalWorkers } from '#/frame/globalWorkers';
import { afterQueuedWrite } from '#/frame/keptDetails';
import { setPanelPages } from '#/frame/navigationRef';
import type { SagaContext } from '#/frame/workers';
import { queueEffects } from '#/network/offlineQueue';
import { recordBodies } from '#/network/writes';
import { reportError } from '#/platform/crashReports';
import * as featureModules from './features';
import { pagesFrom } from './panel/pages';
import { rootReducer } from './rootReducer';

export type RootState = ReturnType<typeof rootReducer>;

/** Names the actions only: their payloads hold passwords, codes and tokens. */
const logger: Middleware = () => (next) => (action) => {
  console.debug((action as UnknownAction).type);
  return next(action);
};

const sagas = createSagaMiddleware();

export const store = configureStore({
  reducer: rootReducer,
  // The browser extension records payloads.
  devTools: __DEV__,
  middleware: () => (__DEV__ ? new Tuple<Middleware[]>(sagas, logger) : new Tuple<Middleware[]>(sagas)),
});

const { dispatch, getState } = store;
const features = Object.values<Feature>(featureModules);

setDispatch(dispatch);
setPanelPages(pagesFrom(getState));
prefetches.push(...features.flatMap(({ prefetch = [] }) => prefetch));
queueEffects.push(afterQueuedWrite, ...features.flatMap(({ queueEffects = [] }) => queueEffects));
Object.assign(recordBodies, ...features.map(({ recordBodies }) => recordBodies));

/** They run side by side for as long as the app does. */
const workers = [
  ...documentsWorkers,
  ...globalWorkers,
  ...backgroundFetchingWorkers,
  ...dashboardWorkers,
  ...features.flatMap(({ workers = [] }) => workers),
];
sagas.setContext({ dispatch, getState, report: reportError } satisfies SagaContext);
sagas.run(function* rootSaga() {
  yield all(workers);
});
