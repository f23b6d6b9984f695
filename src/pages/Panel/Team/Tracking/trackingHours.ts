import { numberToHhMm } from '#/core/formats';
import { strings } from '#/core/texts/strings';

interface TrackingDay {
  /** The English name of the day. */
  name: string;
  /** In hours after midnight: 8.5 is half past eight. */
  startTime: number;
  endTime: number;
}

const names = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday'];

const toText = (hours: number) =>
  `${numberToHhMm((((hours + 11) % 12) + 1) * 60)} ${hours % 24 >= 12 ? strings.common.PM : strings.common.AM}`;

/** From when to when the company follows its people today; nothing outside of that time. */
export function trackingHours(days: TrackingDay[] | null | undefined, now: Date) {
  const today = days?.find(({ name }) => name === names[now.getDay()]);
  const time = now.getHours() + now.getMinutes() / 60;
  if (!today || time <= today.startTime || time >= today.endTime) return null;
  return `${toText(today.startTime)} ${strings.common.to} ${toText(today.endTime)}`;
}
