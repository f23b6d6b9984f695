import {
  backgroundFetchingActions as actions,
  backgroundFetchingReducer as reducer,
  backgroundFetchingSelectors as selectors,
} from './backgroundFetching';

const { setTotal, reportProgress, cancel } = actions;
const employees = (total: number) => setTotal(total, 'EmployeeRecipients');
const tenants = (total: number) => setTotal(total, 'TenantRecipients');

test.each([
  ['nothing known yet', [], null, false],
  ['too few sets to show', [tenants(4), reportProgress(1, null, true)], 25, false],
  ['half done', [employees(6), tenants(4), reportProgress(5, null, true)], 50, true],
  ['cancelled, with a late report', [tenants(10), cancel(), reportProgress(1, null, true)], 100, false],
  ['nobody signed in', [tenants(10), reportProgress(3, null, true), reportProgress(1, null, false)], 0, true],
])('progress with %s', (_, steps: any[], progress, isFetching) => {
  const state = { backgroundFetching: steps.reduce(reducer, undefined) ?? reducer(undefined, { type: '' }) };
  expect(selectors.progress(state)).toBe(progress);
  expect(selectors.isFetching(state)).toBe(isFetching);
  expect(selectors.isCompleted(state)).toBe(progress === 100);
});
