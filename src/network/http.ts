import type { AxiosResponse, InternalAxiosRequestConfig } from 'axios';
import axios, { AxiosError } from 'axios';
import { config } from '#/core/config';
import { strings } from '#/core/texts/strings';
import { appVersion, osName, osVersion } from '#/platform/device';
import { endpoints } from './apiEndpoints';
import { endLoginOf, renewedAccess } from './credentials';
import { RequestError } from './errors';
import { isOwnUrl } from './ownHosts';

const client = axios.create({ baseURL: config.REACT_APP_SERVER_URL });

let onUnauthorized = () => {};
let running = new AbortController();

/** The HTTP client that all requests share. */
export const http = {
  client,
  /** Is there while the login is being renewed. */
  renewal: undefined as Promise<void> | undefined,

  /** `onUnauthorized` runs after the server refused the stored login, which is then removed. */
  configure(options: { onUnauthorized: () => void }) {
    onUnauthorized = options.onUnauthorized;
  },

  /** What `cancelRequests` ends. A request takes it when it is made, not when its turn comes. */
  get signal() {
    return running.signal;
  },

  /** Ends every request that was made before. Those of the next login are not among them. */
  cancelRequests() {
    running.abort();
    running = new AbortController();
  },
};

const isOwn = (request: InternalAxiosRequestConfig) => isOwnUrl(client.getUri(request));

/** The requests of which something has left the device. */
const left = new WeakSet<object>();
const startedAt = new WeakMap<object, number>();

client.interceptors.request.use((request) => {
  startedAt.set(request, Date.now());
  if (!isOwn(request)) request.headers.delete('Authorization');
  // A browser sets its own.
  if (osName !== 'web') request.headers.set('User-Agent', `tovarin/${appVersion}/${osName}/${osVersion}`);
  request.headers.set('Accept-Language', strings.getLanguage());
  if (request.method !== 'get') request.onUploadProgress = ({ loaded }) => loaded && left.add(request);
  return request;
});

/** A network that blocks the way, or a host that is being looked after, answers in the server's place: with a page. */
function refusePage(response: AxiosResponse) {
  const { data, config: request } = response;
  if (typeof data !== 'string' || !/^\s*<([!?]|html\b)/i.test(data)) return response;
  // The server has got nothing.
  left.delete(request);
  throw new AxiosError('Network Error', AxiosError.ERR_NETWORK, request);
}

client.interceptors.response.use(refusePage);
// Uploads go without the client.
axios.interceptors.response.use(refusePage);

client.interceptors.response.use(undefined, async (error: AxiosError) => {
  const { config: request, response } = error;
  // React Native for Android tells a time-out as a failed connection.
  if (error.code === 'ERR_NETWORK' && request?.timeout) {
    const hasTimedOut = Date.now() - startedAt.get(request)! >= request.timeout;
    if (hasTimedOut) error.code = 'ECONNABORTED';
  }
  if (response?.status === 401 && request && isOwn(request)) {
    const token = `${request.headers.get('Authorization') ?? ''}`.replace(/^bearer /i, '');
    // The old token may have ended while the new one was on its way: with that the request leaves again.
    if (!request.url?.endsWith(endpoints.auth.refreshToken)) await http.renewal;
    const access = await renewedAccess(token);
    if (access)
      return client.request({ ...request, headers: request.headers.concat({ Authorization: access }) });
    // A late refusal of an earlier login says nothing about the present one.
    if (token && (await endLoginOf(token))) onUnauthorized();
  }
  throw Object.assign(toRequestError(error), { isEndUnknown: isUnanswered(error) });
});

/** Whether a write left and nobody told its end; a 504 comes from a proxy that gave up waiting. */
function isUnanswered({ config: request, code, response }: AxiosError) {
  if (!request || request.method === 'get') return false;
  if (response) return response.status === 504;
  // Nobody sees a request without a body leave.
  return left.has(request) || (code === 'ECONNABORTED' && !request.data);
}

/** Keeps what callers may see of a failure: no headers, no body, so no token either. */
export function toRequestError({ message, code, config: request, response }: AxiosError) {
  if (response) {
    const data = typeof response.data === 'object' && response.data ? response.data : {};
    return new RequestError(message, { status: response.status, data }, code);
  }
  if (code === 'ECONNABORTED') message = `${strings.errors.timeout}, URL: ${request?.url}`;
  if (code === 'ERR_CANCELED') message = 'User disconnected';
  return new RequestError(message, undefined, code);
}
