import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Icon } from 'react-native-paper';
import { DotItem } from '#/components/cards/DotItem';
import { Tag } from '#/components/cards/Tag';
import { ListItem } from '#/components/lists/ListItem';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { dayOf } from '#/core/dates';
import { toDateDisplayFormat } from '#/core/formats';
import { getText, strings } from '#/core/texts/strings';
import { guestsText } from '../Amenity';
import type { ReservationRow } from '../Reservation';

type Props = { reservation: ReservationRow; isUnavailable: boolean; onOpen: () => void };

const dotColors: Record<string, string> = {
  Upcoming: Colors.governorBay,
  Past: 'lightgrey',
  Cancelled: 'lightgrey',
};
const tagColors: Record<string, string> = { Confirmed: 'green', Rejected: 'red' };
const grey = { color: Colors.label };

/** A reservation or a closure in the manager's list. */
export function ReservationItem({ reservation, isUnavailable, onOpen }: Props) {
  'use no memo'; // The texts follow the language.
  const { status, subStatus, reservationType, location, locationSpace, attendersTotalNumber } = reservation;
  const { startTime, stopTime } = reservation;
  const guests = attendersTotalNumber - 1;
  const pattern = strings.getLanguage() === 'en' ? 'MMM, D, HH:mm' : 'Do MMM, HH:mm';
  const moment = (time: string) => toDateDisplayFormat(time, pattern);
  // Closures may last for days.
  const stop =
    dayOf(startTime) === dayOf(stopTime) ? toDateDisplayFormat(stopTime, 'HH:mm') : moment(stopTime);
  const line = (icon: string, children: ReactNode) => (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: 8 }}>
      <Icon source={icon} size={18} color={Colors.MONO_2} />
      <Text style={{ flex: 1 }}>{children}</Text>
    </View>
  );
  return (
    <ListItem
      isCard
      isUnavailable={isUnavailable}
      callBackHandler={onOpen}
      customHeader={
        reservationType !== 'Reservation' && (
          <View style={{ height: 28, justifyContent: 'center', backgroundColor: Colors.orange_6 }}>
            <Text style={{ paddingHorizontal: 20, fontWeight: '600', color: Colors.orange_1 }}>
              {getText(`amenities.reservation.reservationTypes.${reservationType}`)}
            </Text>
          </View>
        )
      }
      rows={
        <View style={{ gap: 4 }}>
          <View style={{ flexDirection: 'row', alignItems: 'center', gap: 8 }}>
            <DotItem color={dotColors[status] ?? Colors.shamrock} />
            <Text style={[grey, { flex: 1 }]}>{getText(`enums.status.${status}`)}</Text>
            <Text style={grey}>{`#${reservation.reservationNumber}`}</Text>
          </View>
          <View style={{ flexDirection: 'row', alignItems: 'center', gap: 10 }}>
            <Text style={{ flexShrink: 1, fontSize: 18, fontWeight: '700', color: Colors.governorBay }}>
              {reservation.amenityName}
            </Text>
            {subStatus !== 'None' && (
              <Tag text={getText(`enums.status.${subStatus}`)} tagColor={tagColors[subStatus] ?? 'orange'} />
            )}
          </View>
          {!!location && <Text style={grey}>{[location, locationSpace].filter(Boolean).join(', ')}</Text>}
          {line('calendar-blank-outline', `${moment(startTime)} - ${stop}`)}
          {line(
            'account-outline',
            <>
              {reservation.bookerName}
              <Text style={grey}>
                {` (${reservation.bookerType === 'Occupant' ? strings.common.tenant : strings.common.employee})`}
                {guests > 0 && ` + ${guestsText(guests).toLowerCase()}`}
              </Text>
            </>,
          )}
        </View>
      }
    />
  );
}
