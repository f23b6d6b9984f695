import { useState } from 'react';
import { useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { SearchList } from '#/components/lists/SearchList';
import type { FilterProperty } from '#/core/filters/FilterProperty';
import { DataService } from '#/frame/DataService';
import { globalSelectors } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import type { BillPermissions } from '../Bill';
import { Bill } from '../Bill';
import { BillListItem } from '../BillListItem';
import type { BillStart } from '../CreateBillButton';
import { CreateBillButton } from '../CreateBillButton';
import { billsOfVendor } from '../Vendor';

type Props = {
  route: { params?: { filters?: FilterProperty[]; linkedTicket?: BillStart['linkedTicket'] } };
  /** Shows what is paid to one vendor only. */
  vendorId?: number;
};

/** All bills, those of a ticket or those of a vendor. */
export default function BillList({ route, vendorId }: Props) {
  const { filters, linkedTicket } = route.params ?? {};
  const service = new DataService(vendorId ? billsOfVendor(vendorId) : Bill, useLoader());
  const isConnected = useSelector(globalSelectors.isConnected);
  const { reloadCount } = useSelector(({ panel }: RootState) => panel.bills);
  const [permissions, setPermissions] = useState<BillPermissions | null>(null);
  return (
    <SearchList
      service={service}
      renderItem={({ item, isUnavailable }) => (
        <BillListItem
          item={item}
          isUnavailable={isUnavailable}
          onClick={() => service.navigateToDetails(item, isConnected)}
        />
      )}
      isCardItem
      isUsingNewFilters
      isShowingCancelledItems
      initialFilters={filters}
      shouldResync={reloadCount}
      onSynced={setPermissions}
      plusHeader={
        isConnected && permissions?.canCreateBill && <CreateBillButton start={{ vendorId, linkedTicket }} />
      }
    />
  );
}
