import { useSelector } from 'react-redux';
import { SearchList } from '#/components/lists/SearchList';
import { DataService } from '#/frame/DataService';
import { useLoader } from '#/frame/loader';
import { menuSelectors } from '#/frame/menu';
import { useOpenRow } from '#/frame/useOpenRow';
import { VacantUnit } from '../VacantUnit';
import { VacancyListItem } from './VacancyListItem';

/** The units that are, or soon will be, offered for rent. */
export default function VacancyList() {
  const service = new DataService(VacantUnit, useLoader());
  const open = useOpenRow(service, useSelector(menuSelectors.getMenu).units.displayDetail);
  return (
    <SearchList
      service={service}
      isCardItem
      renderItem={(row) => <VacancyListItem {...row} onOpen={open} />}
    />
  );
}
