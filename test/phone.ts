import { setMaxListeners } from 'node:events';
import type { InternalAxiosRequestConfig } from 'axios';
import { AxiosError, CanceledError } from 'axios';
import * as secureStore from 'expo-secure-store';
import type { Alert } from 'react-native';
import * as database from '#/platform/database';
import { app as server } from '../sample-server/app';
import { createToken, readToken } from '../sample-server/session';

/** What happens to a phone beside what its user does. */
export const phone = {
  isOnline: true,
  isFull: false,
  /** The server refuses all writes for a while. */
  isRefused: false,
  user: 0,
  /** What was told, and to whom. */
  alerts: [] as { text: string; user: number }[],
  /** What goes wrong with the next request that reads, and with the next one that writes. */
  fate: {} as { read?: string; write?: string },
  /** The writes that the server has taken, and whether the app has heard so. */
  taken: [] as { body: string; user: number; at: number; isAnswered: boolean }[],
};

const refusals = [401, 403, 500, 503].map((status) => `gets ${status}`);
export const fates = ['is lost', 'gets no answer', 'times out', 'is answered late', ...refusals];

const trip = (seconds = 1) => new Promise((go) => setTimeout(go, seconds * 1000));
const tokenOf = (UserId: number) => createToken({ UserId, AccountId: 1, UserTypeValue: 1 });

/** They stay when the app starts again: to load them takes longer than a day. */
const libraries =
  `react react-native react-native-paper react-redux @react-navigation/native @sentry/react-native axios
  es-toolkit expo expo-image expo-file-system expo-image-manipulator expo-sharing`.split(/\s+/);
const loaded: Record<string, unknown> = {};

type Work = (...args: any[]) => Promise<any>;

/** Starts the app: its code is loaded anew, and what was stored is still there. End the one before first. */
export async function startApp() {
  jest.resetModules();
  for (const name of libraries) jest.doMock(name, () => (loaded[name] ??= jest.requireActual(name)));
  const life = { isAlive: true, underWay: 0 };
  /** What has ended does and hears nothing more. */
  const whileAlive =
    (work: Work): Work =>
    (...args) =>
      new Promise((resolve, reject) => {
        const isHeard = (tell: (end: any) => void) => (end: any) => life.isAlive && tell(end);
        if (life.isAlive) work(...args).then(isHeard(resolve), isHeard(reject));
      });

  const { getItemAsync, setItemAsync, deleteItemAsync } = secureStore;
  jest.doMock('expo-secure-store', () => ({
    getItemAsync: whileAlive(getItemAsync),
    setItemAsync: whileAlive(setItemAsync),
    deleteItemAsync: whileAlive(deleteItemAsync),
  }));
  jest.doMock('#/platform/database', () => ({
    hasDatabase: async () => true,
    all: whileAlive(database.all),
    run: whileAlive(async (sql, values) => {
      if (phone.isFull && /^(insert|vacuum)/.test(sql)) throw new Error('database or disk is full');
      return database.run(sql, values);
    }),
  }));
  jest.doMock('#/platform/connection', () => ({
    getConnection: async () => ({ isConnected: phone.isOnline, isInternetReachable: phone.isOnline }),
  }));
  jest.doMock('#/platform/showAlert', () => jest.requireActual('#/platform/showAlert.android'));
  let closeOpen = () => {};
  /** Android closes an open alert, unread, for the next. Its user reads for a while and takes the first way out. */
  const alert: typeof Alert.alert = (title, message, buttons, options) => {
    closeOpen();
    const { user } = phone;
    const reading = setTimeout(() => {
      closeOpen = () => {};
      if (!life.isAlive) return;
      phone.alerts.push({ text: `${title} ${message}`, user });
      buttons?.[0]?.onPress?.();
    }, 5000);
    closeOpen = () => {
      clearTimeout(reading);
      options?.onDismiss?.();
    };
  };
  const native = await import('react-native');
  native.Alert.alert = alert;
  native.AppState.currentState = 'active';

  const { http } = await import('#/network/http');
  /** A second to the server, and one back. */
  async function answer(request: InternalAxiosRequestConfig) {
    const way = request.method === 'get' ? 'read' : 'write';
    // Positions are reported beside it all.
    const isOfUser = !/geolocation/i.test(request.url!);
    const fate = (isOfUser && phone.fate[way]) || '';
    if (isOfUser) delete phone.fate[way];
    const goOn = (isCutOff = false, code = 'ERR_NETWORK') => {
      if (isCutOff || !phone.isOnline || !life.isAlive) throw new AxiosError('Network Error', code, request);
    };
    goOn(fate === 'is lost');
    request.onUploadProgress?.({ loaded: 1 } as never);
    await trip();
    goOn();
    const { pathname, search } = new URL(http.client.getUri(request));
    const headers = request.headers.toJSON() as Record<string, string>;
    const refusal = phone.isRefused && way === 'write' && isOfUser ? 'gets 500' : fate;
    const reply = refusals.includes(refusal)
      ? Response.json({}, { status: Number(refusal.slice(-3)) })
      : await server.request(pathname + search, {
          method: request.method!.toUpperCase(),
          headers,
          body: request.data,
        });
    const data = JSON.parse(await reply.text());
    const user = readToken(headers.Authorization)!.UserId;
    const write = { body: `${request.data}`, user, at: Date.now(), isAnswered: false };
    if (reply.ok && way === 'write') phone.taken.push(write);
    await trip({ 'is answered late': 60, 'times out': 89 }[fate]);
    goOn(fate === 'times out', 'ECONNABORTED');
    goOn(fate === 'gets no answer');
    write.isAnswered = !request.signal?.aborted;
    const response = { status: reply.status, statusText: '', data, headers: {}, config: request };
    if (reply.ok) return response;
    throw new AxiosError(`Status ${reply.status}`, '', request, null, response);
  }
  http.client.defaults.adapter = whileAlive((request) => {
    life.underWay++;
    const signal = request.signal as AbortSignal;
    setMaxListeners(0, signal);
    const isCancelled = new Promise<never>((_, reject) =>
      signal.addEventListener('abort', () => reject(new CanceledError('', request))),
    );
    return Promise.race([answer(request).finally(() => life.underWay--), isCancelled]);
  });

  const { store } = await import('#/app/store');
  const { actionQueue } = await import('#/network/offlineQueue');
  const { ConnectivityManager } = await import('#/network/connectivity');
  const { openStoredCaches, startSession, storeLogin } = await import('#/network/credentials');
  const app = {
    life,
    connect: () => ConnectivityManager.setConnected(store.dispatch, phone.isOnline),
    async login(user: number) {
      const tokens = { accessToken: tokenOf(user), refreshToken: 'refresh', userType: 1 };
      if (await storeLogin(startSession(), tokens)) phone.user = user;
      await actionQueue.resume();
    },
    /** A logout ends what is under way. */
    cancelRequests: () => http.cancelRequests(),
  };
  http.configure({ onUnauthorized: () => app.login(phone.user) });
  await openStoredCaches();
  await actionQueue.init(store.dispatch);
  app.connect();
  return app;
}
