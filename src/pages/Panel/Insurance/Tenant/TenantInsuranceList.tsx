import { RefreshControl, ScrollView } from 'react-native';
import { useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { ListFooter } from '#/components/lists/ListFooter';
import { NotLoaded } from '#/components/lists/NotLoaded';
import { Colors } from '#/components/theme/Colors';
import { globalSelectors } from '#/frame/globalSlice';
import { useAnswer } from '#/frame/useAnswer';
import { InsurancedItem } from '../InsurancedItem';
import { InsuranceService } from '../InsuranceService';
import { NoInsuranceItem } from '../NoInsuranceItem';

/** The tenant's apartments: each with its policy, or with an invitation to get insured. */
export default function TenantInsuranceList() {
  const reloadCount = useSelector(({ panel }: RootState) => panel.policy.reloadCount);
  const isConnected = useSelector(globalSelectors.isConnected);
  const { answer: units, ...list } = useAnswer(InsuranceService.getTenantInsurance, {
    reloadOn: `${reloadCount} ${isConnected}`,
  });
  if (!units) return <NotLoaded {...list} />;
  return (
    <ScrollView
      style={{ flex: 1, backgroundColor: Colors.warmerGrey }}
      refreshControl={<RefreshControl refreshing={false} onRefresh={list.reload} />}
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
