import { withTimeout } from 'es-toolkit';
import type { SQLiteBindValue, SQLiteDatabase } from 'expo-sqlite';
import { openDatabaseAsync } from 'expo-sqlite';

/** Opened once: two openings at the same time break it in a browser. */
let opening: Promise<SQLiteDatabase | null> | undefined;

/** A second browser tab can't open it, or never gets an answer; the app then works without a cache. */
const open = () => {
  if (!opening) {
    const database = openDatabaseAsync('cache.db');
    const inTime = () => withTimeout(() => database, 2500);
    // Twice: the first time may pass while this thread loads the app's code and can't see the answer.
    opening = inTime()
      .catch(inTime)
      .catch(() => null);
  }
  return opening;
};

/** Runs one statement. Many rows go in as one, with `json_each(?)`. Does nothing without a database. */
export async function run(sql: string, values: SQLiteBindValue[] = []): Promise<void> {
  await (await open())?.runAsync(sql, values);
}

/** The rows of a query; none without a database. */
export async function all<Row>(sql: string, values: SQLiteBindValue[] = []): Promise<Row[]> {
  return (await (await open())?.getAllAsync<Row>(sql, values)) ?? [];
}
