import { strings } from '../texts/strings';
import { SelectValue } from './SelectValue';
import { SpaceModel } from './SpaceModel';
import { UserModel } from './UserModel';

afterEach(() => strings.setLanguage('en'));

test('options are labelled in the active language, or by their value', () => {
  const { ticketPriority, ticketSubState, ticketPrintOptions } = SelectValue.DATA_TYPE;
  strings.setLanguage('fr');
  expect(SelectValue.fromJsonArray(['Urgent', 'New'], ticketPriority)).toEqual([
    { name: strings.selectValues.ticketPriorities.Urgent, value: 'Urgent' },
    { name: 'New', value: 'New' },
  ]);
  const states = [{ key: 'Open', value: ['Acknowledged', 'WorkInProgress'] }];
  expect(
    SelectValue.fromJsonArrayByKey(states, 'Open', ticketSubState, 'STRING', ['WorkInProgress']),
  ).toMatchObject([{ value: 'Acknowledged' }]);
  expect(SelectValue.fromJsonArrayByKey(states, 'Closed', ticketSubState)).toEqual([]);
  expect(SelectValue.fromJsonArrayGroupByName([{ id: 4, name: 'Noise' }], null, 'STRING_ID', true)).toEqual([
    { name: 'Noise', value: 4, isImageUploadRequired: false },
  ]);
  expect(
    SelectValue.fromJsonBoolObject({ a: true, tenantIds: false }, ticketPrintOptions, ['tenantIds']),
  ).toEqual([{ name: 'a', value: 'a', defaultValue: true }]);
});

test.each([
  ['Apartment', 3, 302, null, 'Elm Court', 'Elm Court, Floor 3, Unit 302'],
  ['Apartment', null, 302, null, null, 'Unit 302'],
  ['CommonArea', null, null, 'Pool', 'Elm Court', 'Elm Court, Pool'],
  ['CommonArea', null, null, null, 'Elm Court', 'Elm Court'],
  ['Building', 3, 302, 'Pool', null, ''],
])('the place of a ticket: %s %s %s %s %s', (type, floor, unit, area, building, text) => {
  expect(SpaceModel.textForShortLocation(type, floor, unit, area, building)).toBe(text);
});

test('spaces by building, in the order they appear', () => {
  const spaces = SpaceModel.fromJsonArray([
    { spaceId: 1, buildingName: 'B' },
    { spaceId: 0, leaseClauseChainId: 9, buildingName: 'A' },
    { spaceId: 3, buildingName: 'B' },
    { spaceId: 4 },
  ]);
  const groups = [...SpaceModel.groupSpacesByBuilding(spaces)].map(([name, list]) => [
    name,
    list.map(({ id }) => id),
  ]);
  expect(groups).toEqual([
    ['B', [1, 3]],
    ['A', [9]],
  ]);
});

test('initials', () => {
  expect(['ann marie lee', 'élise', 'ann  lee', ''].map(UserModel.shortName)).toEqual([
    'AM',
    'É',
    'A',
    undefined,
  ]);
});
