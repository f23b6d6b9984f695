import { generateId } from '#/core/generateId';
import { strings } from '#/core/texts/strings';
import { RequestError } from './errors';
import type { QUEUED } from './NetworkService';
import { NetworkService } from './NetworkService';

interface Options {
  endpoint: string;
  bodyParams: object;
  /** Without a connection it waits under a name that begins so. */
  key: string;
  /** Refuse it instead: the caller goes on with the new record's id. */
  needsReply?: boolean;
}

/** Makes a new record. A reply without its id fails: nothing was made, and the form stays open. */
export async function createRecord({ key, ...options }: Options): Promise<{ id: number } | typeof QUEUED> {
  const reply = await NetworkService.sendResource<{ id: number } | null>({
    ...options,
    method: 'POST',
    queueIfOffline: true,
    actionQueueKey: `${key}_${generateId()}`,
  });
  if (!reply || !('queued' in reply || reply.id)) throw new RequestError(strings.errors.unexpectedError);
  return reply;
}
