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
import { BookingSummary } from './BookingSummary';
import { ClosureFields } from './ClosureFields';
import { closureRequest, emptyClosure } from './closureForm';
import { newTagOptions } from './NotesCards';
import { noTime, useAvailability } from './useAvailability';

const source = AmenityService.forClosures;

/** A manager closes an amenity for some days, or for a slot of one day. */
export default function ClosureCreate() {
  const dispatch = useDispatch();
  const { submit, isBusy } = useSubmit();
  const choices = useAnswer(AmenityService.amenityReservationsClosureCreateOptions);
  const form = useForm(emptyClosure);
  const { amenityId } = form.values;
  const options = useAmenityOptions(source, amenityId);
  const times = useAvailability({ source, amenity: options.answer, time: form.values, change: form.change });
  if (!choices.answer) return <NotLoaded {...choices} />;

  const request = closureRequest(form.values, times.chosen);
  const { temporaryClosureDetails, closureCreated } = strings.amenities.reservation.closureCreate;
  const save = () =>
    submit(() => AmenityService.amenityReservationClosureCreate(request!.body), {
      closes: true,
      success: closureCreated,
      onDone: () => dispatch(amenityReservations.actions.reload()),
      onFailed: times.reload,
    });
  return (
    <FormPage
      onSave={request && !isBusy ? save : undefined}
      summary={request && <BookingSummary title={temporaryClosureDetails} lines={request.lines} />}
    >
      <AmenityChoice
        choices={choices.answer.data.availableAmenities}
        amenityId={amenityId}
        onPick={(id) => form.change({ amenityId: id, ...noTime })}
        options={options}
      />
      <ClosureFields form={form} times={times} tagOptions={newTagOptions(choices.answer.data)} />
    </FormPage>
  );
}
