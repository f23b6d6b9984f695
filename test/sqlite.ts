import type { BindParams, SqlValue } from 'sql.js';
import initSqlJs from 'sql.js';

/** What the app uses of expo-sqlite, with real SQL and without a phone. */
export async function openDatabaseAsync() {
  const { Database } = await initSqlJs();
  const database = new Database();
  return {
    async execAsync(sql: string) {
      database.exec(sql);
    },
    async runAsync(sql: string, values?: BindParams) {
      database.run(sql, values);
    },
    async getAllAsync(sql: string, values?: BindParams) {
      const statement = database.prepare(sql, values);
      const rows: Record<string, SqlValue>[] = [];
      while (statement.step()) rows.push(statement.getAsObject());
      statement.free();
      return rows;
    },
  };
}
