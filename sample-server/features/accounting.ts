import type { Hono } from 'hono';
import { byId, leases, ledger, nextId } from '../company';
import { dayAgo } from '../dates';
import { needManager, refuse } from '../session';

export function addAccounting(api: Hono) {
  api.post('/Leases/:id/LedgerEntries/Credit/ManualPayment', async (c) => {
    needManager(c);
    const lease = byId(leases, c.req.param('id')) ?? refuse(404, 'This lease does not exist.');
    const { amount, paymentMethod = null } = await c.req.json();
    if (!(Number(amount) > 0)) refuse(400, 'The amount must be above zero.');
    const id = nextId();
    ledger.push({
      id,
      leaseId: lease.id,
      type: 'Payment',
      isDeposit: false,
      amount: Number(amount),
      date: dayAgo(0),
      paymentMethod,
    });
    return c.json({ ledgerEntryId: id });
  });
}
