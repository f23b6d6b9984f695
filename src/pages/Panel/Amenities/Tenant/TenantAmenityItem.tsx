import { TouchableOpacity, View } from 'react-native';
import { OutlineButton } from '#/components/buttons/OutlineButton';
import { PrimaryButton } from '#/components/buttons/PrimaryButton';
import { useTap } from '#/components/buttons/useTap';
import { FactBlock } from '#/components/cards/Fact';
import { ListItem } from '#/components/lists/ListItem';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { useAppTheme } from '#/components/theme/theme';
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
  const { primary } = useAppTheme().colors;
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
      rows={
        <FactBlock>
          <TouchableOpacity
            accessibilityRole="link"
            onPress={learnMore}
            style={{ flexDirection: 'row', alignItems: 'center', gap: 12 }}
          >
            <AmenityPicture image={item.amenityImage} style={{ width: 88, height: 66, borderRadius: 5 }} />
            <View style={{ flex: 1 }}>
              <Text numberOfLines={1} style={{ fontSize: 18, fontWeight: '700', color: primary }}>
                {item.amenityName}
              </Text>
              {!!location && (
                <Text style={{ fontSize: 15, lineHeight: 20, color: Colors.label }}>{location}</Text>
              )}
            </View>
          </TouchableOpacity>
        </FactBlock>
      }
      bottomItem={
        <View style={{ flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', columnGap: 8 }}>
          {item.isBookableFromTenantPortal ? (
            <PrimaryButton isSmall title={texts.bookAmenity} onPress={() => book(item.id)} />
          ) : (
            isReservedByContact(item) && (
              <PrimaryButton isSmall title={texts.contactToReserve} onPress={onContact} />
            )
          )}
          <OutlineButton
            isSmall
            title={texts.learnMore}
            titleColor={Colors.mountainMeadowOne}
            borderColor={Colors.mountainMeadow}
            onPress={learnMore}
          />
        </View>
      }
    />
  );
}
