import { useState } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { BottomSaveButton } from '#/components/buttons/BottomSaveButton';
import { OutlineButton } from '#/components/buttons/OutlineButton';
import { useTap } from '#/components/buttons/useTap';
import { CardColumn } from '#/components/cards/CardColumn';
import { GenericCard } from '#/components/cards/GenericCard';
import { ConfirmModal } from '#/components/dialogs/ConfirmModal';
import { PageFrame } from '#/components/forms/PageFrame';
import { NotLoaded } from '#/components/loading/NotLoaded';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { NavigationManager } from '#/frame/NavigationManager';
import { useRecord } from '#/frame/useRecord';
import { useSubmit } from '#/frame/useSubmit';
import { AmenityPicture } from '../AmenityPicture';
import { AmenityService } from '../AmenityService';
import type { TenantReservationJson } from '../Reservation';
import { TenantAmenityReservation } from '../Reservation';
import { amenityReservations } from '../reservationSlice';
import { TenantReservationSummary } from '../TenantReservationSummary';

const service = new DataService(TenantAmenityReservation());

/** One reservation of the tenant, who can cancel it or book the same amenity again. */
export default function TenantReservationDetail({ route }: { route: { params: { id: number } } }) {
  const { id } = route.params;
  const dispatch = useDispatch();
  const { submit } = useSubmit();
  const reloadCount = useSelector(({ panel }: RootState) => panel.amenityReservation.reloadCount);
  const record = useRecord<TenantReservationJson>(service, id, { reloadOn: reloadCount });
  const [isAsking, setIsAsking] = useState(false);
  const bookAgain = useTap((amenityId: number) =>
    NavigationManager.panel.push('TenantReservationCreate', { amenityId }),
  );
  const { data: reservation } = record;
  if (!reservation) return <NotLoaded {...record} />;

  const cancel = () => {
    setIsAsking(false);
    submit(() => AmenityService.cancelReservation(id), {
      closes: true,
      onDone: () => dispatch(amenityReservations.actions.reload()),
    });
  };
  const { notesToBooker, location, locationAddress, description, reservationRule } = reservation;
  const { cancelReservation, cancelReservationConfirm, create } = strings.amenities.reservation;
  const texts = strings.amenities.amenities.details;
  return (
    <PageFrame
      foot={
        reservation.occupantBookable && (
          <BottomSaveButton
            saveTitle={texts.bookThisAmenity}
            onSave={() => bookAgain(reservation.amenityId)}
          />
        )
      }
    >
      <CardColumn>
        <View style={{ backgroundColor: 'white' }}>
          <AmenityPicture image={reservation.amenityImage} style={{ width: '100%', height: 180 }} />
          <View style={{ padding: 20, paddingTop: 15 }}>
            <TenantReservationSummary item={reservation} />
            {reservation.cancellable && (
              <OutlineButton
                title={cancelReservation}
                titleColor={Colors.redText}
                borderColor={Colors.redText}
                onPress={() => setIsAsking(true)}
              />
            )}
          </View>
        </View>
        {!!notesToBooker && (
          <GenericCard title={texts.reservationNotes}>
            <Text>{notesToBooker}</Text>
          </GenericCard>
        )}
        {!!location && (
          <GenericCard title={texts.amenityDescription}>
            <Text>
              {`${create.location}: `}
              <Text style={{ fontWeight: '700' }}>
                {[location, locationAddress].filter(Boolean).join(', ')}
              </Text>
            </Text>
            {!!description && <Text>{description}</Text>}
          </GenericCard>
        )}
        {!!reservationRule && (
          <GenericCard title={texts.amenityRules}>
            <Text>{reservationRule}</Text>
          </GenericCard>
        )}
      </CardColumn>
      <ConfirmModal
        visible={isAsking}
        title={cancelReservation}
        message={cancelReservationConfirm}
        cancelText={strings.modal.back}
        confirmText={strings.modal.cancel}
        confirmBtnColor={Colors.red}
        onCancel={() => setIsAsking(false)}
        onConfirm={cancel}
      />
    </PageFrame>
  );
}
