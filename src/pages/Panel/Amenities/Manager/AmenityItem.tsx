import { View } from 'react-native';
import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { Tag } from '#/components/cards/Tag';
import { ListItem } from '#/components/lists/ListItem';
import { Colors } from '#/components/theme/Colors';
import { Separator } from '#/components/theme/Separator';
import { Text } from '#/components/theme/Text';
import { getText, strings } from '#/core/texts/strings';
import type { AmenityRow } from '../Amenity';
import { Amenity } from '../Amenity';
import { AmenityPicture } from '../AmenityPicture';

type Props = { amenity: AmenityRow; isUnavailable: boolean; onOpen: () => void };

/** The first three, and how many more. */
function buildingNames(names: string[]) {
  const rest = names.length - 3;
  return names.slice(0, 3).join(',') + (rest > 0 ? ` ...+ ${rest}` : '');
}

/** An amenity in the manager's list. */
export function AmenityItem({ amenity, isUnavailable, onOpen }: Props) {
  'use no memo'; // The texts follow the language.
  const { rows, featured } = strings.amenities.amenities;
  const { amenityStatus, availableToBuildings } = amenity;
  return (
    <ListItem
      isCard
      isUnavailable={isUnavailable}
      callBackHandler={onOpen}
      rows={
        <>
          <View style={{ flexDirection: 'row', gap: 15 }}>
            <AmenityPicture
              image={amenity.amenityImage}
              style={{ width: 105, height: 105, borderRadius: 5 }}
            />
            <View style={{ flex: 1, gap: 4 }}>
              {amenity.isFeatured && (
                <Text style={{ fontSize: 13, fontWeight: '700', color: Colors.lightOrange }}>{featured}</Text>
              )}
              <Text style={{ fontSize: 18, fontWeight: '700', color: Colors.governorBay }}>
                {amenity.amenityNickName}
              </Text>
              {!!amenity.location && (
                <Text style={{ color: Colors.label }}>{Amenity.getFullLocation(amenity)}</Text>
              )}
              <Tag
                text={getText(`filterValues.amenityStatus.${amenityStatus}`)}
                tagColor={Amenity.getStatusTagColor(amenityStatus)}
              />
            </View>
          </View>
          <Separator styles={{ marginTop: 12 }} />
          {availableToBuildings.length > 0 && (
            <KeyValueRow title={rows.whatBuildings} value={buildingNames(availableToBuildings)} />
          )}
          <KeyValueRow
            title={rows.availableFor}
            value={Amenity.getAvailableForString(amenity.availableToUserType)}
          />
          <KeyValueRow
            title={rows.bookable}
            value={amenity.isBookable ? strings.common.Yes : strings.common.No}
          />
          <KeyValueRow title={rows.capacity} value={amenity.multipleAttendersCapacity} />
          {!!amenity.availablePeriod && (
            <KeyValueRow title={rows.availablePeriod} value={amenity.availablePeriod} />
          )}
        </>
      }
    />
  );
}
