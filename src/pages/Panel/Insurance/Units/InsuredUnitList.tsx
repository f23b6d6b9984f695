import { useState } from 'react';
import { useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { PieChartCard } from '#/components/cards/PieChartCard';
import { ListItem } from '#/components/lists/ListItem';
import { SearchList } from '#/components/lists/SearchList';
import { Colors } from '#/components/theme/Colors';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { NavigationManager } from '#/frame/NavigationManager';
import type { InsuranceUnitRow } from '../InsuranceUnitModel';
import { InsuranceUnitModel } from '../InsuranceUnitModel';
import { RentalInsuranceTag } from './RentalInsuranceTag';

interface UnitCounts {
  insuredApartmentsCount: number;
  uninsuredApartmentsCount: number;
  vacantApartmentCount: number;
}

const service = new DataService<InsuranceUnitRow>(InsuranceUnitModel);

function InsuredUnitItem({ item: unit }: { item: InsuranceUnitRow }) {
  const labels = strings.insuranceUnits.row;
  const { id, unitName, hasVerifiedActiveRental } = unit;
  return (
    <ListItem
      isCard
      title={unitName}
      callBackHandler={() => NavigationManager.panel.push('UnitPolicyList', { id, name: unitName })}
      rightItem={<RentalInsuranceTag status={unit.rentalInsuranceStatus} />}
      rows={
        <>
          <KeyValueRow isPlain title={labels.buildingName} value={unit.buildingName} />
          <KeyValueRow title={labels.activeRentalPoliciesCount} value={unit.activeRentalPoliciesCount} />
          <KeyValueRow
            title={labels.hasVerifiedActiveRental}
            value={hasVerifiedActiveRental ? strings.enums.isVerifiedTrue : strings.enums.isVerifiedFalse}
          />
        </>
      }
    />
  );
}

/** All units, with whether their tenants are insured. */
export default function InsuredUnitList() {
  const reloadCount = useSelector(({ panel }: RootState) => panel.policy.reloadCount);
  const [counts, setCounts] = useState<UnitCounts | null>(null);
  const { boardTitle, insured, vacant } = strings.insuranceUnits;
  return (
    <SearchList
      service={service}
      renderItem={InsuredUnitItem}
      isCardItem
      shouldResync={reloadCount}
      updateSummaryBoard={setCounts}
      plusHeader={
        counts && (
          <PieChartCard
            flatValues
            title={boardTitle}
            data={[
              { title: insured, value: counts.insuredApartmentsCount, color: Colors.green_3 },
              {
                title: strings.common.Unknown,
                value: counts.uninsuredApartmentsCount,
                color: Colors.orange_4,
              },
              { title: vacant, value: counts.vacantApartmentCount, color: Colors.MONO_2 },
            ]}
          />
        )
      }
    />
  );
}
