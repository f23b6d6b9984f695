import { constants } from '#/core/constants';
import type { Method } from './apiEndpoints';
import type { GatewayRequest } from './requestGateway';
import { requestGateway } from './requestGateway';

interface RequestOptions {
  method?: Method;
  data?: unknown;
  params?: Record<string, unknown> | null;
  contentType?: string;
  /** The whole "Authorization" header, in place of the stored login's. */
  accessToken?: string | null;
  timeout?: number;
  /** Nobody waits for the answer, so that other requests go first. */
  inBackground?: boolean;
}

/** One request to the server: `new NetworkRequest(endpoint).prepare({ … }).execute()`. */
export class NetworkRequest {
  readonly url: string;
  options?: GatewayRequest;

  constructor(endpoint: string, isAbsolute = false) {
    this.url = isAbsolute ? endpoint : constants.network.BASE_URL + endpoint;
  }

  prepare({
    method = 'GET',
    data,
    params,
    contentType = 'application/json',
    accessToken,
    timeout = constants.access.fetchTimeout,
    inBackground,
  }: RequestOptions = {}) {
    const headers = { 'Content-Type': contentType };
    this.options = { method, params, data, url: this.url, headers, timeout, inBackground };
    if (accessToken) this.options.headers!.Authorization = accessToken;
    return this;
  }

  /** Sends this token in place of the stored one, or none at all. */
  updateToken(token: string | null) {
    this.options!.headers!.Authorization = token && `Bearer ${token}`;
    return this;
  }

  /** The reply's body. Without a token of its own, the request carries the login stored by then. */
  async execute<Reply = any>(): Promise<Reply> {
    return (await requestGateway.request<Reply>(this.options!)).data;
  }
}
