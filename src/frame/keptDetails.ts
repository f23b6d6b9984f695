import { createTurns } from '#/core/inTurn';
import { keyValue } from '#/network/keyValue';

/** What the server tells of one record. Some replies have no `data`, but a list or plain fields. */
export interface DetailReply {
  data?: any;
  permissions?: any;
  [other: string]: any;
}

type Listener = (reply: DetailReply) => void;

const listeners = new Map<string, Set<Listener>>();
const counts = new Map<string, { edits: number; asked: number; answered: number }>();
const inTurn = createTurns();

const countsOf = (key: string) => {
  const found = counts.get(key) ?? { edits: 0, asked: 0, answered: 0 };
  counts.set(key, found);
  return found;
};

const tell = (key: string, reply: DetailReply) => {
  for (const listener of listeners.get(key) ?? []) listener(reply);
};

async function read(key: string): Promise<DetailReply> {
  try {
    return JSON.parse((await keyValue.get(key)) ?? 'null') ?? {};
  } catch {
    // What can't be read counts as not kept.
    return {};
  }
}

/** The details of single records, kept on the device. Whoever changes them, every open page shows it. */
export const keptDetails = {
  read,

  /** A question to the server; its answer counts unless an edit or a newer answer came first. */
  ask(key: string) {
    const found = countsOf(key);
    const { edits } = found;
    const turn = ++found.asked;
    return {
      isEdited: () => found.edits !== edits,
      isNewest() {
        if (turn < found.answered) return false;
        found.answered = turn;
        return true;
      },
    };
  },

  async write(key: string, reply: DetailReply, isStored = true) {
    // Begun first: what opens at the news, a tab for example, then finds the copy.
    const stored = isStored && keyValue.set(key, JSON.stringify(reply));
    tell(key, reply);
    await stored;
  },

  /** Lays changes over the record's `data`. One edit after the other, so that none undoes another. */
  edit: (key: string, changes: object | ((data: any) => object)) =>
    inTurn(async () => {
      const reply = await read(key);
      if (!reply.data) return reply;
      const changed = typeof changes === 'function' ? changes(reply.data) : changes;
      const next = { ...reply, data: { ...reply.data, ...changed } };
      countsOf(key).edits += 1;
      await keptDetails.write(key, next);
      return next;
    }),

  /** Calls back at every change, until the function that it gives is called. */
  subscribe(key: string, listener: Listener) {
    const all = listeners.get(key) ?? new Set();
    listeners.set(key, all.add(listener));
    return () => {
      all.delete(listener);
    };
  },
};
