import { View } from 'react-native';
import { useTap } from '#/components/buttons/useTap';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import { NavigationManager } from '#/frame/NavigationManager';
import { AmenityPicture } from '../AmenityPicture';
import type { AmenityOptions } from '../AmenityService';

/** The amenity that a manager's form is about, with a link to its page. */
export function AmenitySummary({ amenity }: { amenity: AmenityOptions }) {
  const { id, amenityName, buildingName, locationAddress, amenityImage } = amenity;
  const open = useTap(() =>
    NavigationManager.panel.push('AmenityDetailModal', {
      id,
      amenityNickName: amenityName,
      isFromReservation: true,
    }),
  );
  return (
    <View style={{ flexDirection: 'row', gap: 15 }}>
      <AmenityPicture image={amenityImage} style={{ width: 105, height: 105, borderRadius: 5 }} />
      <View style={{ flex: 1, gap: 4 }}>
        <Text style={{ fontWeight: '600', color: Colors.MONO_1 }}>
          {amenityName}
          {!!buildingName && <Text style={{ color: Colors.label }}>{`  ${buildingName}`}</Text>}
        </Text>
        <Text style={{ color: Colors.label }}>{locationAddress}</Text>
        <Text role="link" onPress={open} style={{ color: Colors.ceruleanBlue }}>
          {strings.amenities.amenities.viewAmenityDetail}
        </Text>
      </View>
    </View>
  );
}
