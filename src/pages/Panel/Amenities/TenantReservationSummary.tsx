import { View } from 'react-native';
import { Tag } from '#/components/labels/Tag';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { useAppTheme } from '#/components/theme/theme';
import { dateTimeToMoment } from '#/core/formats';
import { getText, strings } from '#/core/texts/strings';
import { Amenity } from './Amenity';
import type { TenantReservationRow } from './Reservation';

const colors: Record<string, string> = { Pending: 'orange', Cancelled: 'red', Rejected: 'red' };

/** What tenants see of a reservation at a glance: the day, the amenity, the time, and how it stands. */
export function TenantReservationSummary({ item }: { item: TenantReservationRow }) {
  const { primary } = useAppTheme().colors;
  const { amenityName, reservationNumber, location, guestNumber, status, subStatus } = item;
  const [start, stop] = [item.startTimeDto, item.stopTimeDto].map((time) => time && dateTimeToMoment(time));
  const shown = status === 'Past' || subStatus === 'None' ? status : subStatus;
  const { you, guests } = strings.amenities.reservation.create;
  return (
    <View style={{ flexDirection: 'row', gap: 10 }}>
      <View style={{ width: 56, alignItems: 'center', justifyContent: 'center' }}>
        <Text style={{ fontSize: 32, lineHeight: 36, color: primary }}>{start?.format('DD')}</Text>
        <Text style={{ color: primary }}>{start?.format('MMM')}</Text>
      </View>
      <View style={{ flex: 1, gap: 2 }}>
        <View style={{ flexDirection: 'row', gap: 10 }}>
          <Text numberOfLines={1} style={{ flex: 1, fontSize: 17, fontWeight: '600' }}>
            {amenityName}
          </Text>
          <Text style={{ color: Colors.label }}>{`#${reservationNumber}`}</Text>
        </View>
        {!!location && (
          <Text style={{ lineHeight: 20, color: Colors.label }}>{Amenity.getFullLocation(item)}</Text>
        )}
        <Text style={{ lineHeight: 20 }}>
          {[start, stop].flatMap((time) => time?.format('LT') ?? []).join(' - ')}
        </Text>
        {guestNumber > 1 && (
          <Text style={{ color: Colors.label }}>
            <Text style={{ fontWeight: '700' }}>{`${you} + ${guestNumber}`}</Text>
            {` ${guests}`}
          </Text>
        )}
        <View style={{ flexDirection: 'row' }}>
          <Tag text={getText(`amenities.reservation.status.${shown}`)} tagColor={colors[shown] ?? 'green'} />
        </View>
      </View>
    </View>
  );
}
