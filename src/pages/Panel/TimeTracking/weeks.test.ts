import { http } from '#/network/http';
import { actionQueue } from '#/network/offlineQueue';
import { EmployeeTimeService } from './EmployeeTimeService';
import { daysOfWeek, weekMinutes, weekOf } from './weeks';

const dateOfDay = (day: number) => ({ year: 2026, month: 12, day, hour: 0, minute: 0, second: 0 });

test.each([
  ['2026-12-20', 1, '2026-12-14'],
  ['2026-12-20', 0, '2026-12-20'],
  ['2026-12-21', 3, '2026-12-16'],
  ['2027-01-01', 1, '2026-12-28'],
])('the week of %s, when weeks start on day %i, begins on %s', (day, startDay, first) => {
  expect(weekOf(day, startDay)).toBe(first);
});

test('two days of 0.33 hours make 40 minutes', () => {
  const days = [1, 2].map((day) => ({ dateOfDay: dateOfDay(day), totalWorkedTimeInHours: 0.33 }));
  expect(weekMinutes(days)).toBe(40);
});

test('a week is told by its days with time', () => {
  const row = (taskName: string, ...times: [day: number, minutes: number][]) => ({
    taskName,
    dailyItemList: times.map(([day, minutes]) => ({
      dateOfDay: dateOfDay(day),
      totalWorkedTimeInMinutes: minutes,
    })),
  });
  const days = daysOfWeek([row('Repairs', [9, 60], [7, 30]), row('Cleaning', [7, 15], [8, 0])]);
  expect(days.map(({ day, items }) => [day, ...items.map(({ taskName }) => taskName)])).toEqual([
    ['2026-12-07', 'Repairs', 'Cleaning'],
    ['2026-12-09', 'Repairs'],
  ]);
});

test('a week is handed in once its hours have arrived', async () => {
  const sent: string[] = [];
  http.client.defaults.adapter = async (config) => {
    sent.push(config.url!);
    return { data: {}, status: 200, statusText: '', headers: {}, config };
  };
  const waiting = jest.spyOn(actionQueue, 'getActions');
  const submit = () => EmployeeTimeService.changeApproval('submit', 7, '2026-12-14');
  waiting.mockImplementation(async (key) => (key === 'stop-timer-' ? [{} as never] : []));
  await expect(submit()).rejects.toThrow('hours still wait');
  expect(sent).toEqual([]);
  waiting.mockResolvedValue([]);
  await submit();
  expect(sent).toHaveLength(1);
});
