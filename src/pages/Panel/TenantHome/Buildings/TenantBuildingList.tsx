import { useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { SearchList } from '#/components/lists/SearchList';
import { DataService } from '#/frame/DataService';
import { globalSelectors } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import { BuildingCard } from '../BuildingCard';
import type { TenantBuildingRow } from '../BuildingForTenant';
import { BuildingForTenant } from '../BuildingForTenant';

/** The buildings in which the tenant has a lease. */
export default function TenantBuildingList() {
  const service = new DataService<TenantBuildingRow>(BuildingForTenant, useLoader());
  const isConnected = useSelector(globalSelectors.isConnected);
  const canOpen = useSelector(({ panel }: RootState) => panel.menu.buildings.displayDetail);
  return (
    <SearchList
      service={service}
      isCardItem
      withoutSearch
      renderItem={({ item, isUnavailable }) => (
        <BuildingCard
          building={item}
          onPress={canOpen && !isUnavailable ? () => service.navigateToDetails(item, isConnected) : undefined}
        />
      )}
    />
  );
}
