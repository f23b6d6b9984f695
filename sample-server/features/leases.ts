import type { Hono } from 'hono';
import { buildingOf, leases, tenantById, unitById } from '../company';
import { addList } from '../lists';
import { refuse } from '../session';

/** Payments received, by lease. */
const payments: { id: number; leaseId: number; amount: number }[] = [];

const toRow = (lease: (typeof leases)[number]) => {
  const unit = unitById(lease.unitId)!;
  return {
    id: lease.id,
    name: `${buildingOf(unit).name} ${unit.name}`,
    status: lease.status,
    subStatus: null,
    tenants: lease.tenantIds.map((id) => tenantById(id)?.name),
    buildings: [buildingOf(unit).name],
    units: [unit.name],
    start: lease.start,
    end: lease.end,
    rent: lease.rent,
    balance: lease.balance,
  };
};

export function addLeases(api: Hono) {
  addList(api, 'Leases', {
    rows: () => leases.map(toRow),
    columns: {
      name: { typeName: 'string' },
      status: { typeName: 'enum', filterable: true, isDefaultFilter: true },
      buildings: { typeName: 'string[]', filterable: true },
      tenants: { typeName: 'string[]', filterable: true },
      start: { typeName: 'dateTime', filterable: true },
      rent: { typeName: 'decimal', filterable: true },
    },
    permissions: { canCreate: true },
  });

  api.post('/Leases/:id/LedgerEntries/Credit/ManualPayment', async (c) => {
    const lease = leases.find(({ id }) => id === Number(c.req.param('id'))) ?? refuse(404, 'No such lease.');
    const { amount } = await c.req.json();
    if (!(Number(amount) > 0)) refuse(400, 'The amount must be above zero.');
    payments.push({ id: payments.length + 1, leaseId: lease.id, amount: Number(amount) });
    lease.balance -= Number(amount);
    return c.json({ data: payments.at(-1) });
  });
  api.get('/Leases/:id/LedgerEntries', (c) =>
    c.json({ list: payments.filter(({ leaseId }) => leaseId === Number(c.req.param('id'))) }),
  );
}
