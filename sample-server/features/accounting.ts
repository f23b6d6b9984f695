import type { Hono } from 'hono';
import type { Lease, LedgerEntry } from '../company';
import {
  balanceOf,
  buildingOf,
  byId,
  employees,
  leaseName,
  leases,
  ledger,
  nextId,
  ownerOf,
  tenants,
  units,
} from '../company';
import { dayAgo } from '../dates';
import { addList, amount, chip, choice, day, names, pickOne, text } from '../lists';
import { needManager, refuse } from '../session';
import { spaceNames } from './tenants';

const categories = ['Keys', 'Pet', 'Security', 'Furniture'].map((name, index) => ({
  id: index + 1,
  categoryName: `${name} deposit`,
}));

const sum = (entries: LedgerEntry[]) =>
  entries.reduce((cents, entry) => cents + Math.round(entry.amount * 100), 0) / 100;
const entriesOf = ({ id }: Lease, isDeposit: boolean) =>
  ledger.filter((entry) => entry.leaseId === id && entry.isDeposit === isDeposit);
const isCharge = ({ type }: LedgerEntry) => type === 'Charge';

/** Payments settle the oldest charges first; what is left of the others is open. */
function openCharges(lease: Lease, isDeposit: boolean) {
  const entries = entriesOf(lease, isDeposit);
  let paid = sum(entries.filter((entry) => !isCharge(entry)));
  return entries.filter(isCharge).flatMap(({ id, date, amount: charged }) => {
    const settled = Math.min(paid, charged);
    paid -= settled;
    const rest = Math.round((charged - settled) * 100) / 100;
    const spaceName = isDeposit ? null : `${byId(units, lease.unitId)!.name}`;
    return rest > 0 ? { id, spaceName, dueDate: date, amount: rest } : [];
  });
}

/** What every row of the accounting lists says of its lease. */
function leaseFields(lease: Lease) {
  const building = buildingOf(byId(units, lease.unitId)!);
  const owner = ownerOf(building);
  return {
    leaseAgreementId: lease.id,
    leaseAgreementName: leaseName(lease),
    leaseAgreementStatus: lease.status,
    leaseAgreementSubStatus: null,
    start: lease.start,
    end: lease.end,
    moveInDate: lease.start,
    moveOutDate: null,
    buildings: [building.name],
    buildingOwnerNames: [owner.name],
    buildingOwnerTypes: [owner.kind],
    tenants: lease.tenantIds.map((id) => byId(tenants, id)!.name),
    ...spaceNames(lease),
  };
}

const statusOf = (owed: number) => (owed > 0 ? 'Outstanding' : owed < 0 ? 'Credit' : 'NotApplicable');
const isThisMonth = ({ date }: LedgerEntry, monthsAgo = 0) => {
  const month = new Date();
  month.setDate(1);
  month.setMonth(month.getMonth() - monthsAgo);
  return date.slice(0, 7) === month.toLocaleDateString('en-CA').slice(0, 7);
};

const balanceRows = () =>
  leases.map((lease) => ({
    ...leaseFields(lease),
    balanceStatus: statusOf(balanceOf(lease)),
    balanceToday: balanceOf(lease),
    receivedMonthToDate: sum(
      entriesOf(lease, false).filter((entry) => !isCharge(entry) && isThisMonth(entry)),
    ),
  }));

const entryFields = (entry: LedgerEntry) => ({
  transactionId: `TR-${entry.id}`,
  credit: isCharge(entry) ? 0 : entry.amount,
  debit: isCharge(entry) ? entry.amount : 0,
  effectiveOn: entry.date,
  paymentMethod: entry.paymentMethod,
  paymentType: isCharge(entry) ? null : 'ManuallyEntered',
  linkedRefundsCount: 0,
});

const depositFields = (entry: LedgerEntry) => ({
  ...entryFields(entry),
  customChargeCategoryName: entry.category ?? (isCharge(entry) ? 'Security deposit' : null),
  enteredBy: employees[0]!.name,
  enteredOn: entry.date,
});
const depositType = (entry: LedgerEntry) => (isCharge(entry) ? 'DepositCharge' : 'DepositPayment');

const newestFirst = (entries: LedgerEntry[]) =>
  entries.toSorted((a, b) => b.date.localeCompare(a.date) || b.id - a.id);

const places = { buildings: { ...names, isDefaultFilter: true }, units: names, tenants: names };
const permissions = { canCreatePayments: true };

function balanceFigures() {
  const rows = balanceRows();
  const count = (status: string) => rows.filter(({ balanceStatus }) => balanceStatus === status).length;
  const rent = ledger.filter((entry) => !entry.isDeposit);
  const owedOf = (entries: LedgerEntry[]) =>
    sum(entries.filter(isCharge)) - sum(entries.filter((entry) => !isCharge(entry)));
  const month = (monthsAgo: number) => rent.filter((entry) => isThisMonth(entry, monthsAgo));
  const year = (entries: LedgerEntry[], ago = 0) =>
    entries.filter(({ date }) => date.startsWith(String(new Date().getFullYear() - ago)));
  const received = rent.filter((entry) => !isCharge(entry));
  const growth = (now: number, before: number) => (before ? now / before - 1 : 0);
  return {
    totalBalance: owedOf(rent),
    balanceCurrentMonth: owedOf(month(0)),
    balanceLastMonth: owedOf(month(1)),
    balanceBeforeLastMonth: owedOf(rent) - owedOf(month(0)) - owedOf(month(1)),
    leaseBalanceStatusOwningCount: count('Outstanding'),
    leaseBalanceStatusPaidCount: count('NotApplicable'),
    leaseBalanceStatusCreditCount: count('Credit'),
    leaseBalanceStatusNotApplicableCount: 0,
    receivedCurrentMonth: sum(received.filter((entry) => isThisMonth(entry))),
    revenueGrowthMonthToDatePercentage: growth(
      sum(received.filter((entry) => isThisMonth(entry))),
      sum(received.filter((entry) => isThisMonth(entry, 12))),
    ),
    revenueYearToDateCurrentYear: sum(year(received)),
    revenueGrowthYearToDatePercentage: growth(sum(year(received)), sum(year(received, 1))),
  };
}

function transactionFigures() {
  const payments = ledger.filter((entry) => !entry.isDeposit && !isCharge(entry));
  const recent = payments.filter(({ date }) => date >= dayAgo(90));
  const shares = [...new Set(recent.map(({ paymentMethod }) => paymentMethod))].map((paymentMethod) => ({
    paymentMethod,
    percentage: recent.filter((entry) => entry.paymentMethod === paymentMethod).length / recent.length,
  }));
  const received = (monthsAgo: number) => sum(payments.filter((entry) => isThisMonth(entry, monthsAgo)));
  return {
    receivedCurrentMonth: received(0),
    receivedLastMonth: received(1),
    receivedLastLastMonth: received(2),
    paymentMethodStatistics: shares,
    paymentTypeStatistics: [{ paymentType: 'ManuallyEntered', percentage: 1 }],
  };
}

function enter(lease: Lease, values: Omit<LedgerEntry, 'id' | 'leaseId'>) {
  if (!(values.amount > 0)) refuse(400, 'The amount must be above zero.');
  const id = nextId();
  ledger.push({ id, leaseId: lease.id, ...values });
  return id;
}

export function addAccounting(api: Hono) {
  api.post('/Accounting/Balances/Action/GetDashboard', (c) => c.json({ data: balanceFigures() }));
  addList(api, 'Accounting/Balances', {
    rows: balanceRows,
    columns: {
      leaseAgreementName: text,
      balanceStatus: { ...pickOne, isDefaultFilter: true },
      leaseAgreementStatus: pickOne,
      balanceToday: amount,
      ...places,
    },
    permissions,
  });
  addList(api, 'Accounting/Transactions', {
    rows: () =>
      newestFirst(ledger.filter(({ isDeposit }) => !isDeposit)).map((entry) => {
        const fields = leaseFields(byId(leases, entry.leaseId)!);
        return {
          ...fields,
          ...entryFields(entry),
          transactionStatus: 'Applied',
          transactionType: isCharge(entry) ? 'CustomCharge' : 'Payment',
          tenantName: isCharge(entry) ? null : fields.tenants[0],
        };
      }),
    columns: {
      transactionId: text,
      leaseAgreementName: { ...chip },
      transactionStatus: pickOne,
      transactionType: pickOne,
      paymentMethod: pickOne,
      effectiveOn: day,
      buildings: places.buildings,
      units: names,
      tenantName: choice,
    },
    permissions,
  });
  api.get('/Accounting/Transactions/Statistics', (c) => c.json({ data: transactionFigures() }));

  const deposits = () =>
    leases.map((lease) => {
      const owed = balanceOf(lease, true);
      return {
        ...leaseFields(lease),
        depositStatus: statusOf(owed),
        depositOutsandingToday: owed,
        depositHoldingToday: sum(entriesOf(lease, true).filter((entry) => !isCharge(entry))),
      };
    });
  addList(api, 'Accounting/Deposits', {
    rows: deposits,
    columns: {
      leaseAgreementName: text,
      depositStatus: { ...pickOne, isDefaultFilter: true },
      depositOutsandingToday: amount,
      ...places,
    },
    permissions,
  });
  addList(api, 'Accounting/DepositTransactions', {
    rows: () =>
      newestFirst(ledger.filter(({ isDeposit }) => isDeposit)).map((entry) => ({
        ...leaseFields(byId(leases, entry.leaseId)!),
        ...depositFields(entry),
        leaseAgreementLedgerEntryId: entry.id,
        depositTransactionType: depositType(entry),
        transactionStatus: 'Applied',
      })),
    columns: {
      transactionId: text,
      leaseAgreementName: text,
      depositTransactionType: { ...pickOne, isDefaultFilter: true },
      effectiveOn: day,
      buildingOwnerNames: names,
      customChargeCategoryName: choice,
    },
    permissions: { ...permissions, canCreateOnlineDepositPayments: true },
  });
  api.get('/accounting/deposits/statistics', (c) =>
    c.json({
      data: {
        totalDepositHoldingToday: deposits().reduce((all, row) => all + row.depositHoldingToday, 0),
        totalDepositOutsandingToday: deposits().reduce((all, row) => all + row.depositOutsandingToday, 0),
      },
    }),
  );

  const leaseIn = (id: string) => byId(leases, id) ?? refuse(404, 'This lease does not exist.');
  api.get('/Leases/:id/LedgerEntries/Deposits', (c) =>
    c.json({
      list: newestFirst(entriesOf(leaseIn(c.req.param('id')), true)).map((entry) => ({
        ...depositFields(entry),
        leaseAgreementId: entry.leaseId,
        status: 'Applied',
        transactionType: depositType(entry),
      })),
    }),
  );
  api.get('/Leases/:id/LedgerEntries/Credit/CreateOptions', (c) =>
    c.json({
      paymentMethodOptions: ['Interac', 'Cash', 'Check', 'WireTransfer', 'DirectDebit', 'OnlinePayment'],
      referenceDebitLedgerOptions: openCharges(
        leaseIn(c.req.param('id')),
        c.req.query('isDepositPayment') === 'true',
      ),
    }),
  );
  api.get('/Leases/:id/LedgerEntries/Debit/CreateOptions', (c) =>
    c.json({ customChargeCategoryOptions: categories }),
  );

  api.post('/Leases/:id/LedgerEntries/Credit/ManualPayment', async (c) => {
    needManager(c);
    const lease = leaseIn(c.req.param('id'));
    const { isDepositPayment = false, paymentMethod = null, ...body } = await c.req.json();
    const ledgerEntryId = enter(lease, {
      type: 'Payment',
      isDeposit: isDepositPayment,
      amount: Number(body.amount),
      date: String(body.datePaid ?? dayAgo(0)).slice(0, 10),
      paymentMethod,
    });
    return c.json({ ledgerEntryId });
  });
  api.post('/Leases/:id/LedgerEntries/Debit', async (c) => {
    needManager(c);
    const lease = leaseIn(c.req.param('id'));
    const body = await c.req.json();
    const category = byId(categories, body.customChargeCategoryId)?.categoryName;
    if (!category) refuse(400, 'Please choose a category.');
    const entry = { isDeposit: true, amount: Number(body.amount), date: String(body.dueDate).slice(0, 10) };
    const ledgerEntryId = enter(lease, { ...entry, type: 'Charge', paymentMethod: null, category });
    if (body.markAsPaid) enter(lease, { ...entry, type: 'Payment', paymentMethod: body.paymentMethod });
    return c.json({ ledgerEntryId });
  });
}
