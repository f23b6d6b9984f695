import { useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { FactLine } from '#/components/cards/Fact';
import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { ListItem } from '#/components/lists/ListItem';
import { SearchList } from '#/components/lists/SearchList';
import { toCurrencyWithDollar, toDateDisplayFormat } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { globalSelectors } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import { BillStatusTag } from '../BillStatusTag';
import { textForFrequency } from '../billTexts';
import type { RecurringBillRow } from '../RecurringBill';
import { RecurringBill } from '../RecurringBill';

/** The bills that are made anew in each period. */
export default function RecurringBillList() {
  const service = new DataService<RecurringBillRow>(RecurringBill, useLoader());
  const isConnected = useSelector(globalSelectors.isConnected);
  const { recurringBills, menu } = useSelector(({ panel }: RootState) => panel);
  const labels = strings.expensesRecurringBills;
  return (
    <SearchList
      service={service}
      isCardItem
      isUsingNewFilters
      shouldResync={recurringBills.reloadCount}
      renderItem={({ item: bill, isUnavailable }) => (
        <ListItem
          isCard
          title={bill.payee}
          isUnavailable={isUnavailable}
          callBackHandler={
            menu.expensesRecurringBills.displayDetail
              ? () => service.navigateToDetails(bill, isConnected)
              : undefined
          }
          rightItem={<BillStatusTag status={bill.status} />}
          rows={
            <>
              <FactLine>
                <KeyValueRow title={labels.payor} value={bill.payor} />
                <KeyValueRow
                  isPlain
                  isAmount
                  isBold
                  title={labels.billAmount}
                  value={toCurrencyWithDollar(bill.billAmount)}
                />
              </FactLine>
              {!!bill.nextDueDate && (
                <KeyValueRow title={labels.nextDueDate} value={toDateDisplayFormat(bill.nextDueDate)} />
              )}
              <KeyValueRow title={labels.startDate} value={toDateDisplayFormat(bill.startDate)} />
              {!!bill.endDate && (
                <KeyValueRow title={labels.endDate} value={toDateDisplayFormat(bill.endDate)} />
              )}
              <KeyValueRow isPlain title={labels.frequency} value={textForFrequency(bill.frequency)} />
            </>
          }
        />
      )}
    />
  );
}
