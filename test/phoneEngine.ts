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
