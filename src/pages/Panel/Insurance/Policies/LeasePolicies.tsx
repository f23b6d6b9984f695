import { useState } from 'react';
import { useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { SearchList } from '#/components/lists/SearchList';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { globalSelectors } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import { LeaseInsuranceModel } from '../InsurancePolicy';
import { PolicyBoard } from './PolicyBoard';
import { PolicyItem } from './PolicyItem';
import type { PolicyCounts } from './policyFilters';

/** The policies of the tenants of one lease. */
export default function LeasePolicies({ route }: { route: { params: { id: number } } }) {
  const service = new DataService(LeaseInsuranceModel(route.params.id), useLoader());
  const isConnected = useSelector(globalSelectors.isConnected);
  const reloadCount = useSelector(({ panel }: RootState) => panel.policy.reloadCount);
  const [counts, setCounts] = useState<PolicyCounts | null>(null);
  return (
    <SearchList
      service={service}
      renderItem={(row) => (
        <PolicyItem {...row} onOpen={(policy) => service.navigateToDetails(policy, isConnected)} />
      )}
      isCardItem
      isUsingNewFilters
      shouldResync={reloadCount}
      updateSummaryBoard={setCounts}
      plusHeader={counts && <PolicyBoard counts={counts} texts={strings.leaseInsuranceList} />}
    />
  );
}
