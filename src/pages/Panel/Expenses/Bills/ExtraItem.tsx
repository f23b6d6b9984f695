import { View } from 'react-native';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { toCurrencyWithDollar } from '#/core/formats';
import { getText, strings } from '#/core/texts/strings';
import type { BillExtraItem } from '../Bill';
import { decimal } from '../money';

/** A fee or a discount, with how it comes about. */
export function ExtraItem({ item }: { item: BillExtraItem }) {
  const texts = strings.expensesBillDetails.details.feesAndDiscounts;
  const type = item.billExtraItemType ?? '';
  const isPercentage = type.includes('Percentage');
  const quantity = isPercentage ? `${decimal(item.quantity).times(100).toFixed()}%` : item.quantity;
  const grey = { color: Colors.MONO_2 };
  return (
    <View style={{ marginHorizontal: 10, padding: 15, borderRadius: 5, backgroundColor: 'white' }}>
      <View style={{ flexDirection: 'row', gap: 10 }}>
        <Text style={{ flex: 1 }}>{item.description}</Text>
        <Text>{toCurrencyWithDollar(item.amount)}</Text>
      </View>
      <Text style={grey}>{isPercentage ? texts.percentage : texts.amount}</Text>
      {isPercentage && (
        <Text style={grey}>{getText(`expensesBillDetails.details.feesAndDiscounts.${type}`)}</Text>
      )}
      <Text style={grey}>
        [ {quantity} ] X [ {toCurrencyWithDollar(item.price)} ]
      </Text>
    </View>
  );
}
