import { Colors } from '#/components/theme/Colors';
import { strings } from '#/core/texts/strings';

/** How far away a visit is, `ahead` in minutes: "in 1 day and 2 hours", red when close; nothing once it is long past. */
export function timeToStart(ahead: number) {
  if (!(ahead >= -120)) return null;
  const { ago, and, day, hour, mins, now, in: before } = strings.common;
  const minutes = Math.abs(ahead);
  const hours = Math.floor(minutes / 60);
  const days = Math.floor(hours / 24);
  // An "s" makes the plural in both languages.
  const span = [
    [days, day, `${day}s`],
    [hours - 24 * days, hour, `${hour}s`],
    [minutes < 120 ? minutes - 60 * hours : 0, 'min', mins],
  ]
    .flatMap(([count, one, many]) => (count ? `${count} ${count === 1 ? one : many}` : []))
    .join(` ${and} `);

  let text = `${before} ${span}`;
  if (!ahead) text = now;
  else if (ahead < 0) text = strings.getLanguage() === 'en' ? `${span} ${ago}` : `${ago} ${span}`;
  const color = ahead < 120 ? Colors.red : ahead < 2880 ? Colors.green : Colors.grey;
  return { text, color };
}
