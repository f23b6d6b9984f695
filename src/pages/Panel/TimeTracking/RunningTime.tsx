import { useEffect, useState } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { Text } from '#/components/theme/Text';
import type { DateInput } from '#/core/dates';
import { dayjs, readDate } from '#/core/dates';
import { numberToHhMm } from '#/core/formats';
import { minutesSince } from './workSpan';

/** How long a timer runs; the colon blinks. */
export function RunningTime({ start, style }: { start: DateInput; style?: StyleProp<TextStyle> }) {
  const [now, setNow] = useState(() => dayjs());
  useEffect(() => {
    const clock = setInterval(() => setNow(dayjs()), 1000);
    return () => clearInterval(clock);
  }, []);
  const text = numberToHhMm(minutesSince(readDate(start), now));
  return (
    <Text style={[{ fontVariant: ['tabular-nums'] }, style]}>
      {now.second() % 2 ? text.replace(':', ' ') : text}
    </Text>
  );
}
