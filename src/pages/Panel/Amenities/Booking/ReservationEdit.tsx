import { useDispatch, useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { BottomSaveButton } from '#/components/buttons/BottomSaveButton';
import { GenericCard } from '#/components/cards/GenericCard';
import { FormPage } from '#/components/forms/FormPage';
import { TipsRow } from '#/components/labels/TipsRow';
import { NotLoaded } from '#/components/loading/NotLoaded';
import { Colors } from '#/components/theme/Colors';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { useAnswer } from '#/frame/useAnswer';
import { useForm } from '#/frame/useForm';
import { useRecord } from '#/frame/useRecord';
import { useSubmit } from '#/frame/useSubmit';
import { AmenityService } from '../AmenityService';
import type { ReservationJson, ReservationPermissions } from '../Reservation';
import { Reservation } from '../Reservation';
import { amenityReservations } from '../reservationSlice';
import { AmenitySummary } from './AmenitySummary';
import { askToCancel } from './askToCancel';
import { BookingSummary, dateLine, peopleLine } from './BookingSummary';
import { bookerOf } from './booker';
import { ReservationFields } from './ReservationFields';
import { reservationBody, toValues } from './reservationForm';
import { useAvailability } from './useAvailability';

const service = new DataService(Reservation);

const noRights: ReservationPermissions = {};

type Props = { route: { params: { id: number; bookerName?: string } } };

/** A manager changes or cancels a reservation. */
export default function ReservationEdit({ route }: Props) {
  const { id, bookerName = '' } = route.params;
  const dispatch = useDispatch();
  const { submit, isBusy } = useSubmit();
  const reloadCount = useSelector(({ panel }: RootState) => panel.amenityReservation.reloadCount);
  const record = useRecord<ReservationJson, ReservationPermissions>(service, id, { reloadOn: reloadCount });
  const { data: reservation, permissions = {} } = record;
  const amenity = reservation?.currentAmenityInfo;
  const own = toValues(reservation);
  const form = useForm(own);
  const amenityId = reservation?.amenityId ?? null;
  const occupants = useAnswer(() => AmenityService.amenityReservationCreateOptionTenant(amenityId!), {
    about: amenityId,
  });
  const times = useAvailability({
    source: AmenityService.forReservations,
    amenity,
    time: form.values,
    change: form.change,
    own,
    around: reservation,
    isReservation: true,
  });
  if (!reservation || !amenity) return <NotLoaded {...record} />;

  const { canEditReservationDetail, canEditReservationGeneralInfo, canCancelReservation } =
    reservation.status === 'Cancelled' ? noRights : permissions;
  const canEdit = canEditReservationDetail || canEditReservationGeneralInfo;
  // Without the list of tenants the one who booked is still known.
  const booker = {
    ...bookerOf(form.values, amenity, occupants.answer?.list ?? []),
    type: reservation.bookerType,
    id: reservation.bookerId,
  };
  const name = booker.name ?? bookerName;
  const body = reservationBody(form.values, times.chosen, reservation.bookerId);
  const { day, start, duration, guestNumber } = times.chosen;

  const reload = () => dispatch(amenityReservations.actions.reload());
  const shown = reservationBody(form.shown, form.shown, reservation.bookerId) ?? {};
  const save = () =>
    submit(() => AmenityService.amenityReservationUpdate(id, shown, body!), {
      success: strings.common.updateSuccess,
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
  const { cancelReservation, cancelReservationConfirm, create, someFieldsReadOnly } =
    strings.amenities.reservation;
  const cancel = () =>
    askToCancel(cancelReservationConfirm, () =>
      submit(() => AmenityService.cancelReservation(id), { closes: true, onDone: reload }),
    );

  return (
    <FormPage
      saveTitle={strings.common.update}
      onSave={body && !isBusy && (canEdit || canCancelReservation) ? save : undefined}
      otherBar={
        canCancelReservation && (
          <BottomSaveButton
            saveTitle={cancelReservation}
            color={Colors.red}
            onSave={isBusy ? undefined : cancel}
          />
        )
      }
      summary={
        body && (
          <BookingSummary
            title={create.reservationDetails}
            lines={[dateLine(day!, start!, duration!), peopleLine(name, guestNumber)]}
          />
        )
      }
    >
      <GenericCard title={create.amenity}>
        <AmenitySummary amenity={amenity} />
      </GenericCard>
      {canEdit && (
        <GenericCard>
          <TipsRow textIsBold title={someFieldsReadOnly} color={Colors.blue_6} tintColor={Colors.blue_2} />
        </GenericCard>
      )}
      <ReservationFields
        isBookerFixed
        isTimeFixed={!canEditReservationDetail}
        tagOptions={{ list: reservation.availableTags, permissions }}
        form={form}
        times={times}
        booker={{ ...booker, name }}
        statuses={['Pending', 'Confirmed', 'Rejected']}
      />
    </FormPage>
  );
}
