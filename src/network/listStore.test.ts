import type { ListSchema } from './ListModel';
import { listStore } from './listStore';

const schema: ListSchema = {
  name: 'Bill',
  primaryKey: 'id',
  properties: { id: 'int', name: 'string?', tags: 'StringValue[]' },
};
const bills = { name: 'Bill /Vendors/1/Bills', schema };
const rows = (...ids: number[]) => ids.map((id) => ({ id, name: `Bill ${id}`, tags: [] }));
const idsOf = async (list = bills, offset = 0, count = 100) =>
  (await listStore.read(list, { offset, count })).map(({ id }) => id);

afterEach(listStore.clearAll);

test('a fresh first page replaces all rows, further pages follow it in order', async () => {
  listStore.upsert(bills, rows(9, 8));
  listStore.replace(bills, rows(3, 1, 9));
  listStore.upsert(bills, rows(7, 1, 5));
  expect(await idsOf()).toEqual([3, 1, 9, 7, 5]);
  expect(await idsOf(bills, 3, 1)).toEqual([7]);
  await listStore.replace(bills, []);
  expect(await idsOf()).toEqual([]);
});

test('rows come in the chosen order, those without a value last', async () => {
  const names = ['b', null, 'C', 'a'];
  const list = { ...bills, schema: { ...schema, sortColumns: { Title: 'name' } } };
  await listStore.replace(
    list,
    names.map((name, id) => ({ id, name })),
  );
  const sorted = async (sortField: string, sortOrder?: string) => {
    const found = await listStore.read(list, { offset: 1, count: 9, sort: { sortField, sortOrder } });
    return found.map(({ name }) => name);
  };
  expect(await sorted('Title')).toEqual(['b', 'C', null]);
  expect(await sorted('name', 'descend')).toEqual(['b', 'a', null]);
  expect(await sorted('onlyOnTheServer')).toEqual([null, 'C', 'a']);
});

test('a row keeps what the schema names, as served', async () => {
  const row = { id: 1, name: 'Élise "5"', tags: 'A, B', secret: 'x' };
  await listStore.replace(bills, [row, { id: 2, name: null, tags: ['C'] }, { name: 'without a key' }]);
  expect(await listStore.read(bills, { count: 5 })).toEqual([
    { id: 1, name: 'Élise "5"', tags: ['A', ' B'] },
    { id: 2, name: null, tags: ['C'] },
  ]);
});

test('changes reach the kept row, in its place', async () => {
  await listStore.replace(bills, rows(1, 2));
  expect(await listStore.patch(bills, '1', { name: 'Paid' })).toEqual({ id: 1, name: 'Paid', tags: [] });
  expect(await listStore.patch(bills, 3, { name: 'Paid' })).toEqual({ name: 'Paid' });
  expect((await listStore.read(bills, { count: 5 })).map(({ name }) => name)).toEqual(['Paid', 'Bill 2']);
});

test('lists do not mix, and a changed schema drops only its own rows', async () => {
  const others = { name: 'Bill /Vendors/2/Bills', schema };
  await listStore.replace(bills, rows(1));
  await listStore.replace(others, rows(1, 2));
  await listStore.replace(bills, rows(4));
  expect(await idsOf(others)).toEqual([1, 2]);

  const updated = { ...bills, schema: { ...schema, properties: { ...schema.properties, total: 'float?' } } };
  expect(await idsOf(updated)).toEqual([]);
  await listStore.upsert(updated, rows(5));
  expect(await idsOf(updated)).toEqual([5]);
  expect(await idsOf(others)).toEqual([1, 2]);
});
