import { trackingHours } from './trackingHours';

// 2026-12-23 is a Wednesday.
test.each([
  [8.5, 17.25, '12:00', '08:30 AM to 05:15 PM'],
  [0, 12.5, '08:00', '12:00 AM to 12:30 PM'],
  [8.5, 17, '08:30', null],
  [8.5, 17, '08:31', '08:30 AM to 05:00 PM'],
  [8.5, 17, '17:00', null],
])('tracking from %d to %d, seen at %s', (startTime, endTime, time, text) => {
  const days = [{ name: 'Wednesday', startTime, endTime }];
  expect(trackingHours(days, new Date(`2026-12-23T${time}`))).toBe(text);
  expect(trackingHours(days, new Date(`2026-12-24T${time}`))).toBeNull();
});
