import { dateLocale, dayjs } from './dates';
import * as formats from './formats';
import { strings } from './texts/strings';

type Name = keyof typeof formats;
type Case = [name: Name, args: unknown[], english: unknown, french?: unknown];

const at = (hour: number, minute = 0, day = 5) => new Date(2024, 2, day, hour, minute);
const span = (amount: number, unit: 'second' | 'minute' | 'day') => dayjs.duration(amount, unit);

/** French is as English where it is not given. */
const cases: Case[] = [
  ['toAmount', [1234.5], '$ 1,234.50'],
  ['toAmount', [-1234.5], '-$ 1,234.50'],
  ['toAmount', [0], '$ 0'],
  ['toAmount', [undefined], 'N/A'],
  ['toCurrency', [1234567.891], '1,234,567.89'],
  ['toCurrency', ['12.5'], '12.50'],
  ['toCurrency', [999.999], '1,000.00'],
  ['toCurrency', [''], '0.00'],
  ['toCurrency', ['twelve'], 'NaN'],
  ['toCurrencyWithDollar', [-0.5], '-$ 0.50'],
  ['toCurrencyWithDollar', [0], '$ 0.00'],
  ['toCurrencyWithDollar', [-0.001], '$ 0.00'],
  ['toFormattedCurrency', [1500], '+$1,500.00'],
  ['toFormattedCurrency', [-1500], '-$1,500.00'],
  ['toFormattedCurrency', [0], '$0.00'],
  ['toFormattedCurrency', ['x'], '$0.00'],
  ['numberFormatter', [1234.5678, 4], '1,234.5678'],
  ['numberFormatter', [null], '0'],
  ['roundTo', [1.256], 1.26],
  ['formatAnnualIncome', [999], '$ 999/yr', '$ 999/an'],
  ['formatAnnualIncome', [55_000], '$ 55k/yr', '$ 55k/an'],
  ['formatAnnualIncome', [1_250_000], '$ 1.25M/yr', '$ 1.25M/an'],
  ['toRentSpaceAmount', [18.5], '18.50 $/sqft/year'],

  ['toDateDisplayFormat', ['2024-03-01'], 'March 1, 2024', '1er mars 2024'],
  ['toDateDisplayFormat', ['2024-03-05T23:30:00', 'L'], '03/05/2024', '05/03/2024'],
  ['toDateDisplayFormat', [at(15), 'll'], 'Mar 5, 2024', '5 mars 2024'],
  ['toDateDisplayFormat', [null], ''],
  ['toDateDisplayFormat', ['Unit 12'], ''],
  ['toDateDisplayFormat', [0, 'LL', 'time'], '00:00'],
  ['toDateDisplayFormat', [605, 'LL', 'time'], '10:05'],
  ['toDateDisplayFormat', [90.5, 'LL', 'time'], ''],
  ['toDateDisplayFormat', ['2024-03-05', 'LL', 'yearMonth'], '2024-03'],
  [
    'getTimeRange',
    ['2024-03-05', '2024-04-05'],
    'March 5, 2024 — April 5, 2024',
    '5 mars 2024 — 5 avril 2024',
  ],
  ['getTimeRange', ['2024-03-05', null], 'Since March 5, 2024', 'Depuis le 5 mars 2024'],
  ['getTimeRange', [null, '2024-03-05'], 'Ends on March 5, 2024', 'Se termine le 5 mars 2024'],
  ['getTimeRange', [null, null], null],
  ['getMoveInOutRange', [null, null, null, null], 'Same dates', 'Mêmes dates'],
  [
    'getMoveInOutRange',
    [null, null, '2024-03-05', null],
    'No move in/out dates',
    "Aucune date d'entrée/sortie",
  ],
  [
    'getMoveInOutRange',
    ['2024-03-05', '2025-03-04', '2024-03-05', '2025-03-05'],
    'Same date — March 4, 2025',
    'Même date — 4 mars 2025',
  ],
  [
    'getMoveInOutRange',
    ['2024-03-05', null, '2024-03-05', '2025-03-05'],
    'Same date — No move out date',
    'Même date — Aucune date de sortie',
  ],
  [
    'getMoveInOutRange',
    [null, '2025-03-05', '2024-03-05', '2025-03-05'],
    'No move in date — Same date',
    "Aucune date d'entrée — Même date",
  ],

  ['momentToDateTimeObject', ['2024-03-05'], { year: 2024, month: 3, day: 5, hour: 0, minute: 0, second: 0 }],
  [
    'momentToDateTimeObject',
    [at(15, 20), true],
    { year: 2024, month: 3, day: 5, hour: 0, minute: 0, second: 0 },
  ],
  ['dateObjectToYYYYMMDDString', [{ year: 2024, month: 3, day: 5 }], '2024-03-05'],

  ['getTimeDiffString', [at(2, 5), at(0)], '2 hrs and  5 mins', '2 hrs et  5 mins'],
  ['getTimeDiffString', [at(2, 5, 8), at(0)], '3 days, 2 hrs and  5 mins', '3 jours, 2 hrs et  5 mins'],
  ['getTimeDiffString', [at(0, 1, 6), at(0)], '1 day and  1 min', '1 jour et  1 min'],
  ['getTimeDiffString', [at(0), at(0)], '1 min'],
  ['formatDuration', [span(0, 'second')], ''],
  ['formatDuration', [span(45, 'second')], 'Now', 'maintenant'],
  ['formatDuration', [span(90, 'second')], '1 minute ago', 'il y a 1 minute'],
  ['formatDuration', [span(60, 'minute')], '1h 0 min ago', 'il y a 1h 0 min'],
  ['formatDuration', [span(4, 'day')], '4d 0h ago', 'il y a 4j 0h'],
  ['formatDuration', [span(800, 'day')], '2y 2m ago', 'il y a 2y 2m'],

  ['minutesToHHMM', [0], '12:00 am', '0:00'],
  ['minutesToHHMM', [75], '1:15 am', '1:15'],
  ['minutesToHHMM', [720], '12:00 pm', '12:00'],
  ['minutesToHHMM', [780], '1:00 pm', '13:00'],
  ['numberToHhMm', [-75], '-01:15'],
  ['numberToHhMm', [6000], '100:00'],
  ['hoursToHMM', [0], 0],
  ['hoursToHMM', [0.1], '0:06'],
  ['hoursToHMM', [0.999], '1:00'],
  ['showMinsOrHour', [60], '60 mins'],
  ['showMinsOrHour', [90], '1:30 hour', '1:30 heure'],
  ['secondsToHHMMSS', [3725], '01:02:05'],
  ['secondsToHHMMSS', [360_000], '100:00:00'],

  ...[0, 1, 2, 3, 4, 11, 12, 13, 21, 22, 23, 31, 101, 111].map((day, index): Case => {
    const suffix = ['', 'st', 'nd', 'rd', 'th', 'th', 'th', 'th', 'st', 'nd', 'rd', 'st', 'st', 'th'][index];
    return ['getOrdinalSuffix', [day], `${day}${suffix}`];
  }),
  ['getOrdinalNumberSuffix', [22], 'nd'],
  ['getOrdinalNumberSuffix', [0], null],
  ['getLanguage', ['fr'], 'French', 'Français'],
  ['getLanguage', ['de'], ''],
  ['getLanguage', ['de', false], undefined],
];

const functions = { ...formats };

beforeAll(() => dateLocale.loadLocales());
afterAll(() => strings.setLanguage('en'));

describe.each(['en', 'fr'])('in %s', (language) => {
  beforeAll(() => {
    strings.setLanguage(language);
    dateLocale.setLanguage(language);
  });

  test.each(cases)('%s %j', (name, args, english, ...french) => {
    const format = functions[name] as (...args: unknown[]) => unknown;
    expect(format(...args)).toEqual(language === 'fr' && french.length ? french[0] : english);
  });
});
