import { act, renderHook } from '@testing-library/react-native';
import { FilterProperty } from '#/core/filters/FilterProperty';
import type { ListQuery } from '#/frame/DataService';
import { AsyncStorageService } from '#/network/AsyncStorageService';
import { removePrefix } from './listQuery';
import type { PagedListOptions } from './usePagedList';
import { usePagedList } from './usePagedList';

type Row = { id: number };
type Options = Partial<PagedListOptions<Row>>;

/**
 * Rows with consecutive ids: `page(3)` gives 3, 4 and 5. The default count equals the service's
 * `pageSize`, so such a page counts as full and leaves `hasMore` true.
 */
const page = (from: number, count = 3): Row[] =>
  Array.from({ length: count }, (_, index) => ({ id: from + index }));
const filter = (key: string, ...value: string[]) => ({ ...FilterProperty.state(key, key, 'LIST'), value });

/** Opens a list on a service whose answers the test gives, each by the question that it belongs to. */
async function open(options: Options = {}, cached = page(1, 1)) {
  const questions: {
    kind: string;
    offset: number;
    query: ListQuery;
    withFilters?: boolean;
    answer: (reply: any) => void;
  }[] = [];
  // The question is recorded at once, while its promise stays open until the test calls `answer`.
  // So the indexes follow the order of asking, not of answering.
  const ask = (kind: string, offset: number, query: ListQuery, withFilters?: boolean) =>
    new Promise((answer) => questions.push({ kind, offset, query, withFilters, answer }));
  let change: (id: string, changes: object) => void;
  const service = {
    pageSize: 3,
    model: { baseUrl: 'Things', schema: { name: 'Thing', primaryKey: 'id', properties: {} } },
    // The hook subscribes again after each render, so this keeps the newest listener, the one that
    // sees the present state.
    onItemUpdated(listener: typeof change) {
      change = listener;
      return () => {};
    },
    hydrate: async () => ({ list: cached, filters: null, permissions: null }),
    sync: (query: ListQuery, withFilters: boolean) => ask('sync', 0, query, withFilters),
    fetchData: (offset: number, query: ListQuery) => ask('fetch', offset, query),
  } as unknown as PagedListOptions<Row>['service'];

  const { result, rerender } = renderHook(
    (changed: Options) => usePagedList<Row>({ service, isConnected: true, ...options, ...changed }),
    { initialProps: {} },
  );
  // Opening first waits for the stored order and the cached rows. This empty step lets both
  // settle, so the first question is already there when a test begins.
  await act(async () => {});
  return {
    // Changes aren't added up: each call starts from the opening options, so an option given to
    // one rerender lapses at the next.
    rerender: (changed: Options) => act(async () => rerender(changed)),
    // Read again for each use, because the functions that the hook returns close over the state of
    // their own render.
    list: () => result.current,
    ids: () => result.current.rows.map(({ id }) => id),
    questions,
    // The hook looks changes up by the key as a string, so a number would match no row.
    changeRow: (id: number, changes: object) => act(async () => change(String(id), changes)),
    /** No rows: the request failed. */
    answer: (question = questions.at(-1)!, list?: Row[]) =>
      act(async () =>
        question.answer(list && { list, filters: Promise.resolve([filter('status')]), permissions: {} }),
      ),
    submit: (search: string, ...filters: FilterProperty[]) =>
      act(async () => result.current.submit(search, filters)),
    // A chosen query may send a plain `sync` along for the cache. That one is asked first, so the
    // last question is the one with the user's filters.
    sent: () => questions.at(-1)!.query.filters!.map(({ key, value }) => [key, ...value]),
  };
}

test('cached rows show at once, pages follow without a gap, and a reload drops what the server no longer has', async () => {
  const { questions, answer, ids, list, rerender } = await open();
  expect(ids()).toEqual([1]);

  await answer(questions[0], page(1));
  // `void` keeps the promise from `act`, which would otherwise wait for an answer that is given
  // only on the next line.
  await act(async () => void list().loadMore());
  expect(questions[1].offset).toBe(3);
  // A row was added on the server: the last one of the first page comes again.
  await answer(questions[1], page(3));
  expect(ids()).toEqual([1, 2, 3, 4, 5]);

  await act(async () => void list().loadMore());
  expect(questions[2].offset).toBe(6);
  // An empty page is still an answer; only a missing list counts as a failure. Zero rows are fewer
  // than the page size of 3, so the list ends here.
  await answer(questions[2], []);
  expect(list().hasMore).toBe(false);

  // Three pages are held by now, the empty one included, so the reload asks for offsets 0, 3 and 6
  // together and shows nothing new until all three are answered.
  await rerender({ shouldResync: 1 });
  await answer(questions[3], [{ id: 1 }, { id: 3 }, { id: 4 }]);
  await answer(questions[4], [{ id: 5 }]);
  await answer(questions[5], []);
  expect(ids()).toEqual([1, 3, 4, 5]);
});

test('a row changed on the device shows at once, and many signals make one more load', async () => {
  const { questions, answer, list, changeRow, rerender } = await open();
  await changeRow(1, { status: 'Resolved' });
  await rerender({ shouldResync: 1 });
  await rerender({ shouldResync: 2 });
  // Asked before the change.
  await answer(questions[0], page(1));
  expect(list().rows).toEqual([{ id: 1, status: 'Resolved' }, { id: 2 }, { id: 3 }]);
  // Both signals came while the first load was busy, so they only set one flag, and the single
  // reload started when that load ended.
  expect(questions).toHaveLength(2);

  await answer(questions[1], page(1));
  // The second question was asked after the change, so its answer is taken as it is and the local
  // status no longer covers it.
  expect(list().rows[0]).toEqual({ id: 1 });
  expect(questions).toHaveLength(2);
});

test('the filters on offer come with the first load, and when the connection returns', async () => {
  const { questions, answer, rerender } = await open();
  await answer(questions[0], page(1));
  await rerender({ shouldResync: 1 });
  await answer(questions[1], page(1));
  await rerender({ isConnected: false });
  await rerender({ isConnected: true });
  // Going offline asks nothing but forgets that the filters were loaded, hence three questions and
  // `true` again for the last.
  expect(questions.map(({ withFilters }) => withFilters)).toEqual([true, false, true]);
});

test('only the newest question is answered, whatever comes late', async () => {
  const { questions, answer, submit, ids, rerender } = await open();
  await submit('old');
  await submit('new');
  // Found by its text, since the plain `sync` requests sent alongside shift the indexes.
  const asked = (search: string) => questions.find(({ query }) => query.search === search);
  await answer(asked('new'), page(20));
  await answer(asked('old'), page(10));
  await answer(questions[0], page(1));
  expect(ids()).toEqual([20, 21, 22]);

  // The connection comes and goes: the search stands in the bar, so its rows stand in the list.
  await rerender({ isConnected: false });
  await rerender({ isConnected: true });
  expect(questions.at(-1)!.query.search).toBe('new');
});

test('what has no answer says so: the former rows and their query stand again, or another try is offered', async () => {
  const onFailed = jest.fn();
  const { questions, answer, submit, ids, list } = await open({ onFailed }, []);
  await answer(questions[0]);
  // With no cached rows there is nothing to return to, so this failure offers `retry` and leaves
  // `onFailed` uncalled. That is why the count further down is 1, not 2.
  expect(list()).toMatchObject({ isLoading: false, retry: expect.any(Function) });
  await act(async () => void list().retry!());
  await answer(questions[1], page(1));
  expect(list().retry).toBeUndefined();

  await submit('broken', filter('status', 'Open'));
  expect(list().filters[0].value).toEqual(['Open']);
  await answer(questions.at(-1));
  expect(ids()).toEqual([1, 2, 3]);
  expect(list().chosen).toMatchObject({ search: '', filters: [] });
  expect(list().filters[0].value).toEqual([]);
  expect(onFailed).toHaveBeenCalledTimes(1);

  await act(async () => void list().loadMore());
  await answer(questions.at(-1));
  await act(async () => void list().retry!());
  // One page is still held, so trying again repeats the request for the next page, at offset 3,
  // instead of starting over.
  expect(questions.at(-1)!.offset).toBe(3);
});

test('a preset counts until the user changes or clears it, the fixed filters of the screen always', async () => {
  const { questions, answer, submit, list, rerender, sent } = await open({
    initialFilters: [filter('status', 'Open')],
    additionalFilters: [filter('building', 'Quai 21')],
  });
  const fixed = ['building', 'Quai 21'];
  expect(sent()).toEqual([fixed, ['status', 'Open']]);
  await answer(questions.at(-1), page(1));

  // The screen takes its preset back; it was given once.
  await rerender({ initialFilters: [] });
  await act(async () => list().refresh());
  expect(sent()).toEqual([fixed, ['status', 'Open']]);

  await submit('', filter('status', 'Closed'), filter('building', 'Elsewhere'), filter('city', 'Québec'));
  // The user's own "building" is dropped in favour of the fixed one, while "city" passes.
  expect(sent()).toEqual([fixed, ['status', 'Closed'], ['city', 'Québec']]);
  await rerender({ initialFilters: [filter('status', 'New')] });
  // A new preset replaces the filter of the same key and keeps the others, as
  // `resetInitialFilters` isn't set.
  expect(sent()).toEqual([fixed, ['status', 'New'], ['city', 'Québec']]);
  await submit('');
  expect(sent()).toEqual([fixed]);

  // Its answers replace the cached rows.
  for (const { query } of questions.filter(({ kind }) => kind === 'sync'))
    expect(query.filters!.map(({ key }) => key)).toEqual(['building']);
});

test('clearing the search together with the filter of the screen asks once', async () => {
  const { questions, answer, submit, list, rerender } = await open({
    customFilters: [{ key: 'date', value: 'LAST_30_DAYS' } as any],
  });
  await answer(questions[0], page(1));
  await submit('leak');
  await answer(questions.at(-1), page(1));
  const asked = questions.length;
  // The callback does nothing here; the rerender below plays the screen that empties its filter.
  // Until then the cleared search is only noted, not asked.
  await act(async () => list().clear(() => {}));
  await rerender({ customFilters: [] });
  expect(questions).toHaveLength(asked + 1);
  expect(questions.at(-1)!.query).toMatchObject({ search: '', extraFilters: [] });
});

test('the kept order goes with the first request and the pages after it', async () => {
  // Must be stored before the list opens, because the order is read once at the start, ahead of
  // the first question. Without it "name" would apply.
  await AsyncStorageService.setItem('things-order', 'rent');
  const { questions, answer, list } = await open({
    sortFieldKey: 'things-order',
    defaultSortedField: 'name',
    sortableFields: [
      { name: 'Name', value: 'name', fieldName: 'name' },
      { name: 'Rent', value: 'rent', fieldName: 'rentPrice', sortOrder: 'descend' },
    ],
  });
  await answer(questions[0], page(1));
  await act(async () => void list().loadMore());
  expect(questions.map(({ query }) => query.extraParams)).toEqual(
    Array(2).fill({ sortField: 'rentPrice', sortOrder: 'descend' }),
  );
});

test.each([
  ['Unit 101', '101'],
  ['unit101', '101'],
  ['Unity', 'unity'],
  ['Apt 3', 'apt 3'],
])('in a list of units "%s" searches "%s"', (typed, sent) => {
  // The text comes back in lower case even when no prefix fits, as with "apt 3". "Unity" stays
  // whole because a letter follows "unit", and the undefined prefix is skipped.
  expect(removePrefix(typed, [undefined, 'Unit'])).toBe(sent);
});
