import { FilterProperty } from '#/core/filters/FilterProperty';
import type { ListSchema } from '#/network/ListModel';
import { listStore } from '#/network/listStore';
import { benchStart } from './benchStart';

const schema: ListSchema = {
  name: 'Lease',
  primaryKey: 'id',
  properties: {
    id: 'int',
    name: 'string?',
    status: 'string?',
    tenants: 'StringValue[]',
    buildings: 'StringValue[]',
    start: 'date?',
    balance: 'float?',
    note: 'string?',
  },
};

const makeRows = (count: number) =>
  Array.from({ length: count }, (_, id) => ({
    id,
    name: `Résidence Maple ${id}`,
    status: id % 3 ? 'Active' : 'Past',
    tenants: [`Élise Tremblay ${id}`, `Omar Haddad ${id}`],
    buildings: [`Bâtiment ${id % 40}`],
    start: '2024-03-05T00:00:00',
    balance: id * 10,
    note: 'The keys are with the superintendent; the tenant asks to be called after six. '.repeat(3),
  }));

const tell = (name: string, time: number, note = '') =>
  console.log(`${name.padEnd(44)}${time.toFixed(2).padStart(8)} ms  ${note}`.trimEnd());

async function median(name: string, work: () => Promise<unknown>) {
  const times: number[] = [];
  for (let run = 0; run < 31; run++) {
    const start = performance.now();
    await work();
    times.push(performance.now() - start);
  }
  tell(name, times.sort((a, b) => a - b)[15]!);
}

async function main() {
  const [small, large] = [50, 5000].map((count) => ({ name: `${count} rows`, schema, count }));
  for (const list of [small!, large!]) await listStore.replace(list, makeRows(list.count));

  const status = { ...FilterProperty.state('status', 'Status', 'LIST'), value: ['Past'] };
  await median('First page of 50 cached rows', () => listStore.read(small!, { count: 15 }));
  await median('First page of 5,000 cached rows', () => listStore.read(large!, { count: 15 }));
  await median('Offline search over 5,000 rows', () =>
    listStore.read(large!, { count: 15, search: 'elise tremblay 49' }),
  );
  await median('Offline search with a filter over 5,000 rows', () =>
    listStore.read(large!, { count: 15, search: 'elise', filters: [status] }),
  );
  await benchStart(tell);
}

main();
