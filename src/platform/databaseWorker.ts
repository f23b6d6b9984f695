import { databaseTables } from './databaseTables';

// The database library's own parts for a browser, which its package doesn't name.
const { AccessHandlePoolVFS } = require('../../node_modules/expo-sqlite/web/wa-sqlite/AccessHandlePoolVFS');
const { Factory, SQLITE_ROW } = require('../../node_modules/expo-sqlite/web/wa-sqlite/sqlite-api');
const { default: createModule } = require('../../node_modules/expo-sqlite/web/wa-sqlite/wa-sqlite');
const wasm = require('../../node_modules/expo-sqlite/web/wa-sqlite/wa-sqlite.wasm');

/** The database of a browser, in a thread of its own: one message a question, one an answer. */
async function open() {
  const module = await createModule({ locateFile: () => wasm });
  const sqlite = Factory(module);
  sqlite.vfs_register(await AccessHandlePoolVFS.create('expo-sqlite', module), true);
  const database = await sqlite.open_v2('cache.db');
  await sqlite.exec(database, databaseTables);

  self.onmessage = async ({ data: { id, sql, values } }) => {
    try {
      const rows: object[] = [];
      for await (const statement of sqlite.statements(database, sql)) {
        sqlite.bind_collection(statement, values);
        const names: string[] = sqlite.column_names(statement);
        while ((await sqlite.step(statement)) === SQLITE_ROW) {
          const row = sqlite.row(statement);
          rows.push(Object.fromEntries(names.map((name, index) => [name, row[index]])));
        }
      }
      self.postMessage({ id, rows });
    } catch (error) {
      self.postMessage({ id, error: String(error) });
    }
  };
}

// The page before this one may still hold the files, which nobody can open twice. Its lock goes when it has gone.
navigator.locks
  .request('cache.db', { signal: AbortSignal.timeout(10_000) }, async () => {
    await open();
    self.postMessage(true);
    return new Promise(() => {});
  })
  .catch(() => self.postMessage(false));
