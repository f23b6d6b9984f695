import { useState } from 'react';
import { useSelector } from 'react-redux';
import { SearchList } from '#/components/lists/SearchList';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { useLoader } from '#/frame/loader';
import { menuSelectors } from '#/frame/menu';
import { useOpenRow } from '#/frame/useOpenRow';
import type { SpaceType } from '../Unit';
import { Unit } from '../Unit';
import { UnitListItem } from './UnitListItem';

/** All spaces of one kind. */
export function UnitList({ spaceType }: { spaceType: SpaceType }) {
  const service = new DataService(Unit(spaceType), useLoader());
  const { displayDetail } = useSelector(menuSelectors.getMenu).units;
  const [permissions, setPermissions] = useState<{
    canViewDetails?: boolean;
    canViewCurrentPrice?: boolean;
  }>();
  const open = useOpenRow(service, displayDetail && permissions?.canViewDetails);
  const word = { Apartment: strings.units, Parking: strings.parkings, StorageUnit: strings.storages }[
    spaceType
  ];
  return (
    <SearchList
      service={service}
      isCardItem
      isUsingNewFilters
      listViewName={spaceType}
      prefixes={[word.name]}
      onSynced={setPermissions}
      renderItem={(row) => (
        <UnitListItem {...row} onOpen={open} canViewCurrentPrice={permissions?.canViewCurrentPrice} />
      )}
    />
  );
}
