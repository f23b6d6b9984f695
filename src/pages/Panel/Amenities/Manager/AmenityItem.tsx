import { View } from 'react-native';
import { FactBlock } from '#/components/cards/Fact';
import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { Tag } from '#/components/labels/Tag';
import { ListItem } from '#/components/lists/ListItem';
import { Colors } from '#/components/theme/Colors';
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
  const { rows, featured } = strings.amenities.amenities;
  const { amenityStatus, availableToBuildings } = amenity;
  return (
    <ListItem
      isCard
      isUnavailable={isUnavailable}
      callBackHandler={onOpen}
      rows={
        <>
          <FactBlock>
            <View style={{ flexDirection: 'row', gap: 8, marginBottom: 2 }}>
              <AmenityPicture
                image={amenity.amenityImage}
                style={{ width: 42, height: 42, borderRadius: 4 }}
              />
              <View style={{ flex: 1 }}>
                <View style={{ flexDirection: 'row', alignItems: 'center', gap: 8 }}>
                  <Text
                    numberOfLines={1}
                    style={{ flex: 1, lineHeight: 22, fontWeight: '700', color: Colors.governorBay }}
                  >
                    {amenity.amenityNickName}
                  </Text>
                  {amenity.isFeatured && <Tag text={featured} tagColor="orange" />}
                  <Tag
                    text={getText(`filterValues.amenityStatus.${amenityStatus}`)}
                    tagColor={Amenity.getStatusTagColor(amenityStatus)}
                  />
                </View>
                {!!amenity.location && (
                  <Text numberOfLines={1} style={{ fontSize: 15, lineHeight: 20, color: Colors.label }}>
                    {Amenity.getFullLocation(amenity)}
                  </Text>
                )}
              </View>
            </View>
          </FactBlock>
          <KeyValueRow title={rows.whatBuildings} value={buildingNames(availableToBuildings)} />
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
            <KeyValueRow isPlain title={rows.availablePeriod} value={amenity.availablePeriod} />
          )}
        </>
      }
    />
  );
}
