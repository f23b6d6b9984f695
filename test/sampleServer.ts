import type { InternalAxiosRequestConfig } from 'axios';
import { AxiosError } from 'axios';
import { http } from '#/network/http';
import { actionQueue } from '#/network/offlineQueue';
import * as connection from '#/platform/connection';
import { app } from '../sample-server/app';
import { createToken } from '../sample-server/session';

/** The sample company answers the app's requests in this process. `onAnswer` may hold an answer back. */
export function connectSample(
  onAnswer: (method: string, path: string) => unknown = () => {},
  /** Of `JSON.parse`: what the app gets in place of a value. */
  change?: (key: string, value: unknown) => unknown,
) {
  http.client.defaults.adapter = async (request: InternalAxiosRequestConfig) => {
    const url = new URL(http.client.getUri(request));
    const method = request.method!.toUpperCase();
    const reply = await app.request(url.pathname + url.search, {
      method,
      headers: request.headers.toJSON() as Record<string, string>,
      body: request.data,
    });
    // Read here: lists of another world would have what the app's own lack.
    const data = JSON.parse(await reply.text(), change);
    await onAnswer(method, url.pathname);
    const response = { status: reply.status, statusText: '', data, headers: {}, config: request };
    if (reply.ok) return response;
    throw new AxiosError(`Status ${reply.status}`, '', request, null, response);
  };
}

/** What the server holds, or a colleague's change of it at another device. */
export async function askServer(path: string, changes?: object) {
  const accessToken = createToken({ UserId: 1002, AccountId: 1, UserTypeValue: 1 });
  const headers = { Authorization: `Bearer ${accessToken}`, 'Content-Type': 'application/json' };
  const change = changes && { method: 'PUT', body: JSON.stringify(changes) };
  const reply = await app.request(`/api${path}`, { headers, ...change });
  return ((await reply.json()) as any).data;
}

export function setOnline(isOnline: boolean) {
  jest
    .spyOn(connection, 'getConnection')
    .mockResolvedValue({ isConnected: isOnline, isInternetReachable: isOnline, isWiFi: true });
  if (isOnline) actionQueue.start();
  else actionQueue.stop();
}

/** Waits for something that happens by itself. */
export async function until(isTrue: () => boolean) {
  for (let tries = 0; tries < 3000 && !isTrue(); tries++) await new Promise((go) => setTimeout(go, 5));
  expect(isTrue()).toBe(true);
}
