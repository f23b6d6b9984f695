import { Separator } from '#/components/labels/Separator';
import { strings } from '#/core/texts/strings';
import { BookingCalendar } from './BookingCalendar';
import { NothingFree } from './NothingFree';
import { TimePicker } from './TimePicker';
import type { AmenityTimes } from './useAvailability';

/** The day, the length and the start of a booking, out of what is free. */
export function BookingTime({ times, disabled }: { times: AmenityTimes; disabled?: boolean }) {
  if (times.isFull) return <NothingFree text={strings.amenities.reservation.create.datesEmpty} />;
  return (
    <>
      <BookingCalendar times={times} disabled={disabled} />
      <Separator />
      <TimePicker times={times} disabled={disabled} />
    </>
  );
}
