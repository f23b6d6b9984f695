import { LoadFailed } from '#/components/lists/LoadFailed';
import { BottomModalSelect } from '#/components/pickers/BottomModalSelect';
import { Separator } from '#/components/theme/Separator';
import { Spinner } from '#/components/theme/Spinner';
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
