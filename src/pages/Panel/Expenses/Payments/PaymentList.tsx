import { useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { SearchList } from '#/components/lists/SearchList';
import { DataService } from '#/frame/DataService';
import { globalSelectors } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import { BillPayment, paymentsOf } from '../BillPayment';
import { PaymentCard } from './PaymentCard';

/** The payments of all bills, or of the one whose page it stands on. */
export default function PaymentList({ route }: { route: { params?: { id?: number } } }) {
  const billId = route.params?.id;
  const service = new DataService(billId ? paymentsOf(billId) : BillPayment, useLoader());
  const isConnected = useSelector(globalSelectors.isConnected);
  const { billPayments, menu } = useSelector(({ panel }: RootState) => panel);
  return (
    <SearchList
      service={service}
      renderItem={({ item, isUnavailable }) => (
        <PaymentCard
          payment={item}
          isUnavailable={isUnavailable}
          onOpen={
            menu.billPayments.displayDetail ? () => service.navigateToDetails(item, isConnected) : undefined
          }
        />
      )}
      isCardItem
      isUsingNewFilters
      shouldResync={billPayments.reloadCount}
    />
  );
}
