import { all, hasDatabase, run } from '#/platform/database';
import { secureStore } from '#/platform/secureStore';
import { checkInstallation } from './installation';

/** The stored login stands together in secure storage, apart from the caches. */
export const loginKeys = [
  'ACCESS_TOKEN',
  'REFRESH_TOKEN',
  'USER_TYPE',
  'USER_ID',
  'ACCESS_TOKEN_TMP',
  'REFRESH_TOKEN_TMP',
];

/** The access token of a login that has ended on this device, until the server has heard of it. */
export const ENDED_LOGIN = 'ENDED_ACCESS_TOKEN';

const isSecure = (key: string) => key === ENDED_LOGIN || loginKeys.includes(key);

const forgetLogin = async () => {
  for (const key of loginKeys) await secureStore.remove(key);
};
/** Nothing of a login or of the waiting writes is read before. What can't be told, on a locked phone, changes nothing. */
export const installationChecked = checkInstallation(forgetLogin).catch(() => {});

/** In a second browser tab the database can't open: there values last as long as the page. */
const memory = new Map<string, string>();

/** Small texts that survive a restart. */
export const keyValue = {
  /** Null when there is none. */
  async get(key: string): Promise<string | null> {
    if (isSecure(key)) {
      await installationChecked;
      return secureStore.get(key);
    }
    if (!(await hasDatabase())) return memory.get(key) ?? null;
    const [row] = await all<{ value: string }>('select value from keyValues where key = ?', [key]);
    return row?.value ?? null;
  },

  /** Which of these keys have a value. */
  async has(keys: string[]): Promise<Set<string>> {
    if (!(await hasDatabase())) return new Set(keys.filter((key) => memory.has(key)));
    const rows = await all<{ key: string }>(
      'select key from keyValues where key in (select value from json_each(?))',
      [JSON.stringify(keys)],
    );
    return new Set(rows.map(({ key }) => key));
  },

  async set(key: string, value: string): Promise<void> {
    if (isSecure(key)) {
      // Else it could forget the login that comes now.
      await installationChecked;
      await secureStore.set(key, value);
    } else if (await hasDatabase()) await run('insert or replace into keyValues values (?, ?)', [key, value]);
    else memory.set(key, value);
  },

  async remove(...keys: string[]): Promise<void> {
    for (const key of keys.filter(isSecure)) await secureStore.remove(key);
    if (await hasDatabase()) {
      await run('delete from keyValues where key in (select value from json_each(?))', [
        JSON.stringify(keys),
      ]);
    } else for (const key of keys) memory.delete(key);
  },

  async keys(): Promise<string[]> {
    const stored = (await hasDatabase())
      ? (await all<{ key: string }>('select key from keyValues')).map((row) => row.key)
      : memory.keys();
    return [...loginKeys, ...stored];
  },
};
