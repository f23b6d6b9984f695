import { strings } from '#/core/texts/strings';

/** The server's answer to a request that it refused. */
export interface ErrorReply {
  status: number;
  /** `errorMessage` is meant for the user, `errorKey` for comparing. */
  data: { errorMessage?: string; errorKey?: string };
}

/** The code of a write that its user has given up for what others have changed meanwhile. */
export const NOT_REPLACED = 'ERR_NOT_REPLACED';

/** What every failed request rejects with. It holds no headers and no body, so it is safe to report. */
export class RequestError extends Error {
  constructor(
    message: string,
    /** Missing when no answer came: no connection, time-out, cancelled. */
    public response?: ErrorReply,
    /** The HTTP client's code, such as "ECONNABORTED". */
    public code?: string,
    public isEndUnknown = false,
  ) {
    super(message);
    this.name = 'RequestError';
  }
}

/** The text to show for any failure: the server's own words before ours. */
export function errorMessage(error: unknown): string {
  const { response, message, code } = (error ?? {}) as Partial<RequestError>;
  if (response?.data?.errorMessage) return response.data.errorMessage;
  // The HTTP client has English words only.
  if (code === 'ERR_NETWORK') return strings.offline.mode;
  if (response?.status === 401) return strings.errors.accessDenied;
  if (response) return `${strings.errors.unexpectedError} (${response.status})`;
  return message || strings.errors.unexpectedError;
}

/** Whether a write was cut off after it had left: it may have arrived, and nobody knows. */
export const isEndUnknown = (error: unknown): boolean =>
  (error as Partial<RequestError> | null)?.isEndUnknown === true;

/** The text to show for a failed write. */
export const writeErrorMessage = (error: unknown) =>
  isEndUnknown(error) ? strings.offline.unknownEnd : errorMessage(error);

/** The server's stable key of a refusal, or an empty text. */
export const errorKey = (error: unknown): string =>
  (error as Partial<RequestError> | null)?.response?.data?.errorKey ?? '';
