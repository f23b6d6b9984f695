import { View } from 'react-native';
import { Icon } from 'react-native-paper';
import { PrimaryButton } from '#/components/buttons/PrimaryButton';
import { useTap } from '#/components/buttons/useTap';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { toCurrencyWithDollar } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import { NavigationManager } from '#/frame/NavigationManager';
import type { TenantLease } from './LeaseForTenant';
import { getFormattedSpaces } from './LeaseForTenant';

type Props = { lease: TenantLease; isShowDepositHoldingBalanceToTenants?: boolean };

/** What the tenant still owes of a deposit, and what the company holds. */
export function DepositSummary({ lease, isShowDepositHoldingBalanceToTenants: isHeldShown }: Props) {
  const pay = useTap(() => NavigationManager.panel.goTo('Leases'));
  const texts = strings.leases.deposits;
  // Within a sentence an amount stays on one line.
  const inText = (amount: string) => () => amount.replaceAll(' ', '\u00a0');
  const owed = toCurrencyWithDollar(lease.depositBalance);
  const held = toCurrencyWithDollar(lease.depositHoldingBalance);
  const isOwing = (lease.depositBalance ?? 0) > 0;
  const explanation = isHeldShown ? texts.explainerText : texts.explainerTextNoHolding;
  return (
    <View style={{ gap: 10 }}>
      <Text style={{ fontSize: 18, fontWeight: '700', color: Colors.mountainMeadowOne }}>
        {getFormattedSpaces(lease)}
      </Text>
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: 15 }}>
        <Text style={{ flex: 1, color: Colors.label }}>
          {explanation.replace('{0}', inText(owed)).replace('{1}', inText(held))}
        </Text>
        <Icon source="safe" size={48} color={Colors.mountainMeadow} />
      </View>
      <View style={{ flexDirection: 'row', gap: 15 }}>
        <View style={{ flex: 1 }}>
          <Text style={isOwing && { color: Colors.red_3 }}>{texts.balanceOwing}</Text>
          <Text style={[{ fontSize: 20, lineHeight: 28 }, isOwing && { color: Colors.red_3 }]}>{owed}</Text>
        </View>
        {isHeldShown && (
          <View style={{ flex: 1 }}>
            <Text>{texts.balanceHeld}</Text>
            <Text style={{ fontSize: 20, lineHeight: 28 }}>{held}</Text>
          </View>
        )}
      </View>
      {isOwing && <PrimaryButton title={texts.makeDepositPayment} onPress={pay} />}
    </View>
  );
}
