import { constants } from '#/core/constants';
import { layOverNewest, takeBack } from '#/core/edit';
import { createTurns } from '#/core/inTurn';
import type { Method } from '#/network/apiEndpoints';
import { cacheOwner } from '#/network/credentials';
import type { RequestError } from '#/network/errors';
import { keyValue } from '#/network/keyValue';
import type { QueueEffect } from '#/network/offlineQueue';
import { actionQueue } from '#/network/offlineQueue';
import { requestGateway } from '#/network/requestGateway';
import { globalActions } from './globalSlice';

/** What the server tells of one record. Some replies have no `data`, but a list or plain fields. */
export interface DetailReply {
  data?: any;
  permissions?: any;
  [other: string]: any;
}

/** Without a reply: an answer was lost, and what shows may be old. */
type Listener = (reply?: DetailReply) => void;

const listeners = new Map<string, Set<Listener>>();
const counts = new Map<string, { edits: number; asked: number; answered: number }>();
const inTurn = createTurns();

const countsOf = (key: string) => {
  const found = counts.get(key) ?? { edits: 0, asked: 0, answered: 0 };
  counts.set(key, found);
  return found;
};

const tell = (key: string, reply?: DetailReply) => {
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

async function write(key: string, reply: DetailReply, isStored = true) {
  // Begun first: what opens at the news, a tab for example, then finds the copy.
  // On a full phone it shows all the same, and no old copy stays behind.
  const stored =
    isStored && keyValue.set(key, JSON.stringify(reply)).catch(() => keyValue.remove(key).catch(() => {}));
  tell(key, reply);
  await stored;
}

/** A question to the server; its answer counts unless an edit or a newer answer came first. */
function ask(key: string) {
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
}

interface SyncOptions {
  method?: Method;
  params?: object;
  body?: object;
  isStored?: boolean;
}

/** The details of single records, kept on the device. Whoever changes them, every open page shows it. */
export const keptDetails = {
  read,

  /** Asks the server. What it has yet to hear is laid over its answer, which is then kept and shown. */
  async sync(path: string, key: string, options: SyncOptions = {}): Promise<DetailReply> {
    const { method = 'GET', params, body = { filters: null, globalSearch: null }, isStored } = options;
    const owner = cacheOwner();
    const question = ask(key);
    const unsent = await actionQueue.getEdits(path);
    const { data } = await requestGateway
      .request<DetailReply | null>({
        url: path,
        method,
        params: { ...params, timestamp: Date.now() },
        data: method === 'POST' ? body : undefined,
        timeout: constants.access.fetchTimeout,
      })
      .catch((error: RequestError) => {
        if (!error.response) tell(key);
        throw error;
      });
    const reply = data ?? {};
    // What arrived meanwhile may have come too late for this answer.
    unsent.push(...(await actionQueue.getEdits(path)));
    if (reply.data) reply.data = unsent.reduce((data, edit) => layOverNewest(data, edit), reply.data);
    await inTurn(() => {});
    // Edited while the reply was on its way: it may lack the edit.
    if (question.isEdited()) return keptDetails.sync(path, key, options);
    if (question.isNewest() && owner === cacheOwner()) await write(key, reply, isStored);
    return reply;
  },

  /** Asks again, if they show or are kept. */
  async refresh(path: string, key: string) {
    if (listeners.get(key)?.size || (await read(key)).data) await keptDetails.sync(path, key).catch(() => {});
  },

  /** Lays changes over the record's `data`. One edit after the other, so that none undoes another. */
  edit: (key: string, changes: object | ((data: any) => object)) =>
    inTurn(async () => {
      // Also when nothing is kept yet: an answer may be on its way.
      countsOf(key).edits += 1;
      const reply = await read(key);
      if (!reply.data) return reply;
      const changed = typeof changes === 'function' ? changes(reply.data) : changes;
      const next = { ...reply, data: { ...reply.data, ...changed } };
      await write(key, next);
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

/** Follows every write that had to wait: what was refused is taken back, and the server's news are read. */
export const afterQueuedWrite: QueueEffect = {
  key: '',
  async onEnd(dispatch, { details }, isTaken) {
    for (const key of details?.keys ?? []) {
      if (!isTaken) await keptDetails.edit(key, (record) => takeBack(record, details!));
      // Open pages load by themselves. Nothing waits for the answer.
      if (!listeners.get(key)?.size) keptDetails.refresh(details!.path, key);
    }
    dispatch(globalActions.reload());
  },
};
