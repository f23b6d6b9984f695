import type { Dispatch } from '@reduxjs/toolkit';
import { pick, uniqBy } from 'es-toolkit';
import type { Edit } from '#/core/edit';
import { hasArrived, joinEdits, undoneBy, without, withoutFirst } from '#/core/edit';
import { toDateDisplayFormat } from '#/core/formats';
import { JWT } from '#/core/JWT';
import { strings } from '#/core/texts/strings';
import { reportError } from '#/platform/crashReports';
import { all, hasDatabase, run } from '#/platform/database';
import type { DialogButton } from '#/platform/dialogs';
import { showAlert } from '#/platform/dialogs';
import { getAccessToken } from './credentials';
import { errorMessage, isEndUnknown, RequestError } from './errors';
import { installationChecked } from './keyValue';
import { NetworkRequest } from './NetworkRequest';
import type { RecordEdit, Write } from './writes';
import { besideTheirs, countsTwice, toRequest, wordsOf } from './writes';

/** A write made without a connection. It is stored, so it is plain data. */
export interface QueuedAction extends Write {
  /** One write waits under a key: a later one takes its place. */
  key: string;
  /** What it changes, where the path doesn't say, such as "Issues/410". Writes of one record keep their order. */
  record?: string;
  /** The name by which its user knows that record. */
  about?: string;
  /** What a list of waiting writes shows of it. */
  shown?: object;
  /** What it changes of a record's details, as pages show them, and where these are read and kept. */
  details?: Edit & { path: string; keys: string[] };
}

export interface QueueEffect {
  /** Text in the keys of the writes that this row is about. */
  key: string;
  /** The action type that tells a list how many of these writes wait. */
  setCount?: string;
  /** Follows the end of such a write. Unless it `isTaken`, the server has refused it, or may have. */
  onEnd?: (dispatch: Dispatch, action: QueuedAction, isTaken: boolean) => unknown;
  /** Nobody made these by hand, so nobody is told when one fails, and nothing follows. */
  isSilent?: boolean;
}

/** What is known of queued writes. The frame and features add their rows at start; every row that fits counts. */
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
  /** When the first attempt began that may have arrived. */
  leftAt?: number;
  /** How many logins have ended at it. */
  denials?: number;
  /** Why it was not accepted. It isn't sent again: whoever has read so may have made it anew. */
  refusal?: string;
}

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
/** So long a change that may have arrived is made again: hardly anybody has changed it back by then. */
const DOUBT = 5 * MINUTE;
const retryDelays = [2 * MINUTE, 10 * MINUTE, HOUR, 3 * HOUR, 24 * HOUR, 48 * HOUR];

/** Sending it again would change nothing: only a login, a wait or a healthier server could. */
function isRefusal(error: unknown) {
  const { status = 0 } = (error as Partial<RequestError>).response ?? {};
  return status === 500 || (status >= 400 && status < 500 && ![401, 408, 429].includes(status));
}

let dispatch: Dispatch | undefined;
let isStarted = false;
let isWorking = false;
let timer: ReturnType<typeof setTimeout> | undefined;

/** Oldest first. The database holds the same jobs, for the next start. */
let jobs: Job[] = [];
let lastId = 0;
let loading: Promise<void> | undefined;
/** What leaves at once. */
const direct = new Set<Job>();
/** What waits until its user has read of it. */
const unread = new Set<Job>();

const refreshes = new Map<string, () => Promise<unknown>>();

const load = () => {
  loading ??= (async () => {
    await installationChecked;
    const rows = await all<{ job: string }>('select job from waiting_writes order by id');
    jobs = rows.map(({ job }) => {
      // Former versions kept no time.
      const { isUnderWay, ...rest } = JSON.parse(job);
      return isUnderWay ? { leftAt: rest.createdAt, ...rest } : rest;
    });
    lastId = jobs.at(-1)?.id ?? 0;
  })();
  // The next one who needs it tries again.
  loading.catch(() => {
    loading = undefined;
  });
  return loading;
};

const save = (job: Job) =>
  run('insert or replace into waiting_writes values (?, ?)', [job.id, JSON.stringify(job)]);

async function remove(job: Job) {
  jobs = jobs.filter((other) => other !== job);
  // What a full disk doesn't let go is looked at again at the next start.
  await run('delete from waiting_writes where id = ?', [job.id]).catch(reportError);
}

const ownerOf = (accessToken: string | null) => {
  const claims = JWT.parseToken(accessToken);
  return claims && `${claims.accountId}/${claims.userId}`;
};

const currentOwner = async () => ownerOf(await getAccessToken());
const isOfCurrentUser = async ({ owner }: Job) => owner === (await currentOwner());

/** "issues/410" of "/Issues/410/Messages". What has no id yet stands for itself. */
const recordOf = ({ record, details, path, key }: QueuedAction) =>
  (record ?? /[^/?]+\/[^/?]*\d[^/?]*/.exec(details?.path ?? path)?.[0] ?? details?.path ?? key).toLowerCase();

const effectsOf = ({ key }: QueuedAction) => queueEffects.filter((effect) => key.includes(effect.key));
const isSilent = (action: QueuedAction) => effectsOf(action).some((effect) => effect.isSilent);

/** Tells the app whether anything of this user waits, and each list how many of its own writes. */
async function tellWaiting() {
  const own = await ownJobs();
  dispatch?.({ type: 'global/SET_ACTION_QUEUE_EMPTY', payload: { isEmpty: !own.length } });
  for (const { key, setCount } of queueEffects) {
    const payload = own.filter(({ action }) => action.key.includes(key)).length;
    if (setCount) dispatch?.({ type: setCount, payload });
  }
}

/** A later edit, made on top of a refused one, would take what is there again for somebody else's change. */
async function detachLater({ id, owner, action }: Job) {
  const record = recordOf(action);
  for (const later of jobs) {
    if (later.id <= id || later.owner !== owner || recordOf(later.action) !== record) continue;
    for (const part of ['edit', 'details'] as const) {
      const [first, second] = [action[part], later.action[part]];
      if (first && second) Object.assign(second, withoutFirst(first, second));
    }
    await save(later).catch(() => {});
  }
}

async function finish(job: Job, isTaken: boolean) {
  if (!isTaken) await detachLater(job);
  await remove(job);
  // Another user may have come meanwhile; what follows is about lists of this one.
  if (!(await isOfCurrentUser(job))) return;
  for (const effect of isSilent(job.action) ? [] : effectsOf(job.action)) {
    try {
      await effect.onEnd?.(dispatch!, job.action, isTaken);
    } catch (error) {
      reportError(error);
    }
  }
  await tellWaiting();
}

const enteredIn = ({ body, edit, details, shown }: QueuedAction) => ({
  ...(body as object),
  ...edit?.after,
  ...details?.after,
  ...shown,
});

/** By which its user recognises a write, and can make it again: its kind and time, its record, what was entered. */
function describe({ action, createdAt }: Job, entered = enteredIn(action)) {
  const [, name] = Object.entries(strings.offline.writes).find(([text]) => action.key.includes(text)) ?? [];
  const what = `${name ?? strings.offline.otherWrite}, ${toDateDisplayFormat(createdAt, 'LLL')}`;
  return [what, action.about, wordsOf(entered)].filter(Boolean).join('\n');
}

/** Writes of other records go on meanwhile. */
function tell(job: Job, title: string, message: string, buttons: DialogButton[]) {
  unread.add(job);
  const answers = buttons.map(({ onPress, ...button }) => ({
    ...button,
    async onPress() {
      await onPress?.();
      unread.delete(job);
      work();
    },
  }));
  showAlert(title, message, answers);
}

async function giveUp(job: Job, title: string, reason: string) {
  // Only its own user hears of it, at the next login.
  if (!(await isOfCurrentUser(job))) return;
  if (isSilent(job.action)) return finish(job, false);
  // Should the app end before it is read, it is told again at the next start.
  await save(job).catch(() => {});
  const ok = { text: strings.common.ok, onPress: () => finish(job, false) };
  tell(job, title, `${describe(job)}\n\n${reason}`, [ok]);
}

/** Whether the record tells if a write has arrived. After a message or a payment there is no telling. */
const isVisible = ({ details }: QueuedAction) => !!details && Object.keys(details.after).length > 0;

/** The record as it is now, if it tells of the write. */
async function readNewest(action: QueuedAction, accessToken: string | null) {
  if (!isVisible(action)) return;
  const params = { timestamp: Date.now() };
  return (await new NetworkRequest(action.details!.path).prepare({ params, accessToken }).execute()).data;
}

/** Values that others have changed since are replaced only when the user, who now reads them, says so. */
function asksBeforeUndoing(job: Job, edit: RecordEdit, newest: object) {
  const details = job.action.details!;
  const theirs = undoneBy(details, newest);
  const fields = Object.keys(theirs);
  if (!fields.length) return false;
  // The answer decides, also when it comes late.
  job.leftAt = undefined;
  const { changedMeanwhile, leaveIt, replaceIt } = strings.offline;
  const own = describe(job, pick(details.after, fields));
  tell(job, changedMeanwhile, besideTheirs(own, theirs), [
    {
      text: leaveIt,
      style: 'cancel',
      onPress() {
        for (const part of [details, edit]) Object.assign(part, without(part, fields, edit.together));
        // All of it was left as others have it.
        if (!isVisible(job.action)) return finish(job, false);
      },
    },
    { text: replaceIt, style: 'destructive', onPress: () => void Object.assign(details.before, theirs) },
  ]);
  return true;
}

async function attempt(job: Job, accessToken: string | null) {
  const { action, leftAt } = job;
  /** Another write may take its place while the record is being read. */
  const isReplaced = () => !jobs.includes(job);
  // An old login may have ended at it, not two: it is the write that its user may not make.
  if ((job.denials ?? 0) > 1) job.refusal = strings.errors.accessDenied;
  if (job.refusal) return giveUp(job, strings.offline.notAccepted, job.refusal);
  let request: NetworkRequest;
  try {
    const newest = (leftAt || action.edit) && (await readNewest(action, accessToken));
    // What others have changed is only for its own user to read, at the next login.
    if (!(await isOfCurrentUser(job)) || isReplaced()) return;
    if (leftAt) {
      if (newest && hasArrived(action.details!, newest)) return finish(job, true);
      // Sent again, it might count twice, or undo what others have done since.
      if (countsTwice(action) || leftAt < Date.now() - DOUBT)
        return giveUp(job, strings.offline.pleaseCheck, strings.offline.unknownEnd);
    }
    if (newest && action.edit && asksBeforeUndoing(job, action.edit, newest)) return;
    request = await toRequest(action, accessToken);
  } catch (error) {
    return isReplaced() ? undefined : retry(job, error);
  }
  if (isReplaced()) return;

  job.leftAt ??= Date.now();
  try {
    // The app may end before the answer.
    await save(job);
  } catch (error) {
    job.leftAt = leftAt;
    throw error;
  }
  try {
    await request.execute();
  } catch (error) {
    // An earlier attempt may have arrived unseen: nothing is cancelled twice, for example.
    const newest = isRefusal(error) && (await readNewest(action, accessToken).catch(() => null));
    if (newest && hasArrived(action.details!, newest)) return finish(job, true);
    // Not before: a new edit would take its place while the record is being read.
    if (!isEndUnknown(error)) job.leftAt = leftAt;
    // Later, too, nothing would tell whether it has arrived.
    else if (countsTwice(action) && !isVisible(action))
      return giveUp(job, strings.offline.pleaseCheck, strings.offline.unknownEnd);
    return retry(job, error);
  }
  await finish(job, true);
}

async function retry(job: Job, error: unknown) {
  const { status } = (error as Partial<RequestError>).response ?? {};
  // The token may have ended alone, and a new one be there.
  if (status === 401 && !(await isOfCurrentUser(job))) job.denials = (job.denials ?? 0) + 1;
  // An attempt ahead of its time doesn't count.
  const isInTime = job.dueAt <= Date.now();
  const delay = retryDelays[job.failures];
  if ((isRefusal(error) || (isInTime && !delay)) && (await isOfCurrentUser(job))) {
    job.refusal = errorMessage(error);
    return giveUp(job, strings.offline.notAccepted, job.refusal);
  }
  if (isInTime) {
    job.failures += 1;
    job.dueAt = Date.now() + (delay ?? 0);
  }
  job.isUrgent = false;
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
      const oldest = uniqBy(waiting, ({ action }) => recordOf(action)).filter((job) => !unread.has(job));
      const due = oldest.find((job) => job.isUrgent || job.dueAt <= Date.now());
      if (due) await attempt(due, accessToken);
      else {
        const next = Math.min(...oldest.map((job) => job.dueAt));
        if (oldest.length) timer = setTimeout(work, next - Date.now());
        return;
      }
    }
  } catch (error) {
    // The storage failed; what waits is still there.
    reportError(error);
    timer = setTimeout(work, retryDelays[0]);
  } finally {
    isWorking = false;
  }
}

/** The writes of a user, the current one unless said otherwise, oldest first. */
async function ownJobs(accessToken?: string | null) {
  await load();
  const owner = ownerOf(accessToken ?? (await getAccessToken()));
  return jobs.filter((job) => job.owner === owner);
}

async function waitingWith(write: QueuedAction, accessToken?: string | null) {
  const record = recordOf(write);
  return (await ownJobs(accessToken)).filter(({ action }) => recordOf(action) === record);
}

/** What waits after a failure is tried again now: something has changed since. */
function hurry(waiting: Job[]) {
  for (const job of waiting) job.isUrgent = true;
}

/** Nobody else's login sends it, so it needs one. */
async function newJob(action: QueuedAction, accessToken: string | null): Promise<Job> {
  await load();
  const owner = ownerOf(accessToken);
  if (!owner) throw new RequestError(strings.errors.accessDenied);
  const now = Date.now();
  return { id: ++lastId, owner, action, createdAt: now, failures: 0, dueAt: now };
}

/** What may have arrived can't be called back, nor what its user is reading of: a new write follows it. */
const isReplaceable = (job: Job) => !job.leftAt && !job.refusal && !unread.has(job);

/** The writes whose place a new one takes. */
const replacedBy = ({ owner, action }: Job) =>
  jobs.filter(
    (older) =>
      isReplaceable(older) &&
      owner === older.owner &&
      action.key === older.action.key &&
      // Those of former versions hold bodies, which no edit contains.
      !action.edit === !older.action.edit,
  );

/** An edit that takes the place of another holds the changes of both. */
function join(first: QueuedAction, second: QueuedAction): QueuedAction {
  if (!first.edit || !second.edit) return second;
  const details = first.details &&
    second.details && { ...second.details, ...joinEdits(first.details, second.details) };
  return { ...second, edit: { ...second.edit, ...joinEdits(first.edit, second.edit) }, details };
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

  /** It belongs to the user of this login, and may have arrived if it has left before. */
  async addAction(action: QueuedAction, accessToken: string | null, leftAt?: number) {
    const job = { ...(await newJob(action, accessToken)), leftAt };
    const replaced = replacedBy(job);
    job.action = [...replaced.map((older) => older.action), action].reduce(join);
    try {
      if (!(await hasDatabase())) throw new Error('No database');
      await save(job);
    } catch {
      // What can't be kept would be lost with the page: its user had better wait for the connection.
      throw new RequestError(strings.errors.internetRequired);
    }
    jobs.push(job);
    for (const older of replaced.filter(isReplaceable)) await remove(older);
    hurry(await waitingWith(action, accessToken));
    await tellWaiting();
    work();
  },

  /**
   * For a write that leaves at once and must not arrive twice: should the app end before the answer, or a logout cut
   * it off, its user is asked to look at the next start or login.
   */
  async follow<Reply>(action: QueuedAction, accessToken: string | null, send: () => Promise<Reply>) {
    // What can't be kept leaves all the same.
    const job = await newJob(action, accessToken).catch(() => null);
    if (!job) return send();
    job.leftAt = job.createdAt;
    direct.add(job);
    await save(job).catch(() => {});
    try {
      return await send();
    } catch (error) {
      if (isEndUnknown(error) && (error as RequestError).code === 'ERR_CANCELED') jobs.push(job);
      throw error;
    } finally {
      direct.delete(job);
      if (!jobs.includes(job)) await remove(job);
    }
  },

  /** The write that waits under a key, for one that takes its place and has to carry on what it held. */
  async getAction(key: string): Promise<QueuedAction | undefined> {
    return (await ownJobs()).findLast(({ action }) => action.key === key)?.action;
  },

  /** The writes that wait under keys with this text, oldest first. */
  getActions: async (text: string): Promise<QueuedAction[]> =>
    (await ownJobs()).map(({ action }) => action).filter(({ key }) => key.includes(text)),

  /** What the writes that have yet to arrive change of the record at this path. */
  getEdits: async (path: string): Promise<Edit[]> => {
    const record = recordOf({ key: path, method: 'GET', path });
    const owner = await currentOwner();
    await load();
    return [...jobs, ...direct]
      .filter((job) => job.owner === owner && recordOf(job.action) === record)
      .flatMap(({ action }) => action.details ?? []);
  },

  /** Whether writes of the same record wait, behind which this one belongs. */
  hasWaiting: async (write: QueuedAction, accessToken: string | null) =>
    (await waitingWith(write, accessToken)).length > 0,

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
