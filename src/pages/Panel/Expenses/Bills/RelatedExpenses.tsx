import { useSelector } from 'react-redux';
import { NotLoaded } from '#/components/loading/NotLoaded';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { globalSelectors } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import { Bill } from '../Bill';
import { BillListItem } from '../BillListItem';
import { sumOf, toMoney } from '../money';
import { ListHeader } from './ListHeader';
import { LocalSearchList } from './LocalSearchList';
import type { BillTabProps } from './useBill';
import { useBill } from './useBill';

/** The bills that a bill passes on. */
export default function RelatedExpenses(props: BillTabProps) {
  const record = useBill(props);
  const service = new DataService(Bill, useLoader());
  const isConnected = useSelector(globalSelectors.isConnected);
  if (!record.data) return <NotLoaded {...record} />;
  const expenses = record.data.relatedExpenses ?? [];
  return (
    <LocalSearchList
      data={expenses}
      filters={{ buildingName: 'buildings', payeeName: 'payeeName', payorName: 'payorName' }}
      isCardItem
      plusHeader={
        <ListHeader
          title={strings.expensesBillDetails.timeEntry.linkedHoursSubTotal}
          value={toMoney(sumOf(expenses.map(({ totalAmount }) => totalAmount)))}
        />
      }
      renderItem={(expense) => (
        <BillListItem
          item={expense}
          onClick={() => service.navigateToDetails({ ...expense, id: expense.billId }, isConnected)}
        />
      )}
    />
  );
}
