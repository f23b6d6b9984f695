import { join } from 'node:path';

/** What browsers and Node have, and the engine of phones lacks. */
export const missingOnPhones = [
  'Array.fromAsync',
  'Array.prototype.toSorted',
  'Map.groupBy',
  'Object.groupBy',
  'FinalizationRegistry',
  'structuredClone',
  ...['DisplayNames', 'ListFormat', 'Locale', 'PluralRules', 'RelativeTimeFormat', 'Segmenter'].map(
    (name) => `Intl.${name}`,
  ),
  ...'drop every filter find flatMap forEach map reduce some take toArray'
    .split(' ')
    .map((name) => `Iterator.prototype.${name}`),
];

/** Under Jest the app doesn't find it; the sample server, which runs in the same process, does. */
export function hideFromApp() {
  const app = join(__dirname, '../src/');
  for (const path of missingOnPhones) {
    const holders = path.split('.');
    const name = holders.pop()!;
    const holder = holders.reduce((found, part) => found?.[part], globalThis as any);
    const value = holder?.[name];
    if (!value) continue;
    const get = () => {
      const caller = new Error().stack!.split('\n')[2];
      return caller.includes(app) ? undefined : value;
    };
    Object.defineProperty(holder, name, { configurable: true, get });
  }
}
