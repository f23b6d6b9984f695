import { useSelector } from 'react-redux';
import { BadgeItem } from '#/components/cards/BadgeItem';
import { SearchList } from '#/components/lists/SearchList';
import { Colors } from '#/components/theme/Colors';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { useLoader } from '#/frame/loader';
import { menuSelectors } from '#/frame/menu';
import { CorporateOwner } from '../owners';
import { useOpenRow } from '../useOpenRow';
import { GenerateStatement } from './GenerateStatement';
import { OwnerListItem } from './OwnerListItem';

export default function CorporateOwnerList() {
  'use no memo'; // The texts follow the language.
  const service = new DataService(CorporateOwner, useLoader());
  const open = useOpenRow(service, useSelector(menuSelectors.getMenu).corporateOwners.displayDetail);
  const labels = strings.owners.row;
  return (
    <SearchList
      service={service}
      isCardItem
      isUsingNewFilters
      listViewName="CorporateOwner"
      plusHeader={<GenerateStatement />}
      renderItem={(row) => (
        <OwnerListItem
          {...row}
          onOpen={open}
          badge={
            row.item.isDefaultCompany && (
              <BadgeItem isSmall text={labels.propertyManager} color={Colors.governorBay} />
            )
          }
          rows={[
            [labels.companyLegalName, row.item.companyLegalName],
            [labels.primaryContact.name, row.item.primaryContact],
            [labels.primaryContact.address, row.item.address],
          ]}
        />
      )}
    />
  );
}
