import { View } from 'react-native';
import { FactLine } from '#/components/cards/Fact';
import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { DotItem } from '#/components/labels/DotItem';
import { Tag } from '#/components/labels/Tag';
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
const grey = { fontSize: 13, lineHeight: 20, color: Colors.label };

/** A reservation or a closure in the manager's list. */
export function ReservationItem({ reservation, isUnavailable, onOpen }: Props) {
  const { status, subStatus, reservationType, location, locationSpace, attendersTotalNumber } = reservation;
  const { startTime, stopTime } = reservation;
  const guests = attendersTotalNumber - 1;
  const pattern = strings.getLanguage() === 'en' ? 'MMM, D, HH:mm' : 'Do MMM, HH:mm';
  const moment = (time: string) => toDateDisplayFormat(time, pattern);
  // Closures may last for days.
  const stop =
    dayOf(startTime) === dayOf(stopTime) ? toDateDisplayFormat(stopTime, 'HH:mm') : moment(stopTime);
  return (
    <ListItem
      isCard
      isUnavailable={isUnavailable}
      callBackHandler={onOpen}
      customHeader={
        reservationType !== 'Reservation' && (
          <View style={{ backgroundColor: Colors.orange_6 }}>
            <Text
              style={{
                paddingHorizontal: 12,
                fontSize: 13,
                lineHeight: 20,
                fontWeight: '600',
                color: Colors.orange_1,
              }}
            >
              {getText(`amenities.reservation.reservationTypes.${reservationType}`)}
            </Text>
          </View>
        )
      }
      title={reservation.amenityName}
      rightItem={
        <>
          {subStatus !== 'None' && (
            <Tag text={getText(`enums.status.${subStatus}`)} tagColor={tagColors[subStatus] ?? 'orange'} />
          )}
          <DotItem isSmall color={dotColors[status] ?? Colors.shamrock} />
          <Text style={grey}>{getText(`enums.status.${status}`)}</Text>
          <Text style={grey}>{`#${reservation.reservationNumber}`}</Text>
        </>
      }
      rows={
        <>
          <KeyValueRow value={location && [location, locationSpace].filter(Boolean).join(', ')} />
          <KeyValueRow value={`${moment(startTime)} - ${stop}`} />
          {!!reservation.bookerName && (
            <FactLine>
              <KeyValueRow value={reservation.bookerName} />
              <Text numberOfLines={1} style={[grey, { flexShrink: 0, marginLeft: 4 }]}>
                {`(${reservation.bookerType === 'Occupant' ? strings.common.tenant : strings.common.employee})`}
                {guests > 0 && ` + ${guestsText(guests).toLowerCase()}`}
              </Text>
            </FactLine>
          )}
        </>
      }
    />
  );
}
