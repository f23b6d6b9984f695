import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { Icon, TouchableRipple } from 'react-native-paper';
import { GenericCard } from '#/components/cards/GenericCard';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import { AmountTotalRow } from '../AmountTotalRow';
import type { BillJson } from '../Bill';
import { LineItemRow } from '../LineItemRow';
import type { Amount } from '../money';
import { decimal, sumOf, toMoney, toRate } from '../money';

/** What a bill is made of that has no line items. */
function partsOf({ relatedTimeEntriesPerBuilding, relatedExpenses, billExtraItems }: BillJson) {
  const texts = strings.expensesBillDetails;
  const part = (tab: string, title: string, amounts: Amount[] = []) => ({ tab, title, amounts });
  return [
    part(
      'WorkedHours',
      texts.workedHoursTabTitle,
      relatedTimeEntriesPerBuilding?.map(({ pricePerHour, workedTimeInHours }) =>
        decimal(pricePerHour).times(decimal(workedTimeInHours)),
      ),
    ),
    part(
      'RelatedExpense',
      texts.relatedExpenseTabTitle,
      relatedExpenses?.map(({ totalAmount }) => totalAmount),
    ),
    part(
      'AdditionalFees',
      texts.additionalExpenseAndDiscountTabTitle,
      billExtraItems?.map(({ amount }) => amount),
    ),
  ].filter(({ amounts }) => amounts.length);
}

/** How the total of a bill comes about. */
export function BillAmountCard({ bill }: { bill: BillJson }) {
  const { details } = strings.expensesBillDetails;
  const labels = strings.bills.billData;
  // The navigation of the tabs: a part opens the tab that explains it.
  const tabs = useNavigation<any>();
  const rule = { borderTopWidth: 1, borderTopColor: Colors.MONO_4 };
  return (
    <GenericCard title={details.amountTitle}>
      {bill.isUseLineItems
        ? bill.billItems?.map(({ itemName, quantity, price }, index) => (
            <View key={index} style={index > 0 && rule}>
              <LineItemRow lineItemName={itemName} quantity={quantity} price={price} />
            </View>
          ))
        : partsOf(bill).map(({ tab, title, amounts }, index) => (
            <TouchableRipple
              key={tab}
              role="link"
              onPress={() => tabs.getState().routeNames.includes(tab) && tabs.navigate(tab)}
              style={[{ paddingVertical: 8 }, index > 0 && rule]}
            >
              <View style={{ flexDirection: 'row', alignItems: 'center', gap: 8 }}>
                <View style={{ flex: 1 }}>
                  <Text>{title}</Text>
                  <Text style={{ color: Colors.MONO_2 }}>
                    {amounts.length} {details.items}
                  </Text>
                </View>
                <Text style={{ fontWeight: '700' }}>{toMoney(sumOf(amounts))}</Text>
                <Icon source="chevron-right" size={24} color={Colors.MONO_3} />
              </View>
            </TouchableRipple>
          ))}
      <AmountTotalRow title={`${labels.subTotal}:`} amount={toMoney(bill.subTotalAmount)} />
      <View style={{ marginLeft: '30%' }}>
        {bill.billTaxInfoes?.map(({ taxName, taxAmount, taxRate }, index) => (
          <View key={index} style={[{ paddingVertical: 5 }, index > 0 && rule]}>
            <View style={{ flexDirection: 'row', gap: 10 }}>
              <Text style={{ flex: 1 }}>{taxName}</Text>
              <Text>{toMoney(taxAmount)}</Text>
            </View>
            <Text style={{ color: Colors.MONO_2 }}>{toRate(taxRate)}</Text>
          </View>
        ))}
      </View>
      <AmountTotalRow isBottom title={`${labels.totalAmount}:`} amount={toMoney(bill.totalAmount)} />
    </GenericCard>
  );
}
