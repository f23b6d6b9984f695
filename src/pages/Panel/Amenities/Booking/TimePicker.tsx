import { Separator } from '#/components/labels/Separator';
import { LoadFailed } from '#/components/loading/LoadFailed';
import { Spinner } from '#/components/loading/Spinner';
import { BottomModalSelect } from '#/components/pickOne/BottomModalSelect';
import { strings } from '#/core/texts/strings';
import { AvailableTime } from './AvailableTime';
import { NothingFree } from './NothingFree';
import type { AmenityTimes } from './useAvailability';

/** How long a booking lasts, and when on the chosen day it begins. */
export function TimePicker({ times: all, disabled }: { times: AmenityTimes; disabled?: boolean }) {
  const { times, durations, slots, chosen } = all;
  const { duration, slotsEmpty } = strings.amenities.reservation.create;

  function starts() {
    if (disabled && !slots.length) return null;
    if (times.isLoading) return <Spinner style={{ height: 60 }} />;
    if (times.error && !times.answer) return <LoadFailed message={times.error} onRetry={times.reload} />;
    if (!chosen.day || !chosen.duration) return null;
    if (!slots.length) return <NothingFree text={slotsEmpty} />;
    return (
      <AvailableTime
        reservationSlots={slots}
        selectedTimeSlot={chosen.start}
        onSelect={all.pickStart}
        disabled={disabled}
      />
    );
  }

  return (
    <>
      <BottomModalSelect
        isAutoClose
        isRequired
        title={duration}
        placeholder={duration}
        options={durations}
        value={chosen.duration}
        onValueChange={(minutes) => all.pickDuration(minutes)}
        disabled={disabled}
      />
      <Separator />
      {starts()}
    </>
  );
}
