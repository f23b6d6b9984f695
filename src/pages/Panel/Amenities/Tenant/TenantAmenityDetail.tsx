import { View } from 'react-native';
import { BottomSaveButton } from '#/components/buttons/BottomSaveButton';
import { useTap } from '#/components/buttons/useTap';
import { CardColumn } from '#/components/cards/CardColumn';
import { GenericCard } from '#/components/cards/GenericCard';
import { PageFrame } from '#/components/forms/PageFrame';
import { Tag } from '#/components/labels/Tag';
import { NotLoaded } from '#/components/loading/NotLoaded';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import type { DateTimeObject } from '#/core/formats';
import { dateTimeToMoment } from '#/core/formats';
import { getText, strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { NavigationManager } from '#/frame/NavigationManager';
import { useRecord } from '#/frame/useRecord';
import type { TenantAmenityJson } from '../Amenity';
import { Amenity, peopleText, TenantAmenity } from '../Amenity';
import { AmenityHours } from '../AmenityHours';
import { AmenitySlider } from '../AmenitySlider';

const service = new DataService(TenantAmenity);
const bold = { fontWeight: '700' } as const;
const red = { color: Colors.redText };
const statusColors: Record<string, string> = { Active: 'green', InActive: 'red' };

/** One amenity, as a tenant reads about it before a reservation. */
export default function TenantAmenityDetail({ route }: { route: { params: { id: number } } }) {
  const { id } = route.params;
  const record = useRecord<TenantAmenityJson>(service, id);
  const book = useTap(() => NavigationManager.panel.push('TenantReservationCreate', { amenityId: id }));
  const { data: amenity } = record;
  if (!amenity) return <NotLoaded {...record} />;

  const texts = strings.amenities.amenities.details;
  const fullLocation = Amenity.getFullLocation(amenity);
  const { amenityStatus, location, description, reservationRule } = amenity;
  const season = [amenity.availablePeriodStartMonthDay, amenity.availablePeriodStopMonthDay].filter(Boolean);
  const closure = amenity.scheduledClosures?.[0];
  const dayText = (date: DateTimeObject) => <Text style={red}>{dateTimeToMoment(date).format('LL')}</Text>;
  return (
    <PageFrame
      foot={amenity.isBookable && <BottomSaveButton saveTitle={texts.bookThisAmenity} onSave={book} />}
    >
      <CardColumn>
        <AmenitySlider images={amenity.amenityImages} />
        <View style={{ padding: 20, backgroundColor: 'white' }}>
          <View style={{ flexDirection: 'row', alignItems: 'center', gap: 10 }}>
            <Text style={{ flexShrink: 1, fontSize: 18, fontWeight: '600' }}>{amenity.amenityName}</Text>
            <Tag
              text={getText(`amenities.amenities.status.${amenityStatus}`) ?? amenityStatus}
              tagColor={statusColors[amenityStatus ?? ''] ?? 'blue'}
            />
          </View>
          {!!fullLocation && <Text style={{ color: Colors.label }}>{fullLocation}</Text>}
        </View>
        {closure && (
          <GenericCard>
            <Text style={[red, { fontSize: 18, fontWeight: '600' }]}>{texts.closureNotice}</Text>
            <Text>
              {`${texts.amenityNotAvailableFrom}  `}
              {dayText(closure.startTimeDto)}
              {` ${strings.common.to} `}
              {dayText(closure.endTimeDto)}
            </Text>
            {!!closure.publicNotes && <Text>{closure.publicNotes}</Text>}
          </GenericCard>
        )}
        <GenericCard title={texts.schedule}>
          {/* Without a season it is open all year. */}
          <Text>{season.join(' - ') || texts.yearRound}</Text>
          <AmenityHours amenity={amenity} isShown={({ isEnable }) => isEnable} />
          {!!amenity.multipleAttendersCapacity && (
            <Text>
              {texts.maximumCapacity}
              <Text style={bold}>{` ${peopleText(amenity.multipleAttendersCapacity)}`}</Text>
            </Text>
          )}
        </GenericCard>
        {!!(location || description) && (
          <GenericCard title={texts.amenityDescription}>
            {!!location && (
              <Text>
                {texts.location}
                <Text style={bold}>{fullLocation}</Text>
              </Text>
            )}
            {!!description && <Text>{description}</Text>}
          </GenericCard>
        )}
        {!!reservationRule && (
          <GenericCard title={texts.amenityRules}>
            <Text>{reservationRule}</Text>
          </GenericCard>
        )}
      </CardColumn>
    </PageFrame>
  );
}
