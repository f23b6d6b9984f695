import { View } from 'react-native';
import type { ListRowProps } from '#/components/lists/SearchList';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import type { BuildingRow } from '../Building';
import { Building } from '../Building';
import { IconLine } from '../IconLine';
import { PlaceCard } from '../PlaceCard';

type Props = ListRowProps<BuildingRow> & { onOpen?: (building: BuildingRow) => void };

export function BuildingListItem({ item, isUnavailable, onOpen }: Props) {
  const { unknownCity, unknownProvince, unknownCountry } = strings.buildings.row;
  const { address, city, province, country } = item;
  const place = [address, city || unknownCity, province || unknownProvince, country || unknownCountry];
  const type = Building.getBuildingType(item.buildingOwnershipType);
  return (
    <PlaceCard
      title={item.name}
      picture={item.imagePreviewUrl}
      isUnavailable={isUnavailable}
      onPress={onOpen && (() => onOpen(item))}
    >
      <IconLine icon="map-marker" text={place.filter(Boolean).join(', ')} />
      <View style={{ flexDirection: 'row', gap: 16 }}>
        <IconLine icon="home-outline" label={strings.units.title} text={item.numberOfApartments ?? '–'} />
        <IconLine icon="parking" label={strings.parkings.title} text={item.numberOfParking ?? '–'} />
        <IconLine icon="warehouse" label={strings.storages.title} text={item.numberOfStorage ?? '–'} />
      </View>
      {!!type && <Text style={{ fontSize: 14, lineHeight: 18, color: Colors.label }}>{type}</Text>}
    </PlaceCard>
  );
}
