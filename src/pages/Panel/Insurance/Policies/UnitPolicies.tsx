import { useState } from 'react';
import { useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { SearchList } from '#/components/lists/SearchList';
import { DataService } from '#/frame/DataService';
import { globalSelectors } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import type { PolicyRow } from '../InsurancePolicy';
import { UnitInsuranceModel } from '../InsurancePolicy';
import { PolicyItem } from './PolicyItem';
import type { UnitInsurance } from './UnitInsuranceCard';
import { UnitInsuranceCard } from './UnitInsuranceCard';

type Props = { route: { name: string; params: { id: number } } };

/** The policies of one unit: a page of its own, and a tab of the unit's page, which scrolls as a whole. */
export default function UnitPolicies({ route }: Props) {
  const service = new DataService<PolicyRow>(UnitInsuranceModel(route.params.id), useLoader());
  const isConnected = useSelector(globalSelectors.isConnected);
  const reloadCount = useSelector(({ panel }: RootState) => panel.policy.reloadCount);
  const [unit, setUnit] = useState<UnitInsurance | null>(null);
  return (
    <SearchList
      service={service}
      renderItem={({ item, ...row }) => (
        <PolicyItem
          {...row}
          item={{ ...item, ...(unit && { buildingName: unit.buildingName, unitName: unit.unitName }) }}
          onOpen={(policy) => service.navigateToDetails(policy, isConnected)}
        />
      )}
      isCardItem
      scrollEnabled={route.name === 'UnitPolicyList'}
      shouldResync={reloadCount}
      updateSummaryBoard={setUnit}
      plusHeader={unit && <UnitInsuranceCard unit={unit} />}
    />
  );
}
