import type { SQLiteBindValue } from 'expo-sqlite';
import { openDatabaseAsync } from 'expo-sqlite';
import { databaseTables } from './databaseTables';

async function open() {
  const database = await openDatabaseAsync('cache.db');
  await database.execAsync(databaseTables);
  return database;
}

/** It opens while the rest of the app loads. Without one, on a full disk for example, nothing is kept. */
const opening = open().catch(() => null);

export const hasDatabase = async (): Promise<boolean> => !!(await opening);

/** Runs one statement. Many rows go in as one, with `json_each(?)`. Does nothing without a database. */
export async function run(sql: string, values: SQLiteBindValue[] = []): Promise<void> {
  await (await opening)?.runAsync(sql, values);
}

/** The rows of a query; none without a database. */
export async function all<Row>(sql: string, values: SQLiteBindValue[] = []): Promise<Row[]> {
  return (await (await opening)?.getAllAsync<Row>(sql, values)) ?? [];
}
