import fc from 'fast-check';
import { run } from '#/platform/database';
import { fates, phone, startApp } from '../../test/phone';
import { askServer } from '../../test/sampleServer';

// Random days of a phone: bad connections, a full storage, ends of the app, two accounts, and colleagues at work.
// Each edit writes a text of its own. In the evening it is looked for on the server.

/** `DAYS=1000 npm run unit days` plays new ones; with `SEED=7` the same ones again. */
const { DAYS, SEED = DAYS ? `${Date.now() % 1e6}` : '1' } = process.env;

interface Kind {
  path: string;
  /** What takes the texts: a list, or one long text. Without it they leave in requests that must not arrive twice. */
  field?: string;
  /** A field that a colleague changes meanwhile, and with "dueDate" its user, too. The colleague takes back texts. */
  theirs?: string;
  /** Only this account edits it: who writes a note anew replaces it. */
  by?: number;
  model: () => Promise<any>;
  save: (record: any, changed: any, text: string) => Promise<unknown>;
}
// `import()` gives the code of the app's newest start.
const ticketService = async () => (await import('#/pages/Panel/Ticket/TicketService')).TicketService;
const ticket = {
  path: '/Issues/419/WithAttachments',
  model: async () => (await import('#/pages/Panel/Ticket/Ticket')).Ticket('OPEN'),
};
const lease = {
  path: '/Leases/3001',
  model: async () => (await import('#/components/documents/records')).records.lease,
};
/** Each change has a due date of its own. */
const dayOf = (text: string) => `20${10 + (Number(text.replaceAll('#', '')) % 80)}-02-02`;
/** By the names under which the app tells of their failures. */
const kinds: Record<string, Kind> = {
  'Ticket update': {
    ...ticket,
    field: 'issueTags',
    theirs: 'dueDate',
    save: async (record, changed, text) =>
      (await ticketService()).updateTicket(record, { ...changed, dueDate: dayOf(text) }, 'OPEN'),
  },
  Message: {
    ...ticket,
    async save({ id }, _, text) {
      const message = { id: text, isLocalGenerated: true, text };
      return (await ticketService()).sendMessage(id, message as never);
    },
  },
  'Inquiry update': {
    path: '/Inquiries/70113',
    field: 'tags',
    theirs: 'internalNotes',
    model: async () => (await import('#/pages/Panel/Inquiry/Inquiry')).Inquiry,
    async save(record, changed) {
      const { InquiryService } = await import('#/pages/Panel/Inquiry/InquiryService');
      return InquiryService.updateInquiry(record.id, record, changed);
    },
  },
  // With a message to the lead contact.
  'Showing update': {
    path: '/showings/70007',
    model: async () => (await import('#/pages/Panel/Inquiry/Showing')).Showing,
    async save(record, _, message) {
      const { ShowingService } = await import('#/pages/Panel/Inquiry/ShowingService');
      const { toValues } = await import('#/pages/Panel/Inquiry/Showings/showingForm');
      const before = toValues(record);
      return ShowingService.updateShowing(record, before, { ...before, notifiesLead: true, message });
    },
  },
  Payment: {
    ...lease,
    async save({ id }, _, text) {
      const { LedgerEntriesService } = await import('#/pages/Panel/Accounting/LedgerEntriesService');
      return LedgerEntriesService.addPayment(id, { text, amount: 1 });
    },
  },
  Note: {
    ...lease,
    field: 'comments',
    by: 1001,
    save: async (record, { comments }) =>
      (await import('#/pages/Panel/Documents/noteService')).saveNote('LEASE', record.id, comments, record),
  },
  Reservation: {
    path: '/AmenityReservations/70440',
    field: 'tags',
    model: async () => (await import('#/pages/Panel/Amenities/Reservation')).Reservation,
    async save(record, changed) {
      const { AmenityService } = await import('#/pages/Panel/Amenities/AmenityService');
      const { savedReservation } = await import('#/pages/Panel/Amenities/Booking/reservationForm');
      const before = savedReservation(record)!;
      return AmenityService.amenityReservationUpdate(record.id, before, { ...before, ...changed });
    },
  },
  'Time entry': {
    ...ticket,
    async save(_, __, notes) {
      const { TimeEntryService } = await import('#/pages/Panel/TimeTracking/TimeEntryService');
      const entryDate = { year: 2026, month: 12, day: 1, hour: 0, minute: 0, second: 0 };
      const entry = { timeTrackingTimeEntryId: null, timerId: notes, entryDate, notes };
      return TimeEntryService.save(entry as never, {} as never);
    },
  },
};

const pass = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);
/** How often a text stands in a list, or in a longer text. */
const countOf = (text: string, value: unknown) => JSON.stringify(value ?? '').split(text).length - 1;

interface Edit {
  kind: string;
  text: string;
  user: number;
  /** What stood in the field that a colleague changes, too. */
  seen?: string;
  /** "saved", "failed", "look", or nothing before the app ended. */
  told?: string;
  isTakenBack?: boolean;
}
/** The server remembers earlier days: no text may come twice. */
let count = 0;
let edits: Edit[];
const morning = Date.now();
/** What is being sent covers the screen. */
let isCovered: boolean;

/** What the phone keeps of a record, and what it gets from the server. */
async function openRecord(kind: string) {
  const { DataService } = await import('#/frame/DataService');
  const service = new DataService(await kinds[kind]!.model());
  const id = kinds[kind]!.path.split('/')[2];
  return { kept: (await service.getDetails(id)).data, load: () => service.syncDetails(id) };
}

/** Opens a record and changes it, as its page does. */
async function edit(kind: string) {
  const { field = '', theirs = '', by, save } = kinds[kind]!;
  const made: Edit = { kind, text: `#${++count}#`, user: phone.user };
  if (by && by !== made.user) return;
  const { runSubmission } = await import('#/frame/useSubmit');
  const { kept, load } = await openRecord(kind);
  const record = kept ?? (await load()).data;
  if (phone.user !== made.user) return;
  made.seen = record[theirs];
  edits.push(made);
  // A message shows in the conversation at once.
  if (kind === 'Message' && !phone.isFull) made.told = 'saved';
  const held = record[field] ?? (by ? '' : []);
  const changed = { [field]: by ? `${held}<br>${made.text}` : [...held, made.text] };
  const loader: any = {
    start() {},
    stop() {},
    setStatus() {},
  };
  let isUnknown = false;
  const isTaken = await runSubmission(loader, () => save(record, changed, made.text), {
    onFailed(error: any) {
      isUnknown = error.isEndUnknown;
    },
  });
  made.told = isTaken ? 'saved' : isUnknown ? 'look' : 'failed';
}

/** A colleague takes back what stands there for a while. */
async function takeBack(kind: string) {
  const { path, field } = kinds[kind]!;
  const old = phone.taken.filter(({ at }) => at < Date.now() - 300_000);
  const held: string[] = (await askServer(path))[field!];
  const gone = edits.filter(({ text }) => held.includes(text) && old.some(({ body }) => body.includes(text)));
  for (const one of gone) one.isTakenBack = true;
  await change(kind, { [field!]: held.filter((text) => !gone.some((one) => one.text === text)) });
}
const change = (kind: string, fields: object) => askServer(kinds[kind]!.path.replace(/\/With.*/, ''), fields);

/** Its user edits one or two records, else hardly anything would ever meet. */
async function day([own, other]: [string, string], steps: [what: string, secondsUntilTheNext: number][]) {
  jest.setSystemTime(morning);
  Object.assign(phone, { isOnline: true, isFull: false, isRefused: false, fate: {}, alerts: [], taken: [] });
  for (const table of ['waiting_writes', 'keyValues']) await run(`delete from ${table}`);
  [edits, isCovered] = [[], false];
  const theirs = new Map<string, string>();
  let app = await startApp();
  await app.login(1001);
  // What was opened before, opens without a connection.
  for (const kind of [own, other]) (await openRecord(kind)).load();
  await pass(10);

  for (const [what, seconds] of steps) {
    const [way, fate] = what.split(': ');
    if (what.endsWith('edit')) {
      while (isCovered) await pass(1);
      const kind = what === 'edit' ? own : other;
      const sending = edit(kind).catch(() => {});
      // Messages leave in the background.
      isCovered = kind !== 'Message';
      if (isCovered)
        sending.then(() => {
          isCovered = false;
        });
    } else if (what.startsWith('colleague')) {
      // What comes between the reading and the writing of an edit is lost; only the server could prevent that.
      while (app.life.underWay) await pass(1);
      const { theirs: field } = kinds[own]!;
      if (field && what.endsWith('takes back')) await takeBack(own);
      else if (field) {
        theirs.set(own, `${dayOf(`${++count}`)}T00:00:00`);
        await change(own, { [field]: theirs.get(own) });
      }
    } else if (fate) phone.fate[way as 'read' | 'write'] = fate;
    else if (what === 'storage') phone.isFull = !phone.isFull;
    else if (what === 'server') phone.isRefused = !phone.isRefused;
    else if (what === 'other account' || what === 'logout') {
      if (what === 'logout') app.cancelRequests();
      app.login(2003 - phone.user).catch(() => {});
    } else if (what === 'connection') {
      phone.isOnline = !phone.isOnline;
      app.connect();
    } else {
      [app.life.isAlive, isCovered] = [false, false];
      app = await startApp();
    }
    await pass(seconds);
  }

  // In the evening all is well again, and both users look at their phone.
  Object.assign(phone, { isOnline: true, isFull: false, isRefused: false, fate: {} });
  app.connect();
  await pass(120);
  const faults: string[] = [];
  for (const user of [phone.user, 2003 - phone.user]) {
    await app.login(user);
    await pass(300);
    for (const { kind, text, told, isTakenBack, ...edit } of edits) {
      if (edit.user !== user || told !== 'saved' || isTakenBack) continue;
      const { path, field } = kinds[kind]!;
      const { kept } = await openRecord(kind);
      if (!field || !kept) continue;
      const isThere = countOf(text, (await askServer(path))[field]);
      if (countOf(text, kept[field]) !== isThere)
        faults.push(`${kind} ${text} ${isThere ? 'does not show' : 'still shows'}`);
    }
  }
  app.life.isAlive = false;

  const missing: Record<string, number> = {};
  for (const { kind, text, user, told, isTakenBack } of edits) {
    const { path, field } = kinds[kind]!;
    const writes = phone.taken.filter(({ body }) => body.includes(text));
    const places = field ? countOf(text, (await askServer(path))[field]) : writes.length;
    const tell = (fault: string) => faults.push(`${kind} ${text}, told "${told}": ${fault}`);
    if (places > 1) tell(`arrived ${places} times`);
    if (writes[0] && writes[0].user !== user) tell('sent as another user');
    if (isTakenBack) {
      if (places) tell('came back after a colleague had taken it back');
      continue;
    }
    // Another account of this phone had read the record just before: only the server could prevent that.
    const arrivedAt = writes[0]?.at ?? Infinity;
    const isOverrun = phone.taken.some(
      ({ at, ...next }) => next.user !== user && at > arrivedAt && at < arrivedAt + 2000,
    );
    if (!places && told === 'saved' && !isOverrun) {
      // One word is enough for edits that waited as one.
      const ofUser = `${kind} ${user}`;
      missing[ofUser] = field ? 1 : (missing[ofUser] ?? 0) + 1;
      const words = phone.alerts.filter((alert) => alert.user === user && alert.text.includes(kind));
      if (words.length < missing[ofUser]) tell('lost without a word');
    }
    // Who sees an edit fail makes it again, which does no harm; a message would come twice.
    const isHarmless = field && writes.some(({ isAnswered }) => !isAnswered);
    if (places && told === 'failed' && !isHarmless) tell('arrived all the same');
  }
  for (const [kind, day] of theirs) {
    const now: string = (await askServer(kinds[kind]!.path))[kinds[kind]!.theirs!];
    /** Asked, this phone's users leave what others have changed: only who saw it makes another of it. */
    const leadsToNow = (seen: string): boolean =>
      seen === now || edits.some((edit) => edit.seen === seen && leadsToNow(`${dayOf(edit.text)}T00:00:00`));
    if (!leadsToNow(day)) faults.push(`${kind}: a colleague's ${day} is ${now}, unasked`);
  }
  return faults;
}

const kind = fc.constantFrom(...Object.keys(kinds));
const oneOf = (weight: number, ...steps: string[]) => ({ weight, arbitrary: fc.constantFrom(...steps) });
const step = fc.oneof(
  oneOf(5, 'edit', 'edit', 'other edit'),
  oneOf(2, 'colleague writes', 'colleague takes back'),
  oneOf(4, 'connection', 'connection', 'restart', 'other account', 'logout', 'storage', 'server'),
  oneOf(2, ...fates.map((fate) => `write: ${fate}`)),
  oneOf(1, ...fates.map((fate) => `read: ${fate}`)),
);
// A save takes four seconds: what comes next may meet it anywhere.
const pause = fc.constantFrom(180, 0.5, 1.5, 2.5, 3.5, 400);
const steps = fc.array(fc.tuple(step, pause), { maxLength: 16, size: 'max' });

beforeAll(async () => {
  // Without its record a kind of edit would fail each time, and nobody would notice.
  for (const { path } of Object.values(kinds)) expect(await askServer(path)).toBeTruthy();
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask', 'performance'] });
  for (const way of ['debug', 'warn'] as const) jest.spyOn(console, way).mockImplementation(() => {});
});

type Day = Parameters<typeof day>;
/** Rare days that come each time. */
const examples: Day[] = [
  // The app ends, or its user leaves, while a message is being sent.
  [
    ['Message', 'Message'],
    [
      ['edit', 0.5],
      ['restart', 180],
    ],
  ],
  [
    ['Message', 'Message'],
    [
      ['edit', 1.5],
      ['logout', 180],
    ],
  ],
  // Another user comes before an edit knows that it has to wait.
  [
    ['Ticket update', 'Message'],
    [
      ['read: times out', 0.5],
      ['edit', 2.5],
      ['other account', 180],
    ],
  ],
  // The answer to a change is lost, and a colleague takes it back before the phone is there again.
  [
    ['Ticket update', 'Message'],
    [
      ['connection', 180],
      ['edit', 180],
      ['connection', 3.5],
      ['connection', 400],
      ['colleague takes back', 1],
    ],
  ],
  // A colleague changes what shows while a change of the same is being made.
  [
    ['Ticket update', 'Message'],
    [
      ['colleague writes', 1],
      ['edit', 180],
    ],
  ],
  // A change is refused, and the record can't be read again.
  [
    ['Ticket update', 'Message'],
    [
      ['connection', 180],
      ['write: gets 500', 1],
      ['edit', 180],
      ['connection', 4.5],
      ['connection', 180],
    ],
  ],
  // All that has waited is refused.
  [
    ['Payment', 'Time entry'],
    [
      ['connection', 180],
      ['edit', 180],
      ['other edit', 180],
      ['server', 1],
      ['connection', 180],
    ],
  ],
];

const numRuns = Number(DAYS ?? 100);
test(`${numRuns} days of seed ${SEED}: what was saved arrives once, or its user is told`, async () => {
  const check = fc.asyncProperty(fc.tuple(kind, kind), steps, async (edited, what) =>
    expect(await day(edited, what)).toEqual([]),
  );
  await fc.assert(check, { seed: Number(SEED), numRuns, examples });
}, 3_600_000);

test.each(['Payment', 'Bill payment', 'Deposit charge'])(
  '%s: whom a logout cuts off while it is being sent reads of it later',
  async (name) => {
    Object.assign(phone, { isOnline: true, isFull: false, isRefused: false, fate: {}, alerts: [] });
    const app = await startApp();
    await app.login(1001);
    const { dayjs } = await import('#/core/dates');
    const { LedgerEntriesService } = await import('#/pages/Panel/Accounting/LedgerEntriesService');
    const { BillService } = await import('#/pages/Panel/Expenses/BillService');
    const enter = {
      Payment: LedgerEntriesService.receiveDepositPayment,
      'Bill payment': BillService.enterPayment,
      'Deposit charge': LedgerEntriesService.createDepositCharge,
    }[name]!;
    enter(3001, { amount: 12, dueDate: dayjs('2027-02-01') }).catch(() => {});
    await pass(1.5);
    app.cancelRequests();
    await app.login(1001);
    await pass(10);
    app.life.isAlive = false;
    const told = new RegExp(`check an offline action ${name}, .*\n12, February 1, 2027\n`, 's');
    expect(phone.alerts).toEqual([{ user: 1001, text: expect.stringMatching(told) }]);
  },
);

test('a message that the server refuses together with its login arrives after the next one', async () => {
  const fate = { write: 'gets 401' };
  Object.assign(phone, { isOnline: true, isFull: false, isRefused: false, fate, alerts: [], taken: [] });
  const app = await startApp();
  await app.login(1001);
  edits = [];
  edit('Message');
  await pass(10);
  app.life.isAlive = false;
  expect(phone.taken.filter(({ body }) => body.includes(edits[0]!.text))).toHaveLength(1);
});
