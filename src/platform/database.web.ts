import type { SQLiteBindValue } from 'expo-sqlite';

const worker = new Worker(new URL('./databaseWorker', window.location.href));
const tabs = new BroadcastChannel('cache.db');

/** One tab has the database. It tells the others, so that they start at once, without any. */
const opening = new Promise<boolean>((resolve) => {
  worker.onmessage = ({ data: isOpen }) => resolve(isOpen);
  worker.onerror = () => resolve(false);
  tabs.onmessage = ({ data }) => data === 'taken' && resolve(false);
  tabs.postMessage('free?');
});

const questions = new Map<number, { resolve: (rows: any[]) => void; reject: (error: Error) => void }>();
let lastId = 0;

opening.then((isOpen) => {
  if (!isOpen) {
    tabs.close();
    return worker.terminate();
  }
  tabs.onmessage = ({ data }) => data === 'free?' && tabs.postMessage('taken');
  tabs.postMessage('taken');
  worker.onmessage = ({ data: { id, rows, error } }) => {
    const { resolve, reject } = questions.get(id)!;
    questions.delete(id);
    if (rows) resolve(rows);
    else reject(new Error(error));
  };
});

export const hasDatabase = (): Promise<boolean> => opening;

/** The rows of a query; none without a database. */
export async function all<Row>(sql: string, values: SQLiteBindValue[] = []): Promise<Row[]> {
  if (!(await opening)) return [];
  return new Promise((resolve, reject) => {
    questions.set(++lastId, { resolve, reject });
    worker.postMessage({ id: lastId, sql, values });
  });
}

/** Runs one statement. Many rows go in as one, with `json_each(?)`. Does nothing without a database. */
export async function run(sql: string, values: SQLiteBindValue[] = []): Promise<void> {
  await all(sql, values);
}
