import { openEveryPage } from '../../test/everyPage';

/** Some servers write an empty list as null. The rows of lists stay: they lead to the other pages. */
const withoutLists = (key: string, value: unknown) =>
  Array.isArray(value) && key && key !== 'list' ? null : value;

test.each(['tenant', 'manager'])(
  'every page of a %s opens without lists',
  async (user) => {
    expect(await openEveryPage(user, { change: withoutLists })).toEqual([]);
  },
  600_000,
);
