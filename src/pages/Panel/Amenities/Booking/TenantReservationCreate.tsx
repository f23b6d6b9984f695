import { useState } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { GenericCard } from '#/components/cards/GenericCard';
import { FormPage } from '#/components/forms/FormPage';
import { MultilineInput } from '#/components/inputs/MultilineInput';
import { NotLoaded } from '#/components/loading/NotLoaded';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { getText, strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { globalSelectors } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import { closePage } from '#/frame/navigationRef';
import { usePage } from '#/frame/page';
import { useAnswer } from '#/frame/useAnswer';
import { useForm } from '#/frame/useForm';
import { useSubmit } from '#/frame/useSubmit';
import { errorKey, RequestError } from '#/network/errors';
import { showInAppReview } from '#/network/showInAppReview';
import { Amenity } from '../Amenity';
import { AmenityPicture } from '../AmenityPicture';
import { AmenityService } from '../AmenityService';
import { TenantAmenityReservation } from '../Reservation';
import { amenityReservations } from '../reservationSlice';
import { buildTenantReservationCreateData } from './availability';
import { BookingCalendar } from './BookingCalendar';
import { BookingRuleModal } from './BookingRuleModal';
import { BookingSummary, dateLine, peopleLine } from './BookingSummary';
import { ConfirmedModal } from './ConfirmedModal';
import { IntegerInput } from './IntegerInput';
import { TimePicker } from './TimePicker';
import type { TimeChoice } from './useAvailability';
import { noTime, useAvailability } from './useAvailability';

type Props = { route: { params: { amenityId: number } } };

const empty: TimeChoice & { notesToBooker: string } = { ...noTime, guestNumber: 0, notesToBooker: '' };

/** What the server refuses for a known reason is told in the user's language. */
async function book(booking: Parameters<typeof buildTenantReservationCreateData>[0]) {
  try {
    return await AmenityService.amenityReservationsCreate(buildTenantReservationCreateData(booking));
  } catch (error) {
    const text = getText(`errors.${errorKey(error)}`);
    throw text ? new RequestError(text) : error;
  }
}

/** A tenant books an amenity. */
export default function TenantReservationCreate({ route }: Props) {
  const { amenityId } = route.params;
  const page = usePage();
  const dispatch = useDispatch();
  const service = new DataService(TenantAmenityReservation(), useLoader());
  const isConnected = useSelector(globalSelectors.isConnected);
  const { submit, isBusy } = useSubmit();
  const options = useAnswer(() => AmenityService.forReservations.amenity(amenityId));
  const amenity = options.answer?.data;
  const form = useForm(empty);
  const times = useAvailability({
    source: AmenityService.forReservations,
    amenity,
    time: form.values,
    change: form.change,
    isReservation: true,
  });
  const [isShowingRules, setIsShowingRules] = useState(false);
  const [bookedId, setBookedId] = useState<number>();
  if (!amenity) return <NotLoaded {...options} />;

  const { day, duration, start, guestNumber } = times.chosen;
  const booking =
    day && duration && start !== null
      ? { amenityId, day, duration, start, guestNumber, notesToBooker: form.values.notesToBooker }
      : null;
  const send = () => {
    setIsShowingRules(false);
    submit(() => book(booking!), {
      onQueued: () => closePage(page?.key),
      onFailed: times.reload,
      onDone({ id }) {
        setBookedId(id);
        form.reset();
        dispatch(amenityReservations.actions.reload());
        setTimeout(showInAppReview, 100);
      },
    });
  };
  const openBooked = () => {
    closePage(page?.key);
    service.navigateToDetails({ id: bookedId! }, isConnected);
  };

  const texts = strings.amenities.reservation.create;
  const location = Amenity.getFullLocation(amenity);
  return (
    <FormPage
      saveTitle={texts.bookAmenity}
      onSave={
        booking && !isBusy ? (amenity.reservationRule ? () => setIsShowingRules(true) : send) : undefined
      }
      summary={
        booking && (
          <BookingSummary
            title={texts.reservationDetails}
            lines={[
              dateLine(booking.day, booking.start, booking.duration),
              peopleLine(texts.you, guestNumber),
            ]}
          />
        )
      }
    >
      <View style={{ backgroundColor: 'white' }}>
        <AmenityPicture image={amenity.amenityImage} style={{ width: '100%', height: 160 }} />
        <View style={{ paddingHorizontal: 20, paddingVertical: 10 }}>
          <Text style={{ fontSize: 18, fontWeight: '600' }}>{amenity.amenityName}</Text>
          {!!location && <Text style={{ color: Colors.label }}>{location}</Text>}
        </View>
      </View>
      <GenericCard>
        <BookingCalendar times={times} />
      </GenericCard>
      {amenity.isGuestsAllowed && (
        <GenericCard title={texts.guests}>
          <IntegerInput
            label={texts.guests}
            value={guestNumber}
            maxValue={times.maxGuests}
            disabled={!times.maxGuests}
            onChange={(count) => form.change({ guestNumber: count })}
          />
        </GenericCard>
      )}
      <GenericCard title={texts.bookingTime}>
        <TimePicker times={times} />
      </GenericCard>
      <GenericCard title={texts.bookingNote}>
        <MultilineInput
          label={texts.bookingNote}
          placeholder={strings.billCreate.placeholder.description}
          {...form.field('notesToBooker')}
        />
      </GenericCard>
      {isShowingRules && (
        <BookingRuleModal
          bookingRule={amenity.reservationRule!}
          onConfirm={send}
          onCancel={() => setIsShowingRules(false)}
        />
      )}
      <ConfirmedModal visible={bookedId !== undefined} onConfirm={openBooked} />
    </FormPage>
  );
}
