import type { Middleware, UnknownAction } from '@reduxjs/toolkit';
import { configureStore, Tuple } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import { prefetches } from '#/auth/prefetch';
import type { SagaContext } from '#/frame/sagas';
import { queueEffects } from '#/network/offlineQueue';
import { TicketService } from '#/pages/Panel/Ticket/TicketService';
import { ticketQueueEffects } from '#/pages/Panel/Ticket/ticketQueueEffects';
import { reportError } from '#/platform/crashReports';
import { rootReducer } from './rootReducer';
import { rootSaga } from './rootSaga';

export type RootState = ReturnType<typeof rootReducer>;

/** Names the actions only: their payloads hold passwords, codes and tokens. */
const logger: Middleware = () => (next) => (action) => {
  console.debug((action as UnknownAction).type);
  return next(action);
};

const sagas = createSagaMiddleware();

export const store = configureStore({
  reducer: rootReducer,
  middleware: () => (__DEV__ ? new Tuple<Middleware[]>(sagas, logger) : new Tuple<Middleware[]>(sagas)),
});

const { dispatch, getState } = store;
sagas.setContext({ dispatch, getState, report: reportError } satisfies SagaContext);
sagas.run(rootSaga);

TicketService.init(dispatch);
prefetches.push(TicketService.prefetch);
queueEffects.push(...ticketQueueEffects);
