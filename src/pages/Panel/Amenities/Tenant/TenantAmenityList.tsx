import { useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { SearchList } from '#/components/lists/SearchList';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { globalSelectors } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import type { TenantAmenityRow } from '../Amenity';
import { TenantAmenity } from '../Amenity';
import { ContactDialog } from './ContactDialog';
import { TenantAmenityItem } from './TenantAmenityItem';

/** What the tenant's building offers, and how each amenity is reserved. */
export default function TenantAmenityList() {
  const service = new DataService<TenantAmenityRow>(TenantAmenity, useLoader());
  const isConnected = useSelector(globalSelectors.isConnected);
  const [contacted, setContacted] = useState<TenantAmenityRow>();
  return (
    <View style={{ flex: 1 }}>
      <SearchList
        service={service}
        isCardItem
        withoutSearch
        syncWithGet
        plusHeader={
          <Text style={{ fontSize: 18, fontWeight: '600', paddingHorizontal: 10, paddingTop: 15 }}>
            {strings.amenities.amenities.availableAmenities}
          </Text>
        }
        renderItem={({ item, isUnavailable }) => (
          <TenantAmenityItem
            item={item}
            isUnavailable={isUnavailable}
            onLearnMore={() => service.navigateToDetails(item, isConnected)}
            onContact={() => setContacted(item)}
          />
        )}
      />
      {contacted && <ContactDialog amenity={contacted} onDismiss={() => setContacted(undefined)} />}
    </View>
  );
}
