import { View } from 'react-native';
import { List } from '#/components/lists/List';
import { ListFooter } from '#/components/lists/ListFooter';
import { NotLoaded } from '#/components/lists/NotLoaded';
import { Colors } from '#/components/theme/Colors';
import { Separator } from '#/components/theme/Separator';
import { Text } from '#/components/theme/Text';
import { toCurrencyWithDollar } from '#/core/formats';
import { getText, strings } from '#/core/texts/strings';
import type { BillExtraItem } from '../Bill';
import { decimal, sumOf, toMoney } from '../money';
import { ListHeader } from './ListHeader';
import type { BillTabProps } from './useBill';
import { useBill } from './useBill';

function Fee({ item }: { item: BillExtraItem }) {
  const texts = strings.expensesBillDetails.details.feesAndDiscounts;
  const type = item.billExtraItemType ?? '';
  const isPercentage = type.includes('Percentage');
  const quantity = isPercentage ? `${decimal(item.quantity).times(100).toFixed()}%` : item.quantity;
  const grey = { color: Colors.MONO_2 };
  return (
    <View style={{ padding: 15, backgroundColor: 'white' }}>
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

/** What a bill charges or forgives beside its items. */
export default function AdditionalFees(props: BillTabProps) {
  const record = useBill(props);
  if (!record.data) return <NotLoaded {...record} />;
  const items = record.data.billExtraItems ?? [];
  return (
    <List
      data={items}
      renderItem={Fee}
      ItemSeparatorComponent={Separator}
      ListHeaderComponent={
        <ListHeader
          title={strings.expensesBillDetails.timeEntry.additionalFeesSubTotal}
          value={toMoney(sumOf(items.map(({ amount }) => amount)))}
        />
      }
      ListFooterComponent={<ListFooter hasData={items.length > 0} />}
    />
  );
}
