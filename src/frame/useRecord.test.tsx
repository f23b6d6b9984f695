import { configureStore } from '@reduxjs/toolkit';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { AxiosError } from 'axios';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { RequestError } from '#/network/errors';
import { http } from '#/network/http';
import { keyValue } from '#/network/keyValue';
import { DataService } from './DataService';
import { setDispatch } from './dispatch';
import { globalReducer } from './globalSlice';
import { AfterFault, PageProvider } from './page';
import { useRecord } from './useRecord';
import { runSubmission } from './useSubmit';

const mockClosed: string[] = [];
jest.mock('./navigationRef', () => ({
  closePage: (key: string) => mockClosed.push(key),
  stayWhileSending: (_: string, send: () => unknown) => send(),
}));

type Answer = { status: number; data?: object };
/** Every question waits here for its answer. */
let questions: ((answer: Answer | null) => void)[] = [];
http.client.defaults.adapter = (config) =>
  new Promise((resolve, reject) =>
    questions.push((answer) => {
      if (!answer) return reject(new AxiosError('Network Error', 'ERR_NETWORK', config));
      const response = { ...answer, data: answer.data ?? {}, statusText: '', headers: {}, config };
      if (answer.status < 300) resolve(response);
      else reject(new AxiosError('Refused', '', config, null, response));
    }),
  );

const store = configureStore({ reducer: { global: globalReducer } });
setDispatch(store.dispatch);
let isAfterFault = false;
const wrapper = ({ children }: { children: ReactNode }) => (
  <Provider store={store}>
    <AfterFault value={isAfterFault}>
      <PageProvider page={{ key: 'own', navigation: {} as never }}>{children}</PageProvider>
    </AfterFault>
  </Provider>
);
const service = new DataService({ baseUrl: 'Leases', detailsKey: 'lease-details' });
const lease = (rent: number) => ({ status: 200, data: { data: { rent } } });

async function open(id: number, options = {}) {
  const { result } = await renderHook(() => useRecord<{ rent: number }>(service, id, options), { wrapper });
  await waitFor(() => expect(questions).toHaveLength(1));
  return result;
}
const answer = (index: number, reply: Answer | null) => act(async () => questions[index](reply));

beforeEach(() => {
  questions = [];
  mockClosed.length = 0;
});

test('the kept copy shows at once, the newest answer stays, and a change made elsewhere shows', async () => {
  const first = await open(1);
  await answer(0, lease(900));
  expect(first.current.data).toEqual({ rent: 900 });

  questions = [];
  const again = await open(1);
  expect(again.current).toMatchObject({ data: { rent: 900 }, isLoading: true });
  act(() => void again.current.reload());
  await waitFor(() => expect(questions).toHaveLength(2));
  await answer(1, lease(950));
  await answer(0, lease(900));
  expect(again.current).toMatchObject({ data: { rent: 950 }, isLoading: false });

  await act(async () => void (await service.updateDetails(1, { rent: 1000 })));
  expect(again.current.data).toEqual({ rent: 1000 });

  // An answer without news draws nothing anew.
  const shown = again.current.data;
  act(() => void again.current.reload());
  await waitFor(() => expect(questions).toHaveLength(3));
  await answer(2, lease(1000));
  expect(again.current.data).toBe(shown);
  expect(first.current.data).toEqual({ rent: 1000 });
});

test('after a fault a page waits for the server, whatever is kept', async () => {
  await open(1);
  await answer(0, lease(900));
  questions = [];
  isAfterFault = true;
  const record = await open(1);
  isAfterFault = false;
  expect(record.current.data).toBeUndefined();
  await answer(0, lease(950));
  expect(record.current.data).toEqual({ rent: 950 });
});

test.each([
  { id: 3, name: 'an empty list', reply: { list: null } },
  { id: 4, name: 'no list', reply: {} },
])('$name is there, and not loaded is something else', async ({ id, reply }) => {
  const record = await open(id, { isPart: true });
  await answer(0, null);
  expect(record.current.list).toBeUndefined();
  act(() => void record.current.reload());
  await waitFor(() => expect(questions).toHaveLength(2));
  await answer(1, { status: 200, data: reply });
  expect(record.current.list).toEqual([]);
});

test('a full phone keeps nothing, and an open page shows every change all the same', async () => {
  jest.spyOn(keyValue, 'set').mockRejectedValue(new Error('full'));
  const record = await open(4);
  await answer(0, lease(900));
  await act(() => service.show(4, { before: { rent: 900 }, after: { rent: 950 } }));
  await waitFor(() => expect(questions).toHaveLength(2));
  await answer(1, lease(950));
  expect(record.current.data).toEqual({ rent: 950 });
  jest.restoreAllMocks();
});

test('a lost answer is asked for again, also one that another page had asked for', async () => {
  const record = await open(5);
  const isAsked = (times: number) => waitFor(() => expect(questions).toHaveLength(times));
  await answer(0, null);
  await isAsked(2);
  expect(record.current).toMatchObject({ isLoading: false, error: expect.any(String) });
  await answer(1, lease(900));
  expect(record.current).toMatchObject({ data: { rent: 900 }, error: null });

  act(() => void service.refresh(5));
  await isAsked(3);
  await answer(2, null);
  await isAsked(4);
  await answer(3, lease(950));
  expect(record.current.data).toEqual({ rent: 950 });
});

test('whoever is asked to look for what he has sent sees what the server holds', async () => {
  const record = await open(3);
  await answer(0, lease(900));
  const loader = { start() {}, stop() {}, setStatus: jest.fn() } as never;
  const lost = new RequestError('', undefined, 'ERR_NETWORK', true);
  await act(() => runSubmission(loader, () => Promise.reject(lost)));
  await waitFor(() => expect(questions).toHaveLength(2));
  await answer(1, lease(950));
  expect(record.current.data).toEqual({ rent: 950 });
});

test.each([
  { name: 'a record that may no longer be seen', status: 403, closes: true },
  { name: 'a deleted record', status: 404, closes: true },
  { name: 'a server in trouble', status: 500, closes: false },
  { name: 'no connection', status: 0, closes: false },
  { name: 'a part of the page', status: 403, options: { isPart: true }, closes: false },
  { name: 'a tab that is refused', status: 403, options: { hasOwnRights: true }, closes: false },
  { name: 'a tab whose record is gone', status: 404, options: { hasOwnRights: true }, closes: true },
])('$name', async ({ status, options, closes }) => {
  const record = await open(2, options);
  await answer(0, status ? { status, data: { errorMessage: 'No.' } } : null);
  expect(record.current).toMatchObject({ data: undefined, isLoading: false, error: expect.any(String) });
  expect(mockClosed).toEqual(closes ? ['own'] : []);
});
