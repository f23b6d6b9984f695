import { strings } from '#/core/texts/strings';
import { leadHistory } from './leadHistory';

beforeAll(() => strings.setLanguage('en'));

/** "label: value" of each row that one event shows. */
const rowsOf = (eventType: string, comment: unknown) => {
  const text = typeof comment === 'string' ? comment : JSON.stringify(comment);
  const [event] = leadHistory([{ eventType, eventTime: '2026-03-04T10:00:00', comment: text }]);
  return event.content.map(({ key, value }) => `${key}: ${value}`);
};
const change = (PropertyName: string, OldValue: unknown, NewValue: unknown) => ({
  Properties: [{ PropertyName, OldValue, NewValue }],
});

test.each<[string, unknown, string[]]>([
  ['LeadContactCreated', { LeadContactId: 5, FirstName: 'Ann', LastName: '' }, ['First name: Ann']],
  ['LeadContactCreated', 'not JSON', []],
  ['NewInquiryCreated', { Attachments: '[]', MessageType: 2 }, []],
  [
    'NewInquiryCreated',
    { Attachments: JSON.stringify([{ name: 'a.pdf' }, { OriginalFileName: 'b.png' }]) },
    ['Attachments: a.pdf, b.png'],
  ],
  ['LeadContactInfoUpdated', change('DesiredCity', '', 'Laval'), ['Desired city: Laval']],
  ['LeadContactInfoUpdated', change('DesiredCity', 'Laval', 'Gatineau'), ['Desired city: Laval -> Gatineau']],
  [
    'LeadContactInfoUpdated',
    change('ContactPhoneNumbers', '{"ContactPhoneNumberId":1,"PhoneNumber":"1"}', '{"PhoneNumber":"2"}'),
    ['Old phone number: 1', 'New phone number: 2'],
  ],
  ['ShowingUpdated', change('ShowingResult', null, 'Completed'), ['Showing result: Not set -> Completed']],
  ['ShowingUpdated', {}, []],
  ['NewShowingCreated', { ShowingStartTime: null }, ['Showing start time: ']],
  [
    'NewShowingCreated',
    { ShowingStartTime: { Year: 2026, Month: 1, Day: 9, Hour: 14, Minute: 30, Second: 0 } },
    ['Showing start time: January 9, 2026 2:30 PM'],
  ],
  ['MergeLeadContact', {}, ['Primary lead contact name: Unknown', 'Remove lead contacts: Unknown']],
  ['RentalApplicationAdded', { Id: 5 }, []],
])('%s %j', (eventType, comment, rows) => expect(rowsOf(eventType, comment)).toEqual(rows));
