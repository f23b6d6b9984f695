import { useSelector } from 'react-redux';
import { SearchList } from '#/components/lists/SearchList';
import { DataService } from '#/frame/DataService';
import { useLoader } from '#/frame/loader';
import { menuSelectors } from '#/frame/menu';
import { useOpenRow } from '#/frame/useOpenRow';
import { Building } from '../Building';
import { BuildingListItem } from './BuildingListItem';

export default function BuildingList() {
  const service = new DataService(Building, useLoader());
  const { displayDetail } = useSelector(menuSelectors.getMenu).buildings;
  const open = useOpenRow(service, displayDetail);
  return (
    <SearchList
      service={service}
      isCardItem
      isUsingNewFilters
      listViewName="Buildings"
      renderItem={(row) => <BuildingListItem {...row} onOpen={open} />}
    />
  );
}
