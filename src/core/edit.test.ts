import { editOf, hasArrived, joinEdits, layOver, layOverNewest, takeBack, undoneBy } from './edit';

const task = (id: number, rate = 10) => ({ id, rate });

test.each([
  ['an added and a removed entry', ['a', 'b'], ['a', 'c'], ['a', 'b', 'd'], ['a', 'd', 'c']],
  ['the same entry, added by both', ['a'], ['a', 'b'], ['a', 'b'], ['a', 'b']],
  ['another order', ['a', 'b'], ['b', 'a'], ['a', 'b'], ['b', 'a']],
  ['a first entry', null, ['a'], null, ['a']],
  [
    'an entry with another content',
    [task(1), task(2)],
    [task(1, 15), task(2)],
    [task(1), task(2, 20), task(3)],
    [task(1, 15), task(2, 20), task(3)],
  ],
  [
    'an entry that both have changed',
    [{ ...task(1), name: 'a', days: [1] }],
    [{ ...task(1), name: 'b', days: [1, 2] }],
    [{ ...task(1, 15), name: 'a', days: [3] }],
    [{ ...task(1, 15), name: 'b', days: [3, 2] }],
  ],
  [
    'entries that begin with the id of something else',
    [{ unitId: 5, id: 1 }],
    [
      { unitId: 5, id: 1 },
      { unitId: 5, id: 2 },
    ],
    [{ unitId: 5, id: 3 }],
    [
      { unitId: 5, id: 3 },
      { unitId: 5, id: 2 },
    ],
  ],
  // There is no telling them apart: the list is as it was chosen.
  ['ids that repeat', [{ unitId: 5 }], [{ unitId: 5 }, { unitId: 5 }], [], [{ unitId: 5 }, { unitId: 5 }]],
])('a list with %s keeps what others have done to it', (_, shown, chosen, newest, expected) => {
  const edit = editOf({ list: shown }, { list: chosen });
  expect(layOver({ list: newest, name: 'Theirs' }, edit)).toEqual({ list: expected, name: 'Theirs' });
});

test.each([
  ['that nobody has changed', 'a<br>b', 'a<br>c', 'a<br>b', 'a<br>c'],
  ['with a line of theirs', 'a', 'a<br>b', 'a<br>theirs', 'a<br>theirs<br>b'],
  ['with paragraphs', '<p>a</p>', '<p>a</p><p>b</p>', '<p>a</p><p>theirs</p>', '<p>a</p><p>theirs</p><br>b'],
  ['that both have written', null, 'a<br>b', 'a', 'a<br>b'],
  ['that others have emptied', 'a', 'a<br>b', null, 'b'],
  ['that the server writes its own way', 'Été<br>a', 'Été<br>b', '&Eacute;t&eacute;\r\n<br />a', 'Été<br>b'],
])('a note %s loses no line', (_, before, own, newest, expected) => {
  const edit = editOf({ comments: before }, { comments: own });
  expect(layOverNewest({ comments: newest }, edit)).toEqual({ comments: expected });
});

const noon = '2027-01-02T12:00:00';
test.each([
  ['as it was sent', { start: noon }, { start: noon }, true],
  ['in the time of the server', { start: noon }, { start: new Date(noon).toISOString() }, true],
  ['as the server writes notes', { notes: 'Été<br>a' }, { notes: '&Eacute;t&eacute;<br />a' }, true],
  ['as the day alone', { birth: `${noon}.000Z` }, { birth: '2027-01-02T00:00:00' }, true],
  ['beside what the record does not tell', { start: noon, day: 2 }, { start: noon }, true],
  ['beside what is to be read anew', { start: noon, free: null }, { start: noon, free: [9] }, true],
  ['among those of others', { tags: ['a'] }, { tags: ['theirs', 'a'] }, true],
  ['in part', { start: noon, name: 'b' }, { start: noon, name: 'a' }, false],
  ['not at all: the record tells nothing of it', { day: 2 }, { start: noon }, false],
])('a change has arrived %s', (_, after, newest, expected) => {
  expect(hasArrived(editOf({}, after), newest)).toBe(expected);
});

test('a visit that is over since is cancelled all the same, unless somebody has entered its result', () => {
  const visit = { showingResult: 'Unknown', showingStatus: 'Upcoming' };
  const cancelled = editOf(visit, { showingResult: 'CancelledByAgent', showingStatus: 'Cancelled' });
  expect(undoneBy(cancelled, { ...visit, showingStatus: 'Past' })).toEqual({});
  const result = { showingResult: 'DidNotShowUp' };
  expect(undoneBy(cancelled, { ...result, showingStatus: 'Past' })).toEqual(result);
});

test.each([
  ['phone number', '+15145550101', '(514) 555-0101', '(514) 555-0102'],
  ['address of mail', 'Ann@Elm.ca', 'ann@elm.ca', 'ann@oak.ca'],
  ['postal code', 'h2x 1y4', 'H2X1Y4', 'H2X1Y5'],
  ['amount', '12.50', 12.5, 125],
  ['amount of nothing', '0.00', 0, 5],
])('only another %s is the change of others, not its form', (_, sent, kept, theirs) => {
  const edit = editOf({ value: sent }, { value: 'next' });
  expect(undoneBy(edit, { value: kept })).toEqual({});
  expect(undoneBy(edit, { value: theirs })).toEqual({ value: theirs });
});

test('an edit that is taken back leaves what others have done since', () => {
  const edit = editOf(
    { status: 'Open', tags: ['a'], due: null },
    { status: 'Closed', tags: ['a', 'b'], due: 1 },
  );
  expect(takeBack({ status: 'Closed', tags: ['a', 'b', 'theirs'], due: 2 }, edit)).toEqual({
    status: 'Open',
    tags: ['a', 'theirs'],
    due: 2,
  });
});

test('two edits are one: the second counts, and keeps the rest of the first', () => {
  const first = editOf({ status: 'Open', tags: ['a'], notes: '' }, { status: 'Closed', tags: ['a', 'b'] });
  const second = editOf({ status: 'Closed', tags: ['a', 'b'] }, { status: 'Open', tags: ['b'] });
  const newest = { status: 'Closed', tags: ['a', 'theirs'], notes: 'Theirs' };
  expect(layOver(newest, joinEdits(first, second))).toEqual({
    status: 'Open',
    tags: ['theirs', 'b'],
    notes: 'Theirs',
  });
});

test('what only makes sense together is changed together', () => {
  const shown = { status: 'Open', subStatus: 'New', notes: 'Old' };
  const groups = [['status', 'subStatus']];
  expect(editOf(shown, { subStatus: 'Toured', notes: 'Old' }, groups).after).toEqual({
    status: 'Open',
    subStatus: 'Toured',
  });
  expect(editOf(shown, { notes: 'New' }, groups).after).toEqual({ notes: 'New' });
});
