import { useDispatch } from 'react-redux';
import { FormPage } from '#/components/forms/FormPage';
import { NotLoaded } from '#/components/loading/NotLoaded';
import { strings } from '#/core/texts/strings';
import { useAnswer } from '#/frame/useAnswer';
import { useForm } from '#/frame/useForm';
import { useSubmit } from '#/frame/useSubmit';
import { AmenityService } from '../AmenityService';
import { amenityReservations } from '../reservationSlice';
import { AmenityChoice, useAmenityOptions } from './AmenityChoice';
import { BookingSummary, dateLine, peopleLine } from './BookingSummary';
import { bookerOf } from './booker';
import { newTagOptions } from './NotesCards';
import { ReservationFields } from './ReservationFields';
import { emptyReservation, reservationBody } from './reservationForm';
import { noTime, useAvailability } from './useAvailability';

const source = AmenityService.forReservations;

/** A manager reserves an amenity for a tenant or a colleague. */
export default function ReservationCreate({ route }: { route: { params?: { amenityId?: number } } }) {
  const dispatch = useDispatch();
  const { submit, isBusy } = useSubmit();
  const choices = useAnswer(AmenityService.amenityReservationsCreateOptions);
  const form = useForm({ ...emptyReservation, amenityId: route.params?.amenityId ?? null });
  const { amenityId } = form.values;
  const options = useAmenityOptions(source, amenityId);
  const occupants = useAnswer(() => AmenityService.amenityReservationCreateOptionTenant(amenityId!), {
    about: amenityId,
  });
  const amenity = options.answer;
  const times = useAvailability({
    source,
    amenity,
    time: form.values,
    change: form.change,
    isReservation: true,
  });
  if (!choices.answer) return <NotLoaded {...choices} />;

  const booker = bookerOf(form.values, amenity, occupants.answer?.list ?? []);
  const body = reservationBody({ ...form.values, bookerType: booker.type }, times.chosen, booker.id);
  const texts = strings.amenities.reservation.create;
  const { day, start, duration, guestNumber } = times.chosen;
  const save = () =>
    submit(() => AmenityService.amenityReservationsCreate(body!), {
      closes: true,
      success: texts.createdSuccessfully,
      onDone: () => dispatch(amenityReservations.actions.reload()),
      onFailed: times.reload,
    });
  return (
    <FormPage
      saveTitle={texts.bookAmenity}
      onSave={body && !isBusy ? save : undefined}
      summary={
        body && (
          <BookingSummary
            title={texts.reservationDetails}
            lines={[dateLine(day!, start!, duration!), peopleLine(booker.name!, guestNumber)]}
          />
        )
      }
    >
      <AmenityChoice
        choices={choices.answer.data.availableAmenities}
        amenityId={amenityId}
        onPick={(id) => form.change({ amenityId: id, ...noTime })}
        options={options}
      />
      <ReservationFields
        form={form}
        times={times}
        booker={booker}
        statuses={choices.answer.data.confirmationStatusOptions ?? ['Pending', 'Confirmed']}
        tagOptions={newTagOptions(choices.answer.data)}
      />
    </FormPage>
  );
}
