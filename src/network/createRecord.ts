import { generateId } from '#/core/generateId';
import { strings } from '#/core/texts/strings';
import { RequestError } from './errors';
import { NetworkService, QUEUED } from './NetworkService';

interface Options {
  endpoint: string;
  bodyParams: object;
  /** Without a connection it waits under a name that begins so. */
  key: string;
  /** Refuse it instead: the caller goes on with the new record's id. */
  needsReply?: boolean;
  /** Where the reply has the id. */
  idField?: string;
}

/** Makes a new record. A reply without its id fails: nothing was made, and the form stays open. */
export async function createRecord({
  key,
  idField = 'id',
  ...options
}: Options): Promise<{ id: number } | typeof QUEUED> {
  const reply = await NetworkService.sendResource<Record<string, number> | null>({
    ...options,
    method: 'POST',
    queueIfOffline: true,
    actionQueueKey: `${key}_${generateId()}`,
  });
  if (reply === QUEUED) return QUEUED;
  const id = (reply as Record<string, number> | null)?.[idField];
  if (!id) throw new RequestError(strings.errors.unexpectedError);
  return { id };
}
