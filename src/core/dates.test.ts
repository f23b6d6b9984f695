import { dateLocale, dayjs, formatTime, noonOf } from './dates';

beforeAll(() => dateLocale.loadLocales());
afterEach(() => dateLocale.setLanguage('en'));

test.each([
  ['en', 5, 'second', 'just now', 'just now'],
  ['en', 3, 'day', '3 d ago', 'in 3 d'],
  ['en', 2, 'year', '2 y ago', 'in 2 y'],
  ['fr', 5, 'second', 'maintenant', 'maintenant'],
  ['fr', 3, 'day', 'il y a 3 jours', 'dans 3 jours'],
  ['fr', 1, 'year', 'il y a 1 an', 'dans 1 an'],
] as const)('in %s, %i %s away', (language, amount, unit, past, future) => {
  dateLocale.setLanguage(language);
  const now = dayjs();
  expect(now.subtract(amount, unit).from(now)).toBe(past);
  expect(now.add(amount, unit).from(now)).toBe(future);
});

test.each([
  ['2024-03-05T03:30', '20 h'],
  ['2024-03-04T00:05', '1 d'],
  ['2024-03-03T23:55', '2 d'],
  ['2024-03-07T00:05', '2 d'],
])('an age counts calendar days: %s is %s away from late on of 5 March', (date, age) => {
  jest.useFakeTimers({ now: new Date('2024-03-05T23:30') });
  expect(dayjs(date).fromNow(true)).toBe(age);
  jest.useRealTimers();
});

test('French long dates, half-days and words for near days', () => {
  dateLocale.setLanguage('fr');
  const date = dayjs('2024-03-01T15:04');
  expect(date.format('LLLL A')).toBe('vendredi 1er mars 2024 15:04 MD');
  expect(date.calendar('2024-03-02')).toBe('Hier à 15:04');
  expect(dayjs('1er août 2024', 'Do MMMM YYYY').format('YYYY-MM-DD')).toBe('2024-08-01');
});

test('weeks start on the day that the server prescribes, in both languages', () => {
  for (const [day, start] of [
    [0, '2024-03-03'],
    [1, '2024-03-04'],
    [6, '2024-03-02'],
  ] as const) {
    dateLocale.setWeekStart(day);
    for (const language of ['en', 'fr']) {
      dateLocale.setLanguage(language);
      expect(dayjs('2024-03-05').startOf('week').format('YYYY-MM-DD')).toBe(start);
    }
  }
});

test.each(['2027-01-01', '2027-02-28', '2027-03-14', '2027-07-01T23:30', '2027-11-07'])(
  'the day %s stays the same from Newfoundland to Hawaii',
  (picked) => {
    const sent = new Date(noonOf(dayjs(picked)));
    const zones = ['America/St_Johns', 'America/Halifax', 'America/Vancouver', 'Pacific/Honolulu', 'UTC'];
    const shown = zones.map((timeZone) => sent.toLocaleDateString('en-CA', { timeZone }));
    expect(shown).toEqual(zones.map(() => picked.slice(0, 10)));
  },
);

test('the time of day', () => {
  expect([0, 75, 545, 1439].map(formatTime)).toEqual(['00:00', '01:15', '09:05', '23:59']);
});
