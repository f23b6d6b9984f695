import { useDispatch, useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { BottomSaveButton } from '#/components/buttons/BottomSaveButton';
import { GenericCard } from '#/components/cards/GenericCard';
import { FormPage } from '#/components/forms/FormPage';
import { NotLoaded } from '#/components/loading/NotLoaded';
import { Colors } from '#/components/theme/Colors';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { useForm } from '#/frame/useForm';
import { useRecord } from '#/frame/useRecord';
import { useSubmit } from '#/frame/useSubmit';
import { AmenityService } from '../AmenityService';
import type { ClosureJson, ClosurePermissions } from '../Reservation';
import { ScheduledClosure } from '../Reservation';
import { amenityReservations } from '../reservationSlice';
import { AmenitySummary } from './AmenitySummary';
import { askToCancel } from './askToCancel';
import { BookingSummary } from './BookingSummary';
import { ClosureFields } from './ClosureFields';
import { closureRequest, toClosureValues } from './closureForm';
import { useAvailability } from './useAvailability';

const service = new DataService(ScheduledClosure);

const noRights: ClosurePermissions = {};

/** A manager changes or cancels a closure. */
export default function ClosureEdit({ route }: { route: { params: { id: number } } }) {
  const { id } = route.params;
  const dispatch = useDispatch();
  const { submit, isBusy } = useSubmit();
  const reloadCount = useSelector(({ panel }: RootState) => panel.amenityReservation.reloadCount);
  const record = useRecord<ClosureJson, ClosurePermissions>(service, id, { reloadOn: reloadCount });
  const { data: closure, permissions = {} } = record;
  const amenity = closure?.currentAmenityInfo;
  const own = toClosureValues(closure);
  const form = useForm(own);
  const times = useAvailability({
    source: AmenityService.forClosures,
    amenity,
    time: form.values,
    change: form.change,
    own,
    around: closure,
  });
  if (!closure || !amenity) return <NotLoaded {...record} />;

  const { canEditScheduledClosureDetail, canEditScheduledClosureGeneralInfo, canCancelScheduledClosure } =
    closure.status === 'Cancelled' ? noRights : permissions;
  const canSave =
    canEditScheduledClosureDetail ||
    canEditScheduledClosureGeneralInfo ||
    canCancelScheduledClosure ||
    // Notes and tags are everybody's.
    form.isChanged;
  const request = closureRequest(form.values, times.chosen);
  const shown = closureRequest(form.shown, form.shown)?.body ?? {};
  const reload = () => dispatch(amenityReservations.actions.reload());
  const save = () =>
    submit(() => AmenityService.amenityReservationClosureUpdate(id, shown, request!.body), {
      success: strings.common.updateSuccessful,
      onQueued: form.reset,
      onDone() {
        form.reset();
        reload();
      },
      onFailed() {
        record.reload();
        times.reload();
      },
    });
  const { cancelClosure, cancelClosureConfirmation, closureCreate } = strings.amenities.reservation;
  const cancel = () =>
    askToCancel(cancelClosureConfirmation, () =>
      submit(() => AmenityService.amenityReservationClosureCancel(id), { closes: true, onDone: reload }),
    );

  return (
    <FormPage
      saveTitle={strings.common.update}
      onSave={request && canSave && !isBusy ? save : undefined}
      otherBar={
        canCancelScheduledClosure && (
          <BottomSaveButton
            saveTitle={cancelClosure}
            color={Colors.red}
            onSave={isBusy ? undefined : cancel}
          />
        )
      }
      summary={
        request && <BookingSummary title={closureCreate.temporaryClosureDetails} lines={request.lines} />
      }
    >
      <GenericCard title={closureCreate.amenity}>
        <AmenitySummary amenity={amenity} />
      </GenericCard>
      <ClosureFields
        form={form}
        times={times}
        isTimeFixed={!canEditScheduledClosureDetail}
        tagOptions={{ list: closure.availableTags, permissions }}
      />
    </FormPage>
  );
}
