import { dayjs } from '#/core/dates';
import type { WorkSpan } from './workSpan';
import { changeSpan, newSpan, readDuration, spanFields } from './workSpan';

const now = dayjs('2026-12-31T10:00');
const at = (hour: number, minute = 0) => hour * 60 + minute;
type Change = Parameters<typeof changeSpan>[1];

test.each<[what: string, changes: Change[], start: string, stop: string, minutes: number]>([
  ['a typed duration ends now', [{ minutes: 90 }], '31 8:30', '31 10:0', 90],
  ['it begins today at the earliest', [{ minutes: 700 }], '31 0:0', '31 11:40', 700],
  ['an end after midnight', [{ start: at(23) }, { end: at(1) }], '31 23:0', '1 1:0', 120],
  [
    'a duration moves the end of picked times',
    [{ start: at(22) }, { minutes: 180 }],
    '31 22:0',
    '1 1:0',
    180,
  ],
  ['an end at the start is a whole day', [{ start: at(8) }, { end: at(8) }], '31 8:0', '1 8:0', 1440],
  ['a start after the end leaves nothing', [{ start: at(18) }], '31 18:0', '31 18:0', 0],
  [
    'an end and then a start of the morning',
    [{ start: at(14) }, { end: at(15) }, { end: at(10) }, { start: at(9) }],
    '31 9:0',
    '31 10:0',
    60,
  ],
  [
    'a wrong start and back',
    [{ start: at(9) }, { end: at(17) }, { start: at(18) }, { start: at(9) }],
    '31 9:0',
    '31 17:0',
    480,
  ],
  [
    'an earlier start of a night',
    [{ start: at(22) }, { end: at(1) }, { start: at(21) }],
    '31 21:0',
    '1 1:0',
    240,
  ],
  ['another day begins anew', [{ minutes: 30 }, { day: '2026-12-30' }], '30 0:0', '30 0:30', 30],
  ['back to today', [{ day: '2026-12-30' }, { day: '2026-12-31' }], '31 10:0', '31 10:0', 0],
  ['a picked time keeps its time of day', [{ start: at(9) }, { day: '2026-12-30' }], '30 9:0', '30 10:0', 60],
])('start, end and minutes agree: %s', (_, changes, start, stop, minutes) => {
  const span = changes.reduce<WorkSpan>(
    (current, change) => changeSpan(current, change, now),
    newSpan(now, now),
  );
  const { startTime, stopTime, totalTimeInMinutes } = spanFields(span);
  const show = ({ day, hour, minute }: typeof startTime) => `${day} ${hour}:${minute}`;
  expect([show(startTime), show(stopTime), totalTimeInMinutes]).toEqual([start, stop, minutes]);
});

test('a duration is typed from the right', () => {
  const shown: string[] = [];
  let typed = { text: '', minutes: 0 };
  for (const key of '15309') {
    typed = readDuration(typed.text + key);
    shown.push(typed.text);
  }
  expect(shown).toEqual(['0:01', '0:15', '1:53', '15:30', '23:59']);
  expect([readDuration('0:75').minutes, readDuration('0').text]).toEqual([75, '']);
});
