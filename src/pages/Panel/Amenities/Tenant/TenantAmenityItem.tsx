import { TouchableOpacity } from 'react-native';
import { ListItem } from '#/components/lists/ListItem';
import { Colors } from '#/components/theme/Colors';
import { OutlineButton } from '#/components/theme/OutlineButton';
import { PrimaryButton } from '#/components/theme/PrimaryButton';
import { Text } from '#/components/theme/Text';
import { useTap } from '#/components/theme/useTap';
import { strings } from '#/core/texts/strings';
import { NavigationManager } from '#/frame/NavigationManager';
import type { TenantAmenityRow } from '../Amenity';
import { Amenity } from '../Amenity';
import { AmenityPicture } from '../AmenityPicture';
import { isReservedByContact } from './contactWays';

type Props = {
  item: TenantAmenityRow;
  isUnavailable: boolean;
  onLearnMore: () => void;
  onContact: () => void;
};

/** An amenity in the tenant's catalogue. */
export function TenantAmenityItem({ item, isUnavailable, onLearnMore, onContact }: Props) {
  'use no memo'; // The texts follow the language.
  const texts = strings.amenities.amenities;
  const learnMore = useTap(onLearnMore);
  const book = useTap((amenityId: number) =>
    NavigationManager.panel.push('TenantReservationCreate', { amenityId }),
  );
  const location = Amenity.getFullLocation(item);
  return (
    <ListItem
      isCard
      isUnavailable={isUnavailable}
      title={item.amenityName}
      customHeader={
        <TouchableOpacity role="link" accessibilityLabel={item.amenityName} onPress={learnMore}>
          <AmenityPicture image={item.amenityImage} style={{ width: '100%', height: 200 }} />
        </TouchableOpacity>
      }
      rows={!!location && <Text style={{ color: Colors.label }}>{location}</Text>}
      bottomItem={
        <>
          {item.isBookableFromTenantPortal ? (
            <PrimaryButton title={texts.bookAmenity} onPress={() => book(item.id)} />
          ) : (
            isReservedByContact(item) && <PrimaryButton title={texts.contactToReserve} onPress={onContact} />
          )}
          <OutlineButton
            title={texts.learnMore}
            titleColor={Colors.mountainMeadowOne}
            borderColor={Colors.mountainMeadow}
            onPress={learnMore}
          />
        </>
      }
    />
  );
}
