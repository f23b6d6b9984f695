import { View } from 'react-native';
import { Icon, TouchableRipple } from 'react-native-paper';
import { useTap } from '#/components/buttons/useTap';
import { cardStyles } from '#/components/cards/cardStyles';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import { NavigationManager } from '#/frame/NavigationManager';
import { openInBrowser } from '#/platform/links';
import { PolicySummaryCard } from './PolicySummaryCard';
import type { PolicySummary } from './TenantInsurance';

type Props = {
  policy: PolicySummary;
  /** Offers to compare prices. */
  needToShowOnlineInsuranceContents?: boolean;
  insuranceDirectQuoteUrl?: string | null;
};

/** An insured apartment of the tenant; a tap opens its policy. */
export function InsurancedItem({
  policy,
  needToShowOnlineInsuranceContents,
  insuranceDirectQuoteUrl,
}: Props) {
  const open = useTap(() =>
    NavigationManager.panel.push('TenantInsuranceDetail', { id: policy.id, name: policy.unitAddress }),
  );
  const canCompare = needToShowOnlineInsuranceContents && !policy.isCommercialUnit;
  return (
    <View style={[cardStyles.container, { overflow: 'hidden' }]}>
      <TouchableRipple role="link" onPress={open}>
        <PolicySummaryCard isClickable policy={policy} />
      </TouchableRipple>
      {canCompare && (
        <TouchableRipple
          role="link"
          onPress={() => openInBrowser(insuranceDirectQuoteUrl)}
          style={{ backgroundColor: Colors.blue_6 }}
        >
          <View
            style={{
              flexDirection: 'row',
              alignItems: 'center',
              gap: 10,
              paddingVertical: 12,
              paddingHorizontal: 20,
            }}
          >
            <Icon source="piggy-bank-outline" size={26} color={Colors.governorBay} />
            <View style={{ flex: 1 }}>
              <Text style={{ fontWeight: '700' }}>{strings.insurance['looking-to-saving']}</Text>
              <Text style={{ color: Colors.governorBay }}>{strings.insurance['learn-more']}</Text>
            </View>
            <Icon source="chevron-right" size={24} color={Colors.governorBay} />
          </View>
        </TouchableRipple>
      )}
    </View>
  );
}
