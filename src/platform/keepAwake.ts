import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';
import { generateId } from '#/core/generateId';

/** Keeps the screen on meanwhile: an iPhone that locks itself ends what is being sent. */
export async function whileAwake<Result>(work: () => Promise<Result>): Promise<Result> {
  const tag = generateId();
  // Some browsers refuse it. Nobody waits for either.
  const awake = activateKeepAwakeAsync(tag);
  try {
    return await work();
  } finally {
    awake.then(() => deactivateKeepAwake(tag)).catch(() => {});
  }
}
