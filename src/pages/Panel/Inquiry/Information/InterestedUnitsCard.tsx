import { Fragment } from 'react';
import { GenericCard } from '#/components/cards/GenericCard';
import { Separator } from '#/components/labels/Separator';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import { NavigationManager } from '#/frame/NavigationManager';
import { hasPage } from '#/frame/navigationRef';
import type { LeadContactSummary } from '#/pages/Panel/Leads/LeadContact';

/** The units that a lead contact has asked about, a line for each building. */
export function InterestedUnitsCard({ lead }: { lead: LeadContactSummary }) {
  const buildings = lead.interestUnitsList ?? [];
  if (!buildings.some(({ interestUnits }) => interestUnits?.length)) return null;
  const canOpen = hasPage('UnitsDetails');
  return (
    <GenericCard title={strings.inquiryDetail.information['interested-units']}>
      {buildings.map(({ buildingName, buildingAddress, interestUnits }, index) => (
        <Fragment key={buildingName + buildingAddress}>
          {index > 0 && <Separator styles={{ marginVertical: 10 }} />}
          <Text numberOfLines={1} style={{ color: Colors.label }}>
            {interestUnits?.map(({ unitId, unitName }, place) => (
              <Fragment key={unitId}>
                {place > 0 && ', '}
                <Text
                  role={canOpen ? 'link' : undefined}
                  onPress={
                    canOpen ? () => NavigationManager.panel.push('UnitsDetails', { id: unitId }) : undefined
                  }
                  style={{ color: Colors.governorBay }}
                >
                  {unitName}
                </Text>
              </Fragment>
            ))}
            {!!buildingName && ` ${strings.buildingDetail.buildingName} ${buildingName}`}
            {!!buildingAddress && ` - (${buildingAddress})`}
          </Text>
        </Fragment>
      ))}
    </GenericCard>
  );
}
