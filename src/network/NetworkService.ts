import axios from 'axios';
import { constants } from '#/core/constants';
import { generateId } from '#/core/generateId';
import type { PickedFile } from '#/core/records/PickedFile';
import { strings } from '#/core/texts/strings';
import { AsyncStorageService, hasStaleData } from './AsyncStorageService';
import type { Method } from './apiEndpoints';
import { ConnectivityManager } from './connectivity';
import { cacheOwner, getAccessToken } from './credentials';
import { RequestError } from './errors';
import { filePart } from './filePart';
import { checkSize, getFileType } from './files';
import { toRequestError } from './http';
import { NetworkRequest } from './NetworkRequest';
import { actionQueue } from './offlineQueue';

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
   * Sends a write. Without a connection it may wait in the offline queue; the answer is then `QUEUED`. While
   * earlier writes of its record wait there it joins them, so that it never arrives before them.
   */
  async sendResource<Reply = any>({
    queueIfOffline = false,
    needsReply = false,
    actionQueueKey,
    contentType = 'application/json',
    record,
    shown,
    ...resource
  }: Resource & {
    queueIfOffline?: boolean;
    /** Offline, refuse the write instead of queueing it: the caller goes on with the server's answer. */
    needsReply?: boolean;
    /** A later write with this key takes the place of the waiting one. */
    actionQueueKey?: string;
    contentType?: string;
    /** What it changes, such as "Issues/410", where the path doesn't say. */
    record?: string;
    /** What a screen shows of it while it waits. */
    shown?: unknown;
  }): Promise<Reply | typeof QUEUED> {
    const { method = 'PUT', bodyParams: body, queryParams: query } = resource;
    const path = pathOf(resource);
    const key = actionQueueKey || generateId();
    const action = { key, method, path, query, body, contentType, record, shown };

    const canWait = queueIfOffline && !needsReply && (method !== 'GET' || !!actionQueueKey);
    const isOffline = (queueIfOffline || needsReply) && !(await ConnectivityManager.isServerReachable());
    if (isOffline && !canWait) throw new RequestError(strings.errors.internetRequired);
    if (isOffline || (canWait && (await actionQueue.hasWaiting(action)))) {
      await actionQueue.addAction(action);
      return QUEUED;
    }
    return new NetworkRequest(path).prepare({ method, data: body, params: query, contentType }).execute();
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
    checkSize(content);
    const form = new FormData();
    form.append(partName, await filePart({ ...content, type: getFileType(content, 'content/png') }));
    if (uploadParams?.visibleToTenants !== undefined) {
      form.append('visibleToTenants', `${uploadParams.visibleToTenants}`);
      form.append('isVisibleToTenants', `${uploadParams.visibleToTenants}`);
    }

    const headers = { Authorization: await getAccessToken(), 'Accept-Language': strings.getLanguage() };
    // Not on the shared road: a large file takes its time, and several may go side by side.
    const { data } = await axios
      .post(constants.network.BASE_URL + uploadEndpoint, form, { headers })
      .catch((error) => Promise.reject(toRequestError(error)));
    if (!isAttached && !data?.id)
      throw new RequestError(data?.errorMessage || strings.errors.unexpectedError);
    return data;
  },
};
