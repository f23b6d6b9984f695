import { useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { AddButton } from '#/components/buttons/AddButton';
import { useTap } from '#/components/buttons/useTap';
import { SearchList } from '#/components/lists/SearchList';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { globalSelectors } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import { NavigationManager } from '#/frame/NavigationManager';
import type { VendorRow } from '../Vendor';
import { Vendor } from '../Vendor';
import { VendorCard } from './VendorCard';

/** The suppliers of the company. */
export default function VendorList() {
  const service = new DataService<VendorRow>(Vendor, useLoader());
  const isConnected = useSelector(globalSelectors.isConnected);
  const { vendors, menu } = useSelector(({ panel }: RootState) => panel);
  const [permissions, setPermissions] = useState<{ canCreateVendor?: boolean } | null>(null);
  const create = useTap(() => NavigationManager.panel.push('VendorCreate'));
  return (
    <SearchList
      service={service}
      renderItem={({ item, isUnavailable }) => (
        <VendorCard
          vendor={item}
          isUnavailable={isUnavailable}
          onOpen={menu.vendors.displayDetail ? () => service.navigateToDetails(item, isConnected) : undefined}
        />
      )}
      isCardItem
      isUsingNewFilters
      name={strings.vendors.name}
      offlineCount={vendors.offlineCount}
      shouldResync={vendors.reloadCount}
      onSynced={setPermissions}
      plusHeader={
        permissions?.canCreateVendor && (
          <View style={{ paddingTop: 10 }}>
            <AddButton title={strings.vendors.create.button} onPress={create} />
          </View>
        )
      }
    />
  );
}
