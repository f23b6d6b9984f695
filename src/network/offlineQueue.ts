import type { Dispatch } from '@reduxjs/toolkit';
import { uniqBy } from 'es-toolkit';
import { joinEdits } from '#/core/edit';
import { toDateDisplayFormat } from '#/core/formats';
import { JWT } from '#/core/JWT';
import { strings } from '#/core/texts/strings';
import { reportError } from '#/platform/crashReports';
import { all, hasDatabase, run } from '#/platform/database';
import { showAlert } from '#/platform/dialogs';
import { getAccessToken } from './credentials';
import { errorMessage, isEndUnknown, RequestError } from './errors';
import { installationChecked } from './keyValue';
import type { Write } from './writes';
import { toRequest } from './writes';

/** A write made without a connection. It is stored, so it is plain data. */
export interface QueuedAction extends Write {
  /** One write waits under a key: a later one takes its place. */
  key: string;
  /** What it changes, where the path doesn't say, such as "Issues/410". Writes of one record keep their order. */
  record?: string;
  /** What a screen shows of it until it has arrived: of a record's details the changed fields. */
  shown?: object;
}

export interface QueueEffect {
  /** Text in the keys of the writes that this row is about. */
  key: string;
  /** The action type that tells a list how many of these writes wait. */
  setCount?: string;
  /** The queue goes on when this and the next one have ended: they may load their code first. */
  onSuccess?: (dispatch: Dispatch, reply: any, action: QueuedAction) => unknown;
  /** The write was refused or given up; the server holds its old values. */
  onFailure?: (dispatch: Dispatch, action: QueuedAction) => unknown;
  /** Nobody made these by hand, so nobody is told when one fails. */
  isSilent?: boolean;
}

/** What follows the end of a queued write. Features add their rows at start; every row that fits counts. */
export const queueEffects: QueueEffect[] = [];

interface Job {
  id: number;
  /** Who made the write: only this user's login sends it. */
  owner: string | null;
  action: QueuedAction;
  createdAt: number;
  failures: number;
  /** The next attempt is not made before, unless something speaks for trying at once. */
  dueAt: number;
  isUrgent?: boolean;
  /** An attempt has begun and its end is not known. */
  isUnderWay: boolean;
}

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const retryDelays = [2 * MINUTE, 10 * MINUTE, HOUR, 3 * HOUR, 24 * HOUR, 48 * HOUR];

/** Sending it again would change nothing: only a login, a wait or a healthier server could. */
const isRefusal = (status = 0) =>
  status === 500 || (status >= 400 && status < 500 && ![401, 408, 429].includes(status));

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
    await installationChecked;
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

/** "issues/410" of "/Issues/410/Messages". What has no id yet stands for itself. */
const recordOf = ({ record, path, key }: QueuedAction) =>
  (record ?? /[^/?]+\/[^/?]*\d[^/?]*/.exec(path)?.[0] ?? key).toLowerCase();

const effectsOf = ({ key }: QueuedAction) => queueEffects.filter((effect) => key.includes(effect.key));

/** Tells the app whether anything of this user waits, and each list how many of its own writes. */
async function tellWaiting() {
  const own = await ownJobs();
  dispatch?.({ type: 'global/SET_ACTION_QUEUE_EMPTY', payload: { isEmpty: !own.length } });
  for (const { key, setCount } of queueEffects) {
    const payload = own.filter(({ action }) => action.key.includes(key)).length;
    if (setCount) dispatch?.({ type: setCount, payload });
  }
}

async function finish(job: Job, follow: (effect: QueueEffect) => unknown) {
  await remove(job);
  // Another user may have come meanwhile; what follows is about lists of this one.
  if ((await currentOwner()) !== job.owner) return;
  for (const effect of effectsOf(job.action)) {
    try {
      await follow(effect);
    } catch (error) {
      reportError(error);
    }
  }
  await tellWaiting();
}

async function giveUp(job: Job, title: string, reason: string) {
  const { key } = job.action;
  const [, name] = Object.entries(strings.offline.writes).find(([text]) => key.includes(text)) ?? [];
  const what = `${name ?? strings.offline.otherWrite}, ${toDateDisplayFormat(job.createdAt, 'LLL')}`;
  if (!effectsOf(job.action).some((effect) => effect.isSilent)) showAlert(title, `${what}\n\n${reason}`);
  await finish(job, (effect) => effect.onFailure?.(dispatch!, job.action));
}

async function attempt(job: Job, accessToken: string | null) {
  const { method, isOnce } = job.action;
  // The app or the login ended during an attempt, or it timed out. Sent again, it might count twice.
  if (job.isUnderWay && (method === 'POST' || isOnce)) {
    return giveUp(job, strings.offline.pleaseCheck, strings.offline.unknownEnd);
  }

  let reply: unknown;
  try {
    const request = await toRequest(job.action, accessToken);
    // Another write has taken its place meanwhile.
    if (!jobs.includes(job)) return;
    job.isUnderWay = true;
    await save(job);
    reply = await request.execute();
  } catch (error) {
    // It stays under way, and its user is asked to look.
    if (isEndUnknown(error)) return;
    return retry(job, error);
  }
  await finish(job, (effect) => effect.onSuccess?.(dispatch!, reply, job.action));
}

/** Whether a write takes the place of an older one. Those of former versions hold bodies, which no edit contains. */
const replaces = ({ id, owner, action }: Job, older: Job) =>
  id > older.id &&
  owner === older.owner &&
  action.key === older.action.key &&
  !action.edit === !older.action.edit;

async function retry(job: Job, error: unknown) {
  if (jobs.some((later) => replaces(later, job))) return remove(job);

  const isRefused = isRefusal((error as Partial<RequestError>).response?.status);
  // An attempt ahead of its time doesn't count.
  const isInTime = job.dueAt <= Date.now();
  const delay = retryDelays[job.failures];
  // Only its own user hears of a failure: for another one it is tried again, and told, later.
  if ((isRefused || (isInTime && !delay)) && (await currentOwner()) === job.owner) {
    return giveUp(job, strings.offline.notAccepted, errorMessage(error));
  }
  if (isInTime) {
    job.failures += 1;
    job.dueAt = Date.now() + (delay ?? 0);
  }
  job.isUrgent = false;
  job.isUnderWay = false;
  await save(job);
}

/** Sends what is due, one after the other. Of each record only the oldest may leave, so that none overtakes it. */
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
      const oldest = uniqBy(waiting, ({ action }) => recordOf(action));
      const due = oldest.find((job) => job.isUrgent || job.dueAt <= Date.now());
      if (due) await attempt(due, accessToken);
      else {
        const next = Math.min(...oldest.map((job) => job.dueAt));
        if (waiting.length) timer = setTimeout(work, next - Date.now());
        return;
      }
    }
  } finally {
    isWorking = false;
  }
}

/** The writes of the current user, oldest first. */
async function ownJobs() {
  await load();
  const owner = await currentOwner();
  return jobs.filter((job) => job.owner === owner);
}

async function waitingWith(write: QueuedAction) {
  const record = recordOf(write);
  return (await ownJobs()).filter(({ action }) => recordOf(action) === record);
}

/** What waits after a failure is tried again now: something has changed since. */
function hurry(waiting: Job[]) {
  for (const job of waiting) job.isUrgent = true;
}

/** Drops the older writes that this one replaces; one that is under way can't be called back. */
async function removeReplaced(job: Job) {
  for (const older of jobs.filter((one) => replaces(job, one) && !one.isUnderWay)) await remove(older);
}

/** An edit that takes the place of a waiting one holds the changes of both. */
function withWaiting(job: Job): Job {
  const { action } = job;
  const waiting = jobs.findLast((older) => replaces(job, older))?.action;
  if (!action.edit || !waiting?.edit) return job;
  const edit = { ...action.edit, ...joinEdits(waiting.edit, action.edit) };
  return { ...job, action: { ...action, edit, shown: { ...waiting.shown, ...action.shown } } };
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
    hurry(await ownJobs());
    await tellWaiting();
    work();
  },

  async addAction(action: QueuedAction) {
    // What can't be kept would be lost with the page: its user had better wait for the connection.
    if (!(await hasDatabase())) throw new RequestError(strings.errors.internetRequired);
    await load();
    const owner = await currentOwner();
    const now = Date.now();
    const fresh = { id: ++lastId, owner, action, createdAt: now, failures: 0, dueAt: now, isUnderWay: false };
    const job = withWaiting(fresh);
    await save(job);
    jobs.push(job);
    await removeReplaced(job);
    hurry(await waitingWith(action));
    await tellWaiting();
    work();
  },

  /** The write that waits under a key, for one that takes its place and has to carry on what it held. */
  async getAction(key: string): Promise<QueuedAction | undefined> {
    return (await ownJobs()).findLast(({ action }) => action.key === key)?.action;
  },

  /** The writes that wait under keys with this text, oldest first. */
  getActions: async (text: string): Promise<QueuedAction[]> =>
    (await ownJobs()).map(({ action }) => action).filter(({ key }) => key.includes(text)),

  /** What the waiting writes change of the record at this path, as its screens show it. */
  getShown: async (path: string): Promise<object> =>
    Object.assign(
      {},
      ...(await waitingWith({ key: path, method: 'GET', path })).map(({ action }) => action.shown),
    ),

  /** Whether writes of the same record wait, behind which this one belongs. */
  hasWaiting: async (write: QueuedAction) => (await waitingWith(write)).length > 0,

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
    if (!isStarted) hurry(jobs);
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
