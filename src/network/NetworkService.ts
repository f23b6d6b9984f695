import axios from 'axios';
import { isEmptyObject, pick } from 'es-toolkit';
import { constants } from '#/core/constants';
import { undoneBy } from '#/core/edit';
import { generateId } from '#/core/generateId';
import { createTurns } from '#/core/inTurn';
import type { PickedFile } from '#/core/records/PickedFile';
import { strings } from '#/core/texts/strings';
import { showAlert } from '#/platform/dialogs';
import { whileAwake } from '#/platform/keepAwake';
import { AsyncStorageService, hasStaleData } from './AsyncStorageService';
import type { Method } from './apiEndpoints';
import { ConnectivityManager } from './connectivity';
import { cacheOwner, getAccessToken } from './credentials';
import { isEndUnknown, NOT_REPLACED, RequestError } from './errors';
import { fileForm } from './fileForm';
import { checkSize, getFileType, MAX_DOC_SIZE } from './files';
import { http, toRequestError } from './http';
import { NetworkRequest } from './NetworkRequest';
import type { QueuedAction } from './offlineQueue';
import { actionQueue } from './offlineQueue';
import { besideTheirs, countsTwice, toRequest, wordsOf } from './writes';

/** The answer to a write that waits for the connection. */
export const QUEUED = Object.freeze({ queued: true });

type Id = string | number;

interface Resource {
  /** A path, or an endpoint that takes the `id`. */
  endpoint: string | ((id: Id) => string);
  id?: Id;
  method?: Method;
  bodyParams?: unknown;
  queryParams?: Record<string, unknown> | null;
}

/** The next edit of a record is made of what the last has left. */
const inTurn = createTurns();

/** Whether the server has neither taken nor refused the write: no answer came, or its login had ended. */
const isUndecided = ({ response, code = '' }: Partial<RequestError>) =>
  response ? response.status === 401 : ['ERR_NETWORK', 'ECONNABORTED', 'ERR_CANCELED'].includes(code);

/** Values that others have changed since they showed are replaced only when the user, who now reads them, says so. */
const mayReplace = ({ about, details }: QueuedAction, theirs: object) =>
  new Promise<boolean>((answer) => {
    const own = [about, wordsOf(pick(details!.after, Object.keys(theirs)))].filter(Boolean).join('\n');
    const { changedMeanwhile, replaceIt } = strings.offline;
    showAlert(changedMeanwhile, besideTheirs(own, theirs), [
      { text: strings.common.cancel, style: 'cancel', onPress: () => answer(false) },
      { text: replaceIt, style: 'destructive', onPress: () => answer(true) },
    ]);
  });

const pathOf = ({ endpoint, id }: Resource) => (typeof endpoint === 'string' ? endpoint : endpoint(id!));

export const NetworkService = {
  /** Reads a resource. With `save` a copy stays on the device and answers without a connection. */
  async getResource<State, Reply = any>({
    save,
    tryLocalFirst = false,
    storageKey,
    toState,
    inBackground = false,
    ...resource
  }: Resource & {
    save: boolean;
    /** Prefer the copy, also with a connection. */
    tryLocalFirst?: boolean;
    storageKey: string;
    /** Gets null when offline without a copy. */
    toState: (reply: Reply | null) => State;
    /** Nobody waits for the answer, so that other requests go first. */
    inBackground?: boolean;
  }): Promise<State> {
    const { id, method, bodyParams, queryParams } = resource;
    const key = id === undefined ? storageKey : `${storageKey}_${id}`;

    async function load(inBackground: boolean): Promise<Reply> {
      const owner = cacheOwner();
      const request = new NetworkRequest(pathOf(resource));
      request.prepare({ method, data: bodyParams, params: queryParams, inBackground });
      const reply = await request.execute();
      actionQueue.removeRefresh(key);
      // A full disk costs the copy, not the answer.
      if (save && owner === cacheOwner()) await AsyncStorageService.setItem(key, reply).catch(() => {});
      return reply;
    }

    const offline = save && !(await ConnectivityManager.isServerReachable());
    const copy = offline || tryLocalFirst ? await AsyncStorageService.getItem<Reply>(key) : null;
    if (copy && hasStaleData(copy.meta)) actionQueue.addRefresh(key, () => load(true));
    if (copy || offline) return toState(copy?.data ?? null);
    return toState(await load(inBackground));
  },

  /**
   * Sends a write. Without a connection, or once its login has ended, it may wait in the offline queue; the answer is
   * then `QUEUED`. While earlier writes of its record wait there it joins them, so that it never arrives before them.
   * What may have arrived waits there, too, until that is known, unless it would count twice: then it rejects, and
   * `isEndUnknown` says so.
   */
  async sendResource<Reply = any>({
    queueIfOffline = false,
    needsReply = false,
    actionQueueKey,
    contentType = 'application/json',
    accessToken: givenToken,
    ...resource
  }: Resource &
    Pick<QueuedAction, 'edit' | 'record' | 'about' | 'shown' | 'details' | 'isOnce'> & {
      queueIfOffline?: boolean;
      /** Refuse the write instead of queueing it: the caller goes on with the server's answer. */
      needsReply?: boolean;
      /** A later write with this key takes the place of the waiting one. */
      actionQueueKey?: string;
      contentType?: string;
      /** The login that it began with, which it keeps: the present one unless something came before. */
      accessToken?: string | null;
    }): Promise<Reply | typeof QUEUED> {
    const { method = 'PUT', bodyParams: body, queryParams: query, edit } = resource;
    const path = pathOf(resource);
    const key = actionQueueKey || generateId();
    const told = pick(resource, ['record', 'about', 'shown', 'details', 'isOnce']);
    const action = { key, method, path, query, body, edit, contentType, ...told };
    const accessToken = givenToken ?? (await getAccessToken());
    const canWait = queueIfOffline && !needsReply && (method !== 'GET' || !!actionQueueKey);

    async function wait(leftAt?: number) {
      await actionQueue.addAction(action, accessToken, leftAt);
      return QUEUED;
    }
    let theirs = {};
    function compare(newest: object) {
      theirs = action.details ? undoneBy(action.details, newest) : {};
      if (!isEmptyObject(theirs))
        throw new RequestError(strings.editNote.notReplaced, undefined, NOT_REPLACED);
    }
    async function send() {
      const startedAt = Date.now();
      const isOffline = (queueIfOffline || needsReply) && !(await ConnectivityManager.isServerReachable());
      if (isOffline && !canWait) throw new RequestError(strings.errors.internetRequired);
      const isBehind =
        (canWait || (needsReply && edit)) && (await actionQueue.hasWaiting(action, accessToken));
      if (isBehind && needsReply) {
        actionQueue.resume();
        throw new RequestError(strings.offline.othersFirst);
      }
      if (isOffline || isBehind) return wait();
      try {
        const request = await toRequest(action, accessToken, compare);
        if (!queueIfOffline || !countsTwice(action)) return await request.execute<Reply>();
        return await actionQueue.follow(action, accessToken, () => request.execute<Reply>());
      } catch (error) {
        const hasLeft = isEndUnknown(error);
        // What can't be kept is for its user to look at.
        if (canWait && hasLeft && !countsTwice(action))
          return wait(startedAt).catch(() => Promise.reject(error));
        if (canWait && !hasLeft && isUndecided(error as RequestError)) return wait();
        throw error;
      }
    }
    if (!edit) return send();
    // No other edit waits for the answer. What comes meanwhile is asked about, too.
    const sendEdit = (): ReturnType<typeof send> =>
      inTurn(send).catch(async (error) => {
        if (error.code !== NOT_REPLACED || !(await mayReplace(action, theirs))) throw error;
        Object.assign(action.details!.before, theirs);
        return sendEdit();
      });
    return sendEdit();
  },

  /** Sends one picked file, at once; its reply's `id` attaches the file in a later request. */
  async upload({
    uploadEndpoint,
    uploadParams,
    partName = 'File',
    isAttached,
    content,
  }: {
    uploadEndpoint: string;
    uploadParams?: { visibleToTenants?: boolean } | null;
    /** The name under which the endpoint reads the file. */
    partName?: string;
    /** The endpoint attaches the file to its record by itself: its reply needs no id. */
    isAttached?: boolean;
    content: PickedFile;
  }) {
    const { signal } = http;
    checkSize(content);
    const form = await fileForm(partName, { ...content, type: getFileType(content, 'content/png') });
    if (uploadParams?.visibleToTenants !== undefined) {
      form.append('visibleToTenants', `${uploadParams.visibleToTenants}`);
      form.append('isVisibleToTenants', `${uploadParams.visibleToTenants}`);
    }

    // The way back from the camera may renew the login, which ends the old token.
    await http.renewal;
    const headers = { Authorization: await getAccessToken(), 'Accept-Language': strings.getLanguage() };
    // A slow connection takes a minute for 3 MB.
    const timeout = constants.access.fetchTimeout + (content.fileSize ?? MAX_DOC_SIZE) / 50;
    // Not on the shared road: a large file takes its time, and several may go side by side.
    const { data } = await whileAwake(() =>
      axios.post(constants.network.BASE_URL + uploadEndpoint, form, { headers, signal, timeout }),
    ).catch((error) => Promise.reject(toRequestError(error)));
    if (!isAttached && !data?.id)
      throw new RequestError(data?.errorMessage || strings.errors.unexpectedError);
    return data;
  },
};
