import { joinEdits } from '#/core/edit';
import type { GeneralUpdate, TicketChange } from './generalUpdate';
import { changesNothing, generalUpdate, updatedFields } from './generalUpdate';
import type { Issue } from './Issue';

const ticket: Issue = {
  id: 7,
  categoryId: 26,
  category: 'Plumbing',
  categoryOptions: [
    { id: 26, name: 'Plumbing' },
    { id: 9, name: 'Electrical' },
  ],
  status: 'Open',
  subStatus: 'NotStarted',
  priority: 'Normal',
  issueTags: ['a'],
  dueDate: '2024-05-10T14:30:00',
  scheduledDate: '2024-05-08T09:15:20',
};
const at = (day: number, hour: number, minute: number, second = 0) => ({
  year: 2024,
  month: 5,
  day,
  hour,
  minute,
  second,
});

/** Two changes, one after the other, that wait for the connection. */
const joined = (...[first, second]: TicketChange[]): TicketChange =>
  joinEdits({ before: {}, after: first }, { before: {}, after: second }).after;

describe('the general update of a ticket', () => {
  test('carries every field', () => {
    expect(generalUpdate(ticket, { priority: 'Urgent' }, 'OPEN')).toEqual({
      id: 7,
      categoryId: 26,
      status: 'Open',
      subStatus: 'NotStarted',
      priority: 'Urgent',
      issueTags: ['a'],
      dueDate: '2024-05-10',
      dueDateTimeInMinutes: 870,
      scheduledDate: at(8, 9, 15, 20),
      ticketType: 'OPEN',
    });
  });

  test.each<[string, Partial<Issue>, TicketChange, Partial<GeneralUpdate>]>([
    [
      'a new due time',
      {},
      { dueDateTimeInMinutes: 600 },
      { dueDate: '2024-05-10', dueDateTimeInMinutes: 600 },
    ],
    ['due at midnight', {}, { dueDateTimeInMinutes: 0 }, { dueDateTimeInMinutes: 0 }],
    [
      'no due date any more',
      {},
      { dueDate: null, dueDateTimeInMinutes: null },
      { dueDate: null, dueDateTimeInMinutes: null },
    ],
    ['a new scheduled day', {}, { scheduledDate: '2024-05-20' }, { scheduledDate: at(20, 9, 15) }],
    ['scheduled at midnight', {}, { scheduledTimeInMinutes: 0 }, { scheduledDate: at(8, 0, 0) }],
    [
      'no schedule any more',
      {},
      { scheduledDate: null, scheduledTimeInMinutes: null },
      { scheduledDate: null },
    ],
    [
      'a first scheduled day',
      { scheduledDate: null },
      { scheduledDate: '2024-05-20' },
      { scheduledDate: at(20, 0, 0) },
    ],
  ])('%s', (_, held, change, expected) => {
    expect(generalUpdate({ ...ticket, ...held }, change)).toMatchObject(expected);
  });

  test('has no due date where there never was one', () => {
    const body = generalUpdate({ ...ticket, dueDate: null }, { priority: 'Urgent' });
    expect(body).not.toHaveProperty('dueDate');
    expect(body.dueDateTimeInMinutes).toBe(0);
  });

  test('holds what a change that still waited would have saved', () => {
    const waiting: TicketChange = {
      status: 'Resolved',
      subStatus: 'Complete',
      forceResolve: true,
      messageType: 'Announcement',
      dueDate: null,
      dueDateTimeInMinutes: null,
    };
    const body = generalUpdate(ticket, joined(waiting, { categoryId: 9 }));
    expect(body).toMatchObject({ ...waiting, categoryId: 9 });
    expect(updatedFields(ticket, body)).toEqual({
      status: 'Resolved',
      subStatus: 'Complete',
      priority: 'Normal',
      issueTags: ['a'],
      messageType: 'Announcement',
      categoryId: 9,
      category: 'Electrical',
      dueDate: null,
      scheduledDate: '2024-05-08T09:15:20',
    });
  });

  test('sets midnight with a day that follows a cleared one, also while that still waits', () => {
    const cleared = {
      dueDate: null,
      dueDateTimeInMinutes: null,
      scheduledDate: null,
      scheduledTimeInMinutes: null,
    };
    const days = { dueDate: '2024-05-12', scheduledDate: '2024-05-12' };
    expect(generalUpdate(ticket, joined(cleared, days))).toMatchObject({
      dueDate: '2024-05-12',
      dueDateTimeInMinutes: 0,
      scheduledDate: at(12, 0, 0),
    });
  });

  test.each<[TicketChange, boolean]>([
    [{ priority: 'Normal' }, true],
    [{ dueDate: '2024-05-10' }, true],
    [{ dueDateTimeInMinutes: 870 }, true],
    [{ messageType: 'General' }, true],
    [{ status: 'Open', subStatus: 'NotStarted' }, true],
    [{ status: 'Open', subStatus: 'NotStarted', forceResolve: true }, false],
    [{ dueDateTimeInMinutes: 0 }, false],
    [{ scheduledDate: null, scheduledTimeInMinutes: null }, false],
  ])('%j changes nothing: %s', (change, expected) => {
    expect(changesNothing({ ...ticket, messageType: 'General' }, change)).toBe(expected);
  });
});
