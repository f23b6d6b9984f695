import { configureStore, Tuple } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import { all } from 'redux-saga/effects';
import { every, latest } from './workers';

const pause = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

test('a newer run silences the older one, and a failure ends nothing but its own run', async () => {
  const seen: string[] = [];
  const report = jest.fn();
  const sagas = createSagaMiddleware();
  const store = configureStore({
    reducer: (_, { type, payload }: any) => void (type === 'found' && seen.push(payload)),
    middleware: () => new Tuple(sagas),
  });
  sagas.setContext({ dispatch: store.dispatch, getState: store.getState, report });

  const answer = async ({ payload }: { payload: number }, { dispatch }: any, name: string) => {
    if (payload < 0) throw new Error(name);
    await pause(payload);
    dispatch({ type: 'found', payload: `${name} ${payload}` });
  };
  sagas.run(function* () {
    yield all([
      every<number>('ask', (action, tools) => answer(action, tools, 'every')),
      latest<number>('ask', (action, tools) => answer(action, tools, 'latest')),
    ]);
  });

  store.dispatch({ type: 'ask', payload: -1 });
  await pause(0);
  for (const payload of [30, 5]) store.dispatch({ type: 'ask', payload });
  await pause(60);
  expect(seen).toEqual(['every 5', 'latest 5', 'every 30']);
  expect(report.mock.calls.map(([error]) => error.message)).toEqual(['every', 'latest']);
});
