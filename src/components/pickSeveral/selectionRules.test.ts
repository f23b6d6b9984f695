import { filterSections, selectAll, toggleCheckBox, toggleSelectedId, unselectAll } from './selectionRules';

test('sections without a row that stays disappear', () => {
  const sections = [
    { title: 'a', data: [1, 2] },
    { title: 'b', data: [3] },
  ];
  expect(filterSections(sections, (row) => row > 2)).toEqual([{ title: 'b', data: [3] }]);
});

// In sight are 1, 2 and 3.
test.each([
  ['all', [], [], [1, 2, 3]],
  ['all, which drops ticks out of sight', [2, 9], [], [1, 2, 3]],
  ['all, with a locked tick out of sight', [9], [9], [9, 1, 2, 3]],
  ['all, with a locked row that is not ticked', [], [2], [1, 3]],
])('select %s', (_, selected, locked, result) => {
  expect(selectAll<number>(selected, [1, 2, 3], locked)).toEqual(result);
});

test('unselecting all keeps what is locked', () => {
  expect(unselectAll([1, 2, 3], [2, 9])).toEqual([2]);
});

test('a ticked id comes last', () => {
  expect(toggleSelectedId([1, 2], 3)).toEqual([1, 2, 3]);
  expect(toggleSelectedId([1, 2, 3], 1)).toEqual([2, 3]);
});

const values = ['printAllInformation', 'printInternalMessages', 'hideConversation', 'showTenantOnly'];
test.each([
  ['everything of a print', [], 'printAllInformation', true, values.slice(0, 2)],
  ['everything', ['hideConversation'], 'printAllInformation', false, values],
  ['nothing', ['printAllInformation', 'hideConversation'], 'printAllInformation', true, []],
  ['one less, and no longer everything', values, 'hideConversation', true, [values[1], values[3]]],
  ['one more', ['hideConversation'], 'showTenantOnly', true, values.slice(2)],
])('a check box that leaves %s ticked', (_, selected, value, isForTicketPrint, result) => {
  expect(toggleCheckBox(selected, value, { selectAll: values[0], values, isForTicketPrint })).toEqual(result);
});
