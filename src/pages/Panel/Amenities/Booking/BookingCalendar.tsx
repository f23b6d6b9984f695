import { MonthGrid } from '#/components/dates/MonthGrid';
import { LoadFailed } from '#/components/loading/LoadFailed';
import { readDate } from '#/core/dates';
import { TimeZone } from './TimeZone';
import type { AmenityTimes } from './useAvailability';

/** The days on which an amenity is free. */
export function BookingCalendar({ times, disabled }: { times: AmenityTimes; disabled?: boolean }) {
  const { days, availableDays, chosen } = times;
  return (
    <>
      <MonthGrid
        month={times.month}
        onMonthChange={times.turnTo}
        selected={chosen.day ? readDate(chosen.day) : undefined}
        days={(availableDays ?? []).map((day) => day.slice(0, 10))}
        onPick={(day) => times.pickDay(day.format('YYYY-MM-DD'))}
        disabled={disabled}
      />
      {days.error && !availableDays ? (
        !disabled && <LoadFailed message={days.error} onRetry={days.reload} />
      ) : (
        <TimeZone times={times} />
      )}
    </>
  );
}
