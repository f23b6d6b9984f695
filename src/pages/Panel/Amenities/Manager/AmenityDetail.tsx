import { View } from 'react-native';
import { BottomSaveButton } from '#/components/buttons/BottomSaveButton';
import { useTap } from '#/components/buttons/useTap';
import { CardColumn } from '#/components/cards/CardColumn';
import { GenericCard } from '#/components/cards/GenericCard';
import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { Table } from '#/components/cards/Table';
import { PageFrame } from '#/components/forms/PageFrame';
import { Tag } from '#/components/labels/Tag';
import { NotLoaded } from '#/components/loading/NotLoaded';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { showMinsOrHour } from '#/core/formats';
import { getText, strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { NavigationManager } from '#/frame/NavigationManager';
import { useRecord } from '#/frame/useRecord';
import type { AmenityJson } from '../Amenity';
import { Amenity, peopleText } from '../Amenity';
import { AmenityHours } from '../AmenityHours';
import { AmenitySlider } from '../AmenitySlider';
import { BookingMethod } from './BookingMethod';

const service = new DataService(Amenity);
const bold = { fontWeight: '700' } as const;

type Props = { route: { params: { id: number; isFromReservation?: boolean } } };

/** How an amenity is set up. */
export default function AmenityDetail({ route }: Props) {
  const { id, isFromReservation } = route.params;
  const record = useRecord<AmenityJson, { canCreateReservations?: boolean }>(service, id);
  const book = useTap(() => NavigationManager.panel.push('ReservationCreate', { amenityId: id }));
  const { data: amenity, permissions } = record;
  if (!amenity) return <NotLoaded {...record} />;

  const texts = strings.amenities.amenities.details;
  const { English, French, Name, Address } = strings.common;
  /** A text in both languages, as far as there is one. */
  const bilingual = (title: string, hint: string, english?: string | null, french?: string | null) =>
    (english || french) && (
      <GenericCard title={title}>
        <Text style={{ color: Colors.label }}>{hint}</Text>
        {(
          [
            [English, english],
            [French, french],
          ] as const
        ).map(
          ([language, text]) =>
            !!text && (
              <View key={language} style={{ marginTop: 8 }}>
                <Text style={bold}>{language}</Text>
                <Text>{text}</Text>
              </View>
            ),
        )}
      </GenericCard>
    );
  const address = amenity.locationAddress?.addressLocation;
  const { minimumReservationDurationInMinutes: shortest, maximumReservationDurationInMinutes: longest } =
    amenity;

  return (
    <PageFrame
      foot={
        amenity.isBookable &&
        !isFromReservation &&
        permissions?.canCreateReservations && (
          <BottomSaveButton saveTitle={texts.bookingAmenityBtn} onSave={book} />
        )
      }
    >
      <CardColumn>
        <AmenitySlider images={amenity.amenityImages} />
        <View style={{ padding: 20, backgroundColor: 'white' }}>
          <Text style={{ fontSize: 18, fontWeight: '700', color: Colors.mountainMeadowOne }}>
            {amenity.amenityNickName}
          </Text>
          {!!address && <Text style={{ color: Colors.label }}>{address}</Text>}
        </View>
        {bilingual(
          texts.amenityDescription,
          texts.amenityDescriptionTips,
          amenity.descriptionEn,
          amenity.descriptionFr,
        )}
        <GenericCard title={texts.availableBuildings}>
          <Table
            headers={[
              { name: Name, width: '30%' },
              { name: Address, width: '70%' },
            ]}
            data={(amenity.visibleBuildingIds ?? []).map((buildingId) => {
              const building = amenity.availableBuildings?.find((one) => one.id === buildingId);
              return { name: { value: building?.name }, address: { value: building?.address } };
            })}
          />
        </GenericCard>
        <GenericCard title={texts.availablePeriod}>
          {amenity.isAvailableAllYearRound && <Text>{texts.yearRound}</Text>}
          <AmenityHours amenity={amenity} />
          <Text>
            {`${texts.maximumCapacity} `}
            <Text style={bold}>{peopleText(amenity.multipleAttendersCapacity)}</Text>
          </Text>
        </GenericCard>
        <GenericCard title={texts.bookingEligibility}>
          {amenity.isBookable ? (
            <>
              <Tag text={texts.bookable} tagColor="green" />
              <Text style={{ marginTop: 8 }}>
                {`${texts.bookableBy} `}
                <Text style={bold}>
                  {getText(`amenities.amenities.details.bookTypes.${amenity.bookableTenantType}`) ??
                    texts.bookTypes.EmployeeOnly}
                </Text>
              </Text>
              <BookingMethod amenity={amenity} />
            </>
          ) : (
            <Tag text={texts.notBookable} tagColor="red" />
          )}
        </GenericCard>
        <GenericCard title={texts.bookingDuration}>
          <Text style={{ color: Colors.label }}>{texts.bookingDurationDesc}</Text>
          {!!shortest && <Text>{`${texts.minimumBookingDuration}: ${showMinsOrHour(shortest)}`}</Text>}
          {!!longest && <Text>{`${texts.maximumBookingDuration}: ${showMinsOrHour(longest)}`}</Text>}
        </GenericCard>
        <GenericCard title={texts.capacity}>
          <KeyValueRow title={texts.capacity} value={peopleText(amenity.multipleAttendersCapacity)} />
          <KeyValueRow title={texts.guestLimit} value={peopleText(amenity.maximumGuestsPerBooker)} />
        </GenericCard>
        {bilingual(
          texts.bookingRules,
          texts.bookingRuleTips,
          amenity.reservationRuleEn,
          amenity.reservationRuleFr,
        )}
      </CardColumn>
    </PageFrame>
  );
}
