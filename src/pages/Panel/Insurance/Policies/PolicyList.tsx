import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { CreateButton } from '#/components/buttons/CreateButton';
import { SearchList } from '#/components/lists/SearchList';
import type { FilterProperty } from '#/core/filters/FilterProperty';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { globalSelectors } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import { NavigationManager } from '#/frame/NavigationManager';
import type { PolicyRow } from '../InsurancePolicy';
import { EmployeeInsurancePolicyModel } from '../InsurancePolicy';
import { PolicyBoard } from './PolicyBoard';
import { PolicyItem } from './PolicyItem';
import type { PolicyCounts } from './policyFilters';
import { policyFilters } from './policyFilters';

/** All policies of the tenants. A number of the board lists what it counts. */
export default function PolicyList() {
  const service = new DataService<PolicyRow>(EmployeeInsurancePolicyModel, useLoader());
  const isConnected = useSelector(globalSelectors.isConnected);
  const reloadCount = useSelector(({ panel }: RootState) => panel.policy.reloadCount);
  const [counts, setCounts] = useState<PolicyCounts | null>(null);
  const [permissions, setPermissions] = useState<{ canCreateInsurancePolicy?: boolean } | null>();
  const [preset, setPreset] = useState<FilterProperty[]>([]);
  // The list has it by now. Taken back, the same number works again after other filters.
  useEffect(() => setPreset([]), [preset.length]);

  return (
    <View style={{ flex: 1 }}>
      <SearchList
        service={service}
        renderItem={(row) => (
          <PolicyItem {...row} onOpen={(policy) => service.navigateToDetails(policy, isConnected)} />
        )}
        isCardItem
        isUsingNewFilters
        isShowingCancelledItems
        initialFilters={preset}
        resetInitialFilters
        shouldResync={reloadCount}
        onSynced={setPermissions}
        updateSummaryBoard={setCounts}
        plusHeader={
          counts && (
            <PolicyBoard
              counts={{ ...counts, activeOwnerPoliciesCount: undefined }}
              texts={strings.employeeInsuranceList}
              onPress={(count) => setPreset(policyFilters[count]?.() ?? [])}
            />
          )
        }
      />
      {permissions?.canCreateInsurancePolicy && (
        <CreateButton
          label={strings.insurancePolicy.manuallyCreate.uploadProofOfInsurance}
          onPress={() => NavigationManager.panel.push('ManagerCreatePolicy')}
        />
      )}
    </View>
  );
}
