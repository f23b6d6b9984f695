import { dateLocale, dayjs } from './dates';
import * as formats from './formats';
import { strings } from './texts/strings';

type Case = [format: (...args: any[]) => unknown, args: unknown[], english: unknown, french?: unknown];

const at = (hour: number, minute = 0, day = 5) => new Date(2024, 2, day, hour, minute);
const span = (amount: number, unit: 'second' | 'minute' | 'day') => dayjs.duration(amount, unit);

/** French is as English where it is not given. */
const cases: Case[] = [
  [formats.toAmount, [1234.5], '$ 1,234.50'],
  [formats.toAmount, [-1234.5], '-$ 1,234.50'],
  [formats.toAmount, [0], '$ 0'],
  [formats.toAmount, [undefined], 'N/A', 'S.O.'],
  [formats.toCurrency, [1234567.891], '1,234,567.89'],
  [formats.toCurrency, ['12.5'], '12.50'],
  [formats.toCurrency, [999.999], '1,000.00'],
  [formats.toCurrency, [''], '0.00'],
  [formats.toCurrency, ['twelve'], 'NaN'],
  [formats.toCurrencyWithDollar, [-0.5], '-$ 0.50'],
  [formats.toCurrencyWithDollar, [0], '$ 0.00'],
  [formats.toCurrencyWithDollar, [-0.001], '$ 0.00'],
  [formats.toFormattedCurrency, [1500], '+$1,500.00'],
  [formats.toFormattedCurrency, [-1500], '-$1,500.00'],
  [formats.toFormattedCurrency, [0], '$0.00'],
  [formats.toFormattedCurrency, ['x'], '$0.00'],
  [formats.numberFormatter, [1234.5678, 4], '1,234.5678'],
  [formats.numberFormatter, [null], '0'],
  [formats.roundTo, [1.256], 1.26],
  [formats.formatAnnualIncome, [999], '$ 999/yr', '$ 999/an'],
  [formats.formatAnnualIncome, [55_000], '$ 55k/yr', '$ 55k/an'],
  [formats.formatAnnualIncome, [1_250_000], '$ 1.25M/yr', '$ 1.25M/an'],
  [formats.toSurface, [850], '850 Sq.ft.', '850 pi²'],

  [formats.formatPhoneNumber, ['(514) 555-1234'], '514 555-1234'],
  [formats.formatPhoneNumber, ['+15145551234 ext. 12'], '+1 514 555-1234 ext. 12'],
  [formats.formatPhoneNumber, ['1 (514) 555-1234'], '+1 514 555-1234'],
  [formats.formatPhoneNumber, ['+44 20 7946 0958'], '+44 20 7946 0958'],
  [formats.formatPhoneNumber, ['+4512345678'], '+4512345678'],

  [formats.toDateDisplayFormat, ['2024-03-01'], 'March 1, 2024', '1er mars 2024'],
  [formats.toDateDisplayFormat, ['2024-03-05T23:30:00', 'L'], '03/05/2024', '05/03/2024'],
  [formats.toDateDisplayFormat, [at(15), 'll'], 'Mar 5, 2024', '5 mars 2024'],
  [formats.toDateTimeText, ['2024-03-05T14:30:00'], 'Mar 5,2024 - 2:30 pm', '5 mars 2024 14:30'],
  [formats.toDateDisplayFormat, [null], ''],
  [formats.toDateDisplayFormat, ['Unit 12'], ''],
  [formats.toDateDisplayFormat, [0, 'LL', 'time'], '00:00'],
  [formats.toDateDisplayFormat, [605, 'LL', 'time'], '10:05'],
  [formats.toDateDisplayFormat, [90.5, 'LL', 'time'], ''],
  [formats.toDateDisplayFormat, ['2024-03-05', 'LL', 'yearMonth'], '2024-03'],
  [
    formats.getTimeRange,
    ['2024-03-05', '2024-04-05'],
    'March 5, 2024 — April 5, 2024',
    '5 mars 2024 — 5 avril 2024',
  ],
  [formats.getTimeRange, ['2024-03-05', null], 'Since March 5, 2024', 'Depuis le 5 mars 2024'],
  [formats.getTimeRange, [null, '2024-03-05'], 'Ends on March 5, 2024', 'Se termine le 5 mars 2024'],
  [formats.getTimeRange, [null, null], null],
  [formats.getMoveInOutRange, [null, null, null, null], 'Same dates', 'Mêmes dates'],
  [
    formats.getMoveInOutRange,
    [null, null, '2024-03-05', null],
    'No move in/out dates',
    "Aucune date d'entrée/sortie",
  ],
  [
    formats.getMoveInOutRange,
    ['2024-03-05', '2025-03-04', '2024-03-05', '2025-03-05'],
    'Same date — March 4, 2025',
    'Même date — 4 mars 2025',
  ],
  [
    formats.getMoveInOutRange,
    ['2024-03-05', null, '2024-03-05', '2025-03-05'],
    'Same date — No move out date',
    'Même date — Aucune date de sortie',
  ],
  [
    formats.getMoveInOutRange,
    [null, '2025-03-05', '2024-03-05', '2025-03-05'],
    'No move in date — Same date',
    "Aucune date d'entrée — Même date",
  ],

  [
    formats.momentToDateTimeObject,
    ['2024-03-05'],
    { year: 2024, month: 3, day: 5, hour: 0, minute: 0, second: 0 },
  ],
  [
    formats.momentToDateTimeObject,
    [at(15, 20), true],
    { year: 2024, month: 3, day: 5, hour: 0, minute: 0, second: 0 },
  ],
  [formats.dateObjectToYYYYMMDDString, [{ year: 2024, month: 3, day: 5 }], '2024-03-05'],

  [formats.getTimeDiffString, [at(2, 5), at(0)], '2 hrs and  5 mins', '2 hrs et  5 mins'],
  [formats.getTimeDiffString, [at(2, 5, 8), at(0)], '3 days, 2 hrs and  5 mins', '3 jours, 2 hrs et  5 mins'],
  [formats.getTimeDiffString, [at(0, 1, 6), at(0)], '1 day and  1 min', '1 jour et  1 min'],
  [formats.getTimeDiffString, [at(0), at(0, 5)], '1 min'],
  [formats.formatDuration, [span(0, 'second')], ''],
  [formats.formatDuration, [span(45, 'second')], 'Now', 'maintenant'],
  [formats.formatDuration, [span(90, 'second')], '1 minute ago', 'il y a 1 minute'],
  [formats.formatDuration, [span(60, 'minute')], '1h 0 min ago', 'il y a 1h 0 min'],
  [formats.formatDuration, [span(4, 'day')], '4d 0h ago', 'il y a 4j 0h'],
  [formats.formatDuration, [span(800, 'day')], '2y 2m ago', 'il y a 2y 2m'],

  [formats.minutesToHHMM, [0], '12:00 am', '0:00'],
  [formats.minutesToHHMM, [75], '1:15 am', '1:15'],
  [formats.minutesToHHMM, [720], '12:00 pm', '12:00'],
  [formats.minutesToHHMM, [780], '1:00 pm', '13:00'],
  [formats.numberToHhMm, [-75], '-01:15'],
  [formats.numberToHhMm, [6000], '100:00'],
  [formats.numberToHhMm, [8.2 * 60], '08:12'],
  [formats.hoursToHMM, [0], 0],
  [formats.hoursToHMM, [0.1], '0:06'],
  [formats.hoursToHMM, [0.999], '1:00'],
  [formats.showMinsOrHour, [60], '60 mins', '60 min'],
  [formats.showMinsOrHour, [90], '1:30 hours', '1:30 heures'],
  [formats.secondsToHHMMSS, [3725], '01:02:05'],
  [formats.secondsToHHMMSS, [360_000], '100:00:00'],

  ...[0, 1, 2, 3, 4, 11, 12, 13, 21, 22, 23, 31, 101, 111].map((day, index): Case => {
    const suffix = ['', 'st', 'nd', 'rd', 'th', 'th', 'th', 'th', 'st', 'nd', 'rd', 'st', 'st', 'th'][index];
    return [formats.getOrdinalSuffix, [day], `${day}${suffix}`];
  }),
  [formats.getOrdinalNumberSuffix, [22], 'nd'],
  [formats.getOrdinalNumberSuffix, [0], null],
  [formats.getLanguage, ['fr'], 'French', 'Français'],
  [formats.getLanguage, ['de'], ''],
  [formats.getLanguage, ['de', false], undefined],
];

beforeAll(() => dateLocale.loadLocales());
afterAll(() => strings.setLanguage('en'));

describe.each(['en', 'fr'])('in %s', (language) => {
  beforeAll(() => {
    strings.setLanguage(language);
    dateLocale.setLanguage(language);
  });

  test.each(cases.map((one) => ({ name: one[0].name, one })))('$name $#', ({ one }) => {
    const [format, args, english, ...french] = one;
    expect(format(...args)).toEqual(language === 'fr' && french.length ? french[0] : english);
  });
});
