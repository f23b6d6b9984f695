import { pick } from 'es-toolkit';
import { actionQueue } from '#/network/offlineQueue';

/** The server's record with what was changed on this device and what it has yet to hear. */
export async function withUnsent<Json extends object>(
  path: string,
  fields: (keyof Json)[],
  fresh: Json,
  kept?: Json,
): Promise<Json> {
  const isWaiting = kept && (await actionQueue.hasWaiting({ key: '', method: 'PUT', path }));
  return isWaiting ? { ...fresh, ...pick(kept, fields) } : fresh;
}
