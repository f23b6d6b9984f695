import { generateId } from '#/core/generateId';
import { all, hasDatabase, run } from '#/platform/database';
import { deviceMark } from '#/platform/deviceMark';

/**
 * One mark stands in the database and in the keychain. They differ after the app was deleted and installed again on an
 * iPhone, whose keychain stays, and when a backup has brought the database to another phone. Then the login in the
 * keychain doesn't count, and the writes that wait may have been sent by the other phone: their user is asked to look.
 */
export async function checkInstallation(forgetLogin: () => Promise<void>): Promise<void> {
  if (!(await hasDatabase())) return;
  const [row] = await all<{ mark: string }>('select mark from installation');
  const mark = row?.mark ?? null;
  const ofKeychain = await deviceMark.get();
  if (mark && mark === ofKeychain) return;
  if (mark !== ofKeychain) {
    await forgetLogin();
    // Long ago.
    await run(`update waiting_writes set job = json_set(job, '$.leftAt', 1)`);
  }
  const next = generateId();
  // The database first: what a full phone doesn't keep there must not stand in the keychain alone.
  await run('insert or replace into installation values (1, ?)', [next]);
  await deviceMark.set(next);
}
