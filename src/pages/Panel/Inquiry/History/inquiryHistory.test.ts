import { strings } from '#/core/texts/strings';
import { inquiryHistory } from './inquiryHistory';

beforeAll(() => strings.setLanguage('en'));

const change = (PropertyName: string, OldValue: string | null, NewValue: string | null) => ({
  Properties: [{ PropertyName, OldValue, NewValue }],
});

test.each<[string, object, string[]]>([
  ['ShowingUpdated', change('ShowingResult', null, 'Completed'), ['Showing result: Unknown -> Completed']],
  ['ShowingUpdated', change('ShowingUrl', 'https://a.test', null), ['Showing URL: https://a.test']],
  ['ShowingUpdated', change('ShowingType', 'Virtual', 'Building'), ['Showing type: Virtual -> Building']],
  ['ShowingUpdated', change('ShowingDate', '2026-03-04', '2026-03-05'), []],
  [
    'InquiryStatusChanged',
    { NewStatus: 'Closed', OldStatus: 'Open', NewUnitId: 7, OldUnitName: '101', OldSubStatus: null },
    ['Old status: Open', 'Old unit name: 101', 'New status: Closed'],
  ],
  ['NewShowingCreated', { ShowingDate: '2026-03-04', ShowingEndTime: null }, ['Showing end time: ']],
  ['LeadContactCreated', { FirstName: 'Ann' }, []],
])('%s %j', (eventType, comment, rows) => {
  const [event] = inquiryHistory([
    { eventType, eventTime: '2026-03-04T10:00:00', comment: JSON.stringify(comment) },
  ]);
  expect(event.content.map(({ key, value }) => `${key}: ${value}`)).toEqual(rows);
});
