import { View } from 'react-native';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import { NavigationManager } from '#/frame/NavigationManager';
import { hasPage } from '#/frame/navigationRef';
import type { LeadContactSummary } from '../LeadContact';
import { SummaryCard } from '../SummaryCard';

const SHOWN = 6;

/** The units that a lead contact has asked about, by building. */
export function InterestedUnitsCard({ detailSummary }: { detailSummary: LeadContactSummary }) {
  const buildings = detailSummary.interestUnitsList ?? [];
  const canOpen = hasPage('UnitsDetails');
  const open = (id: number) => NavigationManager.panel.push('UnitsDetails', { id });
  return (
    <SummaryCard title={strings.leadsContact.interestedUnits}>
      {buildings.slice(0, SHOWN).map(({ buildingName, buildingAddress, interestUnits }) => (
        <View
          key={buildingName + buildingAddress}
          style={{ paddingVertical: 8, borderBottomWidth: 1, borderColor: Colors.MONO_4 }}
        >
          <Text>
            {interestUnits?.map(({ unitId, unitName }, index) => (
              <Text
                key={unitId}
                role={canOpen ? 'link' : undefined}
                onPress={canOpen ? () => open(unitId) : undefined}
                style={{ fontSize: 18, color: canOpen ? Colors.governorBay : Colors.gunPowder }}
              >
                {index ? `, ${unitName}` : unitName}
              </Text>
            ))}
          </Text>
          <Text style={{ color: Colors.label }}>
            {[buildingName, buildingAddress].filter(Boolean).join(' - ')}
          </Text>
        </View>
      ))}
      {buildings.length > SHOWN && (
        <Text style={{ marginTop: 8, fontSize: 18 }}>{`+ ${buildings.length - SHOWN}`}</Text>
      )}
    </SummaryCard>
  );
}
