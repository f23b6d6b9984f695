import { NotLoaded } from '#/components/loading/NotLoaded';
import type { CorporateOwnerJson } from '../owners';
import { CorporateOwner } from '../owners';
import { OwnedProperties } from './OwnedProperties';
import type { OwnerTabProps } from './useOwner';
import { useOwner } from './useOwner';

export default function CompanyBuildings(props: OwnerTabProps) {
  const company = useOwner<CorporateOwnerJson>(CorporateOwner, props);
  if (!company.data) return <NotLoaded {...company} />;
  return <OwnedProperties items={company.data.companyBuildingList} />;
}
