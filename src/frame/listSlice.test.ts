import { createSlice } from '@reduxjs/toolkit';
import { createListActions, createListSelectors, list } from './listSlice';
import { reloadFlag } from './reload';

const actions = createListActions('openTickets');
const { incrementOfflineCount: up, decrementOfflineCount: down, setList, updateListItemById } = actions;
const run = (...steps: any[]) => steps.reduce(list('openTickets'), undefined);
const rows = [
  { id: 1, title: 'Leak' },
  { id: 2, title: 'Noise' },
];

test.each([
  ['a count never falls below zero', [up(), up(), up(), down(), down(), down(), down()], { offlineCount: 0 }],
  [
    'an update changes the row with its id',
    [setList(rows), updateListItemById({ id: 2, status: 'Closed' } as never)],
    { list: [rows[0], { id: 2, title: 'Noise', status: 'Closed' }] },
  ],
  ['an unknown row is not added', [setList(rows), updateListItemById({ id: 3 })], { list: rows }],
  ['no item empties the list', [setList(rows), updateListItemById(undefined)], { list: [] }],
  [
    'rows and both flags change at once',
    [actions.setListWithLoading(rows, false, true)],
    { list: rows, isLoading: false, isEndLoading: true },
  ],
  ['another list is not touched', [createListActions('tenantTickets').setList(rows)], { list: [] }],
])('%s', (_, steps, expected) => {
  expect(run(...steps)).toMatchObject(expected);
});

test('a selector of a list that is not there gives nothing', () => {
  expect(createListSelectors('nowhere').getList({ panel: {} } as never)).toBeUndefined();
});

test('each raise of a reload flag counts, also when it was lowered in the same go', () => {
  const reload = reloadFlag('shouldReload');
  const slice = createSlice({
    name: 'leads',
    initialState: { ...reload.initial, offlineCount: 0 },
    reducers: { SET_SHOULD_RELOAD: reload.set },
  });
  const signals = [true, false, true].map(slice.actions.SET_SHOULD_RELOAD);
  expect(signals.reduce(slice.reducer, undefined)).toEqual({
    shouldReload: true,
    shouldReloadCount: 2,
    offlineCount: 0,
  });
});
