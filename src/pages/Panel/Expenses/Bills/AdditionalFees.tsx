import { View } from 'react-native';
import { List } from '#/components/lists/List';
import { ListFooter } from '#/components/lists/ListFooter';
import { NotLoaded } from '#/components/loading/NotLoaded';
import { strings } from '#/core/texts/strings';
import { sumOf, toMoney } from '../money';
import { ExtraItem } from './ExtraItem';
import { ListHeader } from './ListHeader';
import type { BillTabProps } from './useBill';
import { useBill } from './useBill';

/** What a bill charges or forgives beside its items. */
export default function AdditionalFees(props: BillTabProps) {
  const record = useBill(props);
  if (!record.data) return <NotLoaded {...record} />;
  const items = record.data.billExtraItems ?? [];
  return (
    <List
      data={items}
      renderItem={({ item }) => <ExtraItem item={item} />}
      isCardItem
      ListHeaderComponent={
        <View style={{ marginBottom: 10 }}>
          <ListHeader
            title={strings.expensesBillDetails.timeEntry.additionalFeesSubTotal}
            value={toMoney(sumOf(items.map(({ amount }) => amount)))}
          />
        </View>
      }
      ListFooterComponent={<ListFooter hasData={items.length > 0} />}
    />
  );
}
