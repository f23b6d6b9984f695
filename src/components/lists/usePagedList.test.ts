import { act, renderHook } from '@testing-library/react-native';
import type { PagedListOptions } from '#/components/lists/usePagedList';
import { usePagedList } from '#/components/lists/usePagedList';
import { FilterProperty } from '#/core/filters/FilterProperty';

type Row = { id: number };
const page = (from: number, count = 3): Row[] =>
  Array.from({ length: count }, (_, index) => ({ id: from + index }));
const status = (value: string[]) => ({ ...FilterProperty.state('status', 'Status', 'LIST'), value });

/** A service whose answers the test gives, each by the question that it belongs to. */
function fakeService() {
  const questions: { kind: string; query: any; offset: number; answer: (value: any) => void }[] = [];
  const ask =
    (kind: string) =>
    (...args: any[]) =>
      new Promise((answer) => {
        const [offset, query] = kind === 'fetch' ? args : [0, args[0]];
        questions.push({ kind, query, offset, answer });
      });
  const service = {
    pageSize: 3,
    model: { baseUrl: 'Things', schema: { name: 'Thing', primaryKey: 'id', properties: {} } },
    hydrate: async () => ({ list: page(1, 1), filters: [], permissions: null }),
    sync: ask('sync'),
    fetchData: ask('fetch'),
  };
  return { service: service as unknown as PagedListOptions<Row>['service'], questions };
}

const answer = (question: { answer: (value: any) => void }, list?: Row[]) =>
  act(async () => question.answer(list && { list, filters: [status([])], permissions: {} }));

async function open(options: Partial<PagedListOptions<Row>> = {}) {
  const { service, questions } = fakeService();
  const view = renderHook(
    (props: Partial<PagedListOptions<Row>>) =>
      usePagedList<Row>({ service, isConnected: true, ...options, ...props }),
    { initialProps: {} },
  );
  await act(async () => {});
  const ids = () => view.result.current.rows.map(({ id }) => id);
  return { ...view, questions, ids, list: () => view.result.current };
}

test('cached rows show at once, pages follow without a gap, and a refresh drops what the server no longer has', async () => {
  const { questions, ids, list, rerender } = await open();
  expect(ids()).toEqual([1]);

  await answer(questions[0], page(1));
  await act(async () => void list().loadMore());
  expect(questions[1].offset).toBe(3);
  // A row was added on the server: the last one of the first page comes again.
  await answer(questions[1], page(3));
  expect(ids()).toEqual([1, 2, 3, 4, 5]);

  await act(async () => void list().loadMore());
  expect(questions[2].offset).toBe(6);
  await answer(questions[2], []);
  expect(list().hasMore).toBe(false);

  rerender({ shouldResync: 1 });
  await act(async () => {});
  const [first, ...others] = questions.slice(3);
  await answer(first, [{ id: 1 }, { id: 3 }, { id: 4 }]);
  for (const [index, question] of others.entries()) await answer(question, index ? [] : [{ id: 5 }]);
  expect(ids()).toEqual([1, 3, 4, 5]);
});

test('only the newest question is answered, whatever comes late', async () => {
  const { questions, ids, list, rerender } = await open();
  await act(async () => void list().submit('old', []));
  await act(async () => void list().submit('new', []));
  const asked = (search: string) => questions.find(({ query }) => query.search === search)!;
  await answer(asked('new'), page(20));
  await answer(asked('old'), page(10));
  await answer(questions[0], page(1));
  expect(ids()).toEqual([20, 21, 22]);

  // The connection comes and goes: the search stands in the bar, so its rows stand in the list.
  rerender({ isConnected: false });
  rerender({ isConnected: true });
  await act(async () => {});
  expect(questions.at(-1)!.query.search).toBe('new');
});

test('a search that fails brings back the rows and the query before it', async () => {
  const onFailed = jest.fn();
  const { questions, ids, list } = await open({ onFailed });
  await answer(questions[0], page(1));
  await act(async () => void list().submit('broken', [status(['Open'])]));
  expect(list().filters[0].value).toEqual(['Open']);
  await answer(questions.at(-1)!);
  expect(ids()).toEqual([1, 2, 3]);
  expect(list().chosen).toEqual({ search: '', filters: [] });
  expect(onFailed).toHaveBeenCalled();
});

test('presets hold until the user chooses or clears, and the fixed filters of the screen always', async () => {
  const fixed = { ...FilterProperty.state('building', 'Building', 'LIST'), value: ['Quai 21'] };
  const { questions, list, rerender } = await open({
    initialFilters: [status(['Open'])],
    additionalFilters: [fixed],
  });
  const sent = () => questions.at(-1)!.query.filters.map(({ key, value }: any) => [key, ...value]);
  expect(sent()).toEqual([
    ['building', 'Quai 21'],
    ['status', 'Open'],
  ]);
  await answer(questions[0], page(1));

  // The screen takes its preset back; it was given once.
  rerender({ initialFilters: [] });
  await act(async () => void list().refresh());
  expect(sent()).toContainEqual(['status', 'Open']);
  await act(async () => void list().submit('', []));
  expect(sent()).toEqual([['building', 'Quai 21']]);
  expect(questions.at(-1)!.kind).toBe('fetch');
});
