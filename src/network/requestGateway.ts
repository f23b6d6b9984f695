import type { AxiosRequestConfig, AxiosResponse } from 'axios';
import { delay } from 'es-toolkit';
import { getAccessToken } from './credentials';
import { http } from './http';

const STARTS = 13;
const WINDOW = 1000;
const starting: symbol[] = [];

/** Lets at most 13 requests start within a second; the others wait their turn. */
export const requestGateway = {
  async request<Reply = any>(config: AxiosRequestConfig): Promise<AxiosResponse<Reply>> {
    // The login of the one who asks, also when another user has come before the request leaves.
    const headers = { Authorization: await getAccessToken(), ...config.headers };
    const data = config.method?.toUpperCase() === 'GET' ? undefined : config.data;

    const id = Symbol();
    starting.push(id);
    while (starting.indexOf(id) >= STARTS) await delay(WINDOW);
    setTimeout(() => starting.splice(starting.indexOf(id), 1), WINDOW);

    return http.client.request({ ...config, data, headers });
  },
};
