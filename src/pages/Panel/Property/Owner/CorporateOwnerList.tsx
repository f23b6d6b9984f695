import { BadgeItem } from '#/components/labels/BadgeItem';
import { Colors } from '#/components/theme/Colors';
import { strings } from '#/core/texts/strings';
import type { CorporateOwnerRow } from '../owners';
import { CorporateOwner } from '../owners';
import { GenerateStatement } from './GenerateStatement';
import { OwnerList } from './OwnerList';

export default function CorporateOwnerList() {
  const labels = strings.owners.row;
  return (
    <OwnerList<CorporateOwnerRow>
      model={CorporateOwner}
      menu="corporateOwners"
      plusHeader={<GenerateStatement />}
      describe={({ isDefaultCompany, companyLegalName, primaryContact, address }) => ({
        badge: isDefaultCompany && (
          <BadgeItem isSmall text={labels.propertyManager} color={Colors.governorBay} />
        ),
        rows: [
          [labels.companyLegalName, companyLegalName],
          [labels.primaryContact.name, primaryContact],
          [labels.primaryContact.address, address],
        ],
      })}
    />
  );
}
