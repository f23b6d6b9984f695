import { useSelector } from 'react-redux';
import { SearchList } from '#/components/lists/SearchList';
import { toDateDisplayFormat } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { useLoader } from '#/frame/loader';
import { menuSelectors } from '#/frame/menu';
import { CondoAssociation } from '../owners';
import { useOpenRow } from '../useOpenRow';
import { OwnerListItem } from './OwnerListItem';

export default function CondoAssociationList() {
  'use no memo'; // The texts follow the language.
  const service = new DataService(CondoAssociation, useLoader());
  const open = useOpenRow(service, useSelector(menuSelectors.getMenu).condoAssociations.displayDetail);
  const labels = strings.owners.row;
  return (
    <SearchList
      service={service}
      isCardItem
      isUsingNewFilters
      listViewName="CondoAssociation"
      renderItem={(row) => (
        <OwnerListItem
          {...row}
          onOpen={open}
          rows={[
            [labels.address, row.item.address],
            [labels.fiscalYearEndDate, toDateDisplayFormat(row.item.fiscalYearEndDate)],
          ]}
          note={row.item.note}
        />
      )}
    />
  );
}
