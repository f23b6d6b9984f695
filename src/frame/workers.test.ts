import { configureStore, createAction, createListenerMiddleware, Tuple } from '@reduxjs/toolkit';
import { every, latest } from './workers';

const pause = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

test('a newer run silences the older one, and a failure ends nothing but its own run', async () => {
  const seen: string[] = [];
  const report = jest.fn();
  const listeners = createListenerMiddleware<any>({ onError: report });
  const store = configureStore({
    reducer: (_, { type, payload }: any) => void (type === 'found' && seen.push(payload)),
    middleware: () => new Tuple(listeners.middleware),
  });

  const ask = createAction<number>('ask');
  const answer = async ({ payload }: { payload: number }, { dispatch }: any, name: string) => {
    if (payload < 0) throw new Error(name);
    // What a worker has begun may report after the worker's own end.
    pause(payload).then(() => dispatch({ type: 'found', payload: `${name} ${payload}` }));
  };
  listeners.startListening(every(ask, (action, tools) => answer(action, tools, 'every')));
  listeners.startListening(latest(ask, (action, tools) => answer(action, tools, 'latest')));

  store.dispatch(ask(-1));
  await pause(0);
  for (const payload of [30, 5]) store.dispatch(ask(payload));
  await pause(60);
  expect(seen).toEqual(['every 5', 'latest 5', 'every 30']);
  expect(report.mock.calls.map(([error]) => error.message)).toEqual(['every', 'latest']);
});
