import type { Dispatch } from '@reduxjs/toolkit';
import { toDateDisplayFormat } from '#/core/formats';
import { JWT } from '#/core/JWT';
import { strings } from '#/core/texts/strings';
import { all, run } from '#/platform/database';
import { showAlert } from '#/platform/dialogs';
import type { Method } from './apiEndpoints';
import { getAccessToken } from './credentials';
import type { RequestError } from './errors';
import { errorMessage } from './errors';
import { NetworkRequest } from './NetworkRequest';

/** A write made without a connection. It is stored, so it is plain data. */
export interface QueuedAction {
  /** One write waits under a key: a later one takes its place. */
  key: string;
  method: Method;
  path: string;
  query?: Record<string, unknown> | null;
  body?: unknown;
  contentType?: string;
}

interface QueueEffect {
  /** Text in the keys of the writes that this row is about. */
  key: string;
  /** The action types that lower and set the list's count of waiting writes. */
  lowerCount?: string;
  setCount?: string;
  onSuccess?: (dispatch: Dispatch, reply: any, action: QueuedAction) => void;
  /** The write was refused or given up; the server holds its old values. */
  onFailure?: (dispatch: Dispatch, action: QueuedAction) => void;
  /** Nobody made these by hand, so nobody is told when one fails. */
  isSilent?: boolean;
}

/** What follows the end of a queued write. Features add their rows at start; every row that fits counts. */
export const queueEffects: QueueEffect[] = [
  {
    key: 'CREATE_TICKET_TENANT',
    lowerCount: 'tenantTickets/DECREMENT_OFFLINE_COUNT',
    setCount: 'tenantTickets/SET_OFFLINE_COUNT',
  },
  {
    key: 'CREATE_TICKET_MANAGER',
    lowerCount: 'openTickets/DECREMENT_OFFLINE_COUNT',
    setCount: 'openTickets/SET_OFFLINE_COUNT',
  },
  {
    key: 'ADD_PAYMENT',
    lowerCount: 'transaction/DECREMENT_OFFLINE_COUNT',
    setCount: 'transaction/SET_OFFLINE_COUNT',
    onSuccess: (dispatch, reply) =>
      dispatch({ type: 'transaction/SET_LAST_ADDED', payload: { id: reply?.ledgerEntryId } }),
  },
  {
    key: 'CREATE_VENDOR',
    lowerCount: 'vendors/DECREMENT_OFFLINE_COUNT',
    setCount: 'vendors/SET_OFFLINE_COUNT',
  },
  {
    key: 'ADD_VENDOR_BUILDING',
    lowerCount: 'vendors/DECREMENT_OFFLINE_BUILDING_COUNT',
    setCount: 'vendors/SET_OFFLINE_BUILDING_COUNT',
  },
  { key: 'SEND_GEOLOCATION', isSilent: true },
];

interface Job {
  id: number;
  /** Who made the write: only this user's login sends it. */
  owner: string | null;
  action: QueuedAction;
  createdAt: number;
  failures: number;
  /** The next attempt is not made before. */
  dueAt: number;
  /** An attempt has begun and its end is not known. */
  isUnderWay: boolean;
}

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const retryDelays = [2 * MINUTE, 10 * MINUTE, HOUR, 3 * HOUR, 24 * HOUR, 48 * HOUR];

const refusals = [400, 404, 500];

let dispatch: Dispatch | undefined;
let isStarted = false;
let isWorking = false;
let timer: ReturnType<typeof setTimeout> | undefined;

/** Oldest first. The database holds the same jobs, for the next start. */
let jobs: Job[] = [];
let lastId = 0;
let loading: Promise<void> | undefined;

const refreshes = new Map<string, () => Promise<unknown>>();

const load = () => {
  loading ??= (async () => {
    await run('create table if not exists waiting_writes (id integer primary key, job text not null)');
    const rows = await all<{ job: string }>('select job from waiting_writes order by id');
    jobs = rows.map(({ job }) => JSON.parse(job));
    lastId = jobs.at(-1)?.id ?? 0;
  })();
  return loading;
};

const save = (job: Job) =>
  run('insert or replace into waiting_writes values (?, ?)', [job.id, JSON.stringify(job)]);

async function remove(job: Job) {
  jobs = jobs.filter((other) => other !== job);
  await run('delete from waiting_writes where id = ?', [job.id]);
}

const ownerOf = (accessToken: string | null) => {
  const claims = JWT.parseToken(accessToken);
  return claims && `${claims.accountId}/${claims.userId}`;
};

const currentOwner = async () => ownerOf(await getAccessToken());

const effectsOf = ({ key }: QueuedAction) => queueEffects.filter((effect) => key.includes(effect.key));

async function tellWhetherEmpty() {
  const owner = await currentOwner();
  const isEmpty = !jobs.some((job) => job.owner === owner);
  dispatch?.({ type: 'global/SET_ACTION_QUEUE_EMPTY', payload: { isEmpty } });
}

async function finish(job: Job, follow: (effect: QueueEffect) => void) {
  await remove(job);
  // Another user may have come meanwhile; what follows is about lists of this one.
  if ((await currentOwner()) !== job.owner) return;
  for (const effect of effectsOf(job.action)) {
    if (effect.lowerCount) dispatch!({ type: effect.lowerCount });
    follow(effect);
  }
  await tellWhetherEmpty();
}

async function giveUp(job: Job, title: string, reason: string) {
  const { key } = job.action;
  const [, name] = Object.entries(strings.offline.writes).find(([text]) => key.includes(text)) ?? [];
  const what = `${name ?? strings.offline.otherWrite}, ${toDateDisplayFormat(job.createdAt, 'LLL')}`;
  if (!effectsOf(job.action).some((effect) => effect.isSilent)) showAlert(title, `${what}\n\n${reason}`);
  await finish(job, (effect) => effect.onFailure?.(dispatch!, job.action));
}

async function attempt(job: Job, accessToken: string | null) {
  const { method, path, query, body, contentType } = job.action;
  // The app or the login ended during an attempt, or it timed out. Sent again, it might count twice.
  if (job.isUnderWay && method === 'POST') {
    return giveUp(job, strings.offline.pleaseCheck, strings.offline.unknownEnd);
  }

  const request = new NetworkRequest(path);
  request.prepare({ method, params: query, data: body, contentType, accessToken });
  let hasLeft = false;
  request.options!.onUploadProgress = ({ loaded }) => {
    hasLeft ||= loaded > 0;
  };

  let reply: unknown;
  try {
    job.isUnderWay = true;
    await save(job);
    reply = await request.execute();
  } catch (error) {
    const { response, code } = error as Partial<RequestError>;
    // Without an answer, only a write that never left the device has surely not arrived.
    if (method === 'POST' && !response && (hasLeft || code === 'ECONNABORTED')) return;
    return retry(job, error, refusals.includes(response?.status ?? 0));
  }
  await finish(job, (effect) => effect.onSuccess?.(dispatch!, reply, job.action));
}

async function retry(job: Job, error: unknown, isRefused: boolean) {
  const isReplaced = jobs.some(
    ({ id, owner, action }) => id > job.id && owner === job.owner && action.key === job.action.key,
  );
  if (isReplaced) return remove(job);

  const delay = retryDelays[job.failures];
  // Only its own user hears of a failure: for another one it is tried again, and told, later.
  if ((isRefused || !delay) && (await currentOwner()) === job.owner) {
    return giveUp(job, strings.offline.notAccepted, errorMessage(error));
  }
  job.failures += 1;
  job.isUnderWay = false;
  job.dueAt = Date.now() + (delay ?? 0);
  await save(job);
}

/** Sends what is due, one after the other: an edit must not overtake the one before it. */
async function work() {
  clearTimeout(timer);
  if (!dispatch || !isStarted || isWorking) return;
  isWorking = true;
  try {
    await load();
    while (isStarted) {
      const accessToken = await getAccessToken();
      const owner = ownerOf(accessToken);
      const waiting = jobs.filter((job) => job.owner === owner);
      const due = waiting.find((job) => job.dueAt <= Date.now());
      if (due) await attempt(due, accessToken);
      else {
        const next = Math.min(...waiting.map((job) => job.dueAt));
        if (waiting.length) timer = setTimeout(work, next - Date.now());
        return;
      }
    }
  } finally {
    isWorking = false;
  }
}

/** Drops the older writes with this one's key; one that is under way can't be called back. */
async function removeReplaced({ id, owner, action }: Job) {
  const dropped = jobs.filter(
    (job) => job.action.key === action.key && job.owner === owner && job.id < id && !job.isUnderWay,
  );
  for (const job of dropped) await remove(job);
}

/** Keeps the writes made without a connection and sends each once, when its user is connected again. */
export const actionQueue = {
  /** Called once at start. */
  async init(storeDispatch: Dispatch) {
    dispatch = storeDispatch;
    await actionQueue.resume();
  },

  /** Called after each login: that user's writes show as waiting again, and are sent. */
  async resume() {
    await load();
    const owner = await currentOwner();
    const own = jobs.filter((job) => job.owner === owner);
    for (const { key, setCount } of queueEffects) {
      const count = own.filter((job) => job.action.key.includes(key)).length;
      if (setCount) dispatch?.({ type: setCount, payload: count });
    }
    await tellWhetherEmpty();
    work();
  },

  async addAction(action: QueuedAction) {
    await load();
    const owner = await currentOwner();
    const now = Date.now();
    const job = { id: ++lastId, owner, action, createdAt: now, failures: 0, dueAt: now, isUnderWay: false };
    await save(job);
    jobs.push(job);
    await removeReplaced(job);
    await tellWhetherEmpty();
    work();
  },

  /** The write that waits under a key, for one that takes its place and has to carry on what it held. */
  async getAction(key: string): Promise<QueuedAction | undefined> {
    await load();
    const owner = await currentOwner();
    return jobs.findLast((job) => job.owner === owner && job.action.key === key)?.action;
  },

  /** Runs `refresh` at the next start. It is no write: it is not stored, and nobody waits for it. */
  addRefresh(key: string, refresh: () => Promise<unknown>) {
    refreshes.set(key, refresh);
  },

  /** A fresh copy came without it. */
  removeRefresh(key: string) {
    refreshes.delete(key);
  },

  /** The connection is there. */
  start() {
    isStarted = true;
    for (const [key, refresh] of refreshes) {
      refreshes.delete(key);
      // After a failure the next look at the stale copy asks again.
      refresh().catch(() => {});
    }
    work();
  },

  /** The connection is gone. What is under way ends on its own. */
  stop() {
    isStarted = false;
    clearTimeout(timer);
  },
};
