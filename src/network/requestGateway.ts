import type { AxiosRequestConfig, AxiosResponse } from 'axios';
import { delay, Semaphore } from 'es-toolkit';
import { getAccessToken } from './credentials';
import { http } from './http';

export interface GatewayRequest extends AxiosRequestConfig {
  /** Nobody waits for the answer, so that other requests go first. */
  inBackground?: boolean;
}

const WINDOW = 1000;
/** So many requests may start within a second. */
const starts = new Semaphore(13);
/** In the background three run at a time, because a phone has few connections to a server, and six a second. */
const background = new Semaphore(3);

/** Lets at most 13 requests start within a second; the others wait their turn. */
export const requestGateway = {
  async request<Reply = any>({ inBackground, ...config }: GatewayRequest): Promise<AxiosResponse<Reply>> {
    const { signal } = http;
    // The login of the one who asks, also when another user has come before the request leaves.
    const headers = { Authorization: await getAccessToken(), ...config.headers };
    const data = config.method?.toUpperCase() === 'GET' ? undefined : config.data;
    const send = async () => {
      await starts.acquire();
      setTimeout(() => starts.release(), WINDOW);
      return http.client.request<Reply>({ ...config, data, headers, signal });
    };
    if (!inBackground) return send();

    await background.acquire();
    const reply = send();
    Promise.allSettled([reply, delay(WINDOW / 2)]).then(() => background.release());
    return reply;
  },
};
