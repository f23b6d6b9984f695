import { ScrollView } from 'react-native';
import { useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { ListFooter } from '#/components/lists/ListFooter';
import { NotLoaded } from '#/components/loading/NotLoaded';
import { PullToRefresh } from '#/components/loading/PullToRefresh';
import { Colors } from '#/components/theme/Colors';
import { DataService } from '#/frame/DataService';
import { useRecord } from '#/frame/useRecord';
import { useReturns } from '#/frame/useReturns';
import { InsurancedItem } from '../InsurancedItem';
import { NoInsuranceItem } from '../NoInsuranceItem';
import type { TenantInsuranceRow } from '../TenantInsurance';
import { TenantInsuranceUnits } from '../TenantInsurance';

/** The tenant's apartments: each with its policy, or with an invitation to get insured. */
export default function TenantInsuranceList() {
  const reloadCount = useSelector(({ panel }: RootState) => panel.policy.reloadCount);
  const { list: units, ...record } = useRecord<TenantInsuranceRow>(
    new DataService(TenantInsuranceUnits),
    undefined,
    {
      isPart: true,
      reloadOn: `${reloadCount} ${useReturns()}`,
    },
  );
  if (!units) return <NotLoaded {...record} />;
  return (
    <ScrollView
      style={{ flex: 1, backgroundColor: Colors.warmerGrey }}
      refreshControl={<PullToRefresh reload={record.reload} />}
    >
      {units.map((unit) =>
        unit.insurancePolicy && !unit.isInvitationCard ? (
          <InsurancedItem key={unit.id} {...unit} policy={unit.insurancePolicy} />
        ) : (
          <NoInsuranceItem key={unit.id} unit={unit} />
        ),
      )}
      <ListFooter hasData={units.length > 0} />
    </ScrollView>
  );
}
