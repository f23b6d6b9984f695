import { GenericCard } from '#/components/cards/GenericCard';
import type { TagOptions } from '#/components/documents/TagsField';
import { Separator } from '#/components/labels/Separator';
import { TextLabel } from '#/components/labels/TextLabel';
import { BottomModalSelect } from '#/components/pickOne/BottomModalSelect';
import { SegmentedControlTabWithIcon } from '#/components/switches/SegmentedControlTabWithIcon';
import { strings } from '#/core/texts/strings';
import type { Form } from '#/frame/useForm';
import { BookingTime } from './BookingTime';
import type { Booker } from './booker';
import { IntegerInput } from './IntegerInput';
import { NotesCards } from './NotesCards';
import type { ReservationValues } from './reservationForm';
import type { AmenityTimes } from './useAvailability';

type Props = {
  form: Form<ReservationValues>;
  times: AmenityTimes;
  booker: Booker;
  statuses: string[];
  /** Whoever booked stays. */
  isBookerFixed?: boolean;
  /** Only notes and tags can be changed. */
  isTimeFixed?: boolean;
  tagOptions: TagOptions;
};

/** For whom and when an amenity is reserved. */
export function ReservationFields({
  form,
  times,
  booker,
  statuses,
  isBookerFixed,
  isTimeFixed,
  tagOptions,
}: Props) {
  const texts = strings.amenities.reservation.create;
  return (
    <>
      <GenericCard title={texts.booker}>
        <SegmentedControlTabWithIcon
          useTranslation
          values={booker.types}
          selectedIndex={booker.types.indexOf(booker.type)}
          onTabPress={(index) => form.change({ bookerType: booker.types[index] })}
          disabled={isBookerFixed}
        />
        <BottomModalSelect
          isAutoClose
          isRequired
          placeholder={booker.type === 'Occupant' ? strings.common.occupant : strings.common.employee}
          options={booker.options}
          value={booker.id}
          selectedName={booker.name}
          onValueChange={(id) =>
            form.change({ [booker.type === 'Occupant' ? 'tenantId' : 'employeeId']: id })
          }
          disabled={isBookerFixed}
        />
        <Separator />
        <TextLabel title={texts.guests} />
        <IntegerInput
          label={texts.guests}
          value={times.chosen.guestNumber}
          maxValue={times.maxGuests}
          disabled={!times.maxGuests || isTimeFixed}
          onChange={(count) => form.change({ guestNumber: count })}
        />
      </GenericCard>
      <GenericCard title={texts.bookingTime}>
        <BookingTime times={times} disabled={isTimeFixed} />
      </GenericCard>
      <GenericCard title={texts.confirmationStatus}>
        <SegmentedControlTabWithIcon
          useTranslation
          values={statuses}
          selectedIndex={statuses.indexOf(form.values.confirmationStatus)}
          onTabPress={(index) => form.change({ confirmationStatus: statuses[index] })}
          disabled={isTimeFixed}
        />
      </GenericCard>
      <NotesCards
        publicTitle={texts.bookingNote}
        publicHint={texts.notesToBooker}
        publicNote={form.field('notesToBooker')}
        internalNotes={form.field('internalNotes')}
        tags={form.field('tags')}
        tagOptions={tagOptions}
      />
    </>
  );
}
