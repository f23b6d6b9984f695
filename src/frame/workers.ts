import type { Dispatch, PayloadAction } from '@reduxjs/toolkit';
import { call, cancelled, getContext, takeEvery, takeLatest } from 'redux-saga/effects';
import type { RootState } from '#/app/store';

/** What the store gives the saga middleware: `sagaMiddleware.setContext({ … } satisfies SagaContext)`. */
export interface SagaContext {
  dispatch: Dispatch;
  getState: () => RootState;
  /** Takes the failures that a worker let escape. */
  report: (error: unknown) => void;
}

export interface WorkerTools {
  /** Falls silent when a newer run has taken this one's place. */
  dispatch: Dispatch;
  getState: () => RootState;
  /** Aborted at the same moment, for requests that can be stopped. */
  signal: AbortSignal;
}

export type Worker<P> = (action: PayloadAction<P>, tools: WorkerTools) => unknown;

/** One type or several, or the action creator, which brings the type of the payload with it. */
type Trigger<P> = string | string[] | (((...args: any[]) => PayloadAction<P>) & { type: string });

/** A worker is a plain function that can't be stopped, so a cancelled run is made deaf instead. */
const guard = <P>(worker: Worker<P>) =>
  function* (action: PayloadAction<P>): Generator<any, void, any> {
    const send: SagaContext['dispatch'] = yield getContext('dispatch');
    const getState: SagaContext['getState'] = yield getContext('getState');
    const report: SagaContext['report'] = yield getContext('report');
    const stop = new AbortController();
    const dispatch = ((next) => (stop.signal.aborted ? next : send(next))) as Dispatch;
    try {
      yield call(worker, action, { dispatch, getState, signal: stop.signal });
    } catch (error) {
      report(error);
    } finally {
      if (yield cancelled()) stop.abort();
    }
  };

/** Runs the worker for every action of this type, side by side. */
export const every = <P = void>(on: Trigger<P>, worker: Worker<P>) => takeEvery(on as string, guard(worker));

/** Runs the worker for the newest action of this type only: an older run no longer changes anything. */
export const latest = <P = void>(on: Trigger<P>, worker: Worker<P>) =>
  takeLatest(on as string, guard(worker));
