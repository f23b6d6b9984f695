import { useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { SearchList } from '#/components/lists/SearchList';
import { DataService } from '#/frame/DataService';
import { globalSelectors } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import { BillListItem } from '../BillListItem';
import { CreateBillButton } from '../CreateBillButton';
import type { ExpenseKind } from '../ownerExpenses';
import { expensesOf } from '../ownerExpenses';

type Props = { route: { name: string; params: { id: number; canCreateBill?: boolean } } };

/** By the name of the page. */
const kinds: Record<string, ExpenseKind> = {
  BilledExpense: 'Bills',
  UnBilledNonProjectExpense: 'UnBilledNonProjectExpense',
  UnBilledProjectExpense: 'UnBilledProjectExpense',
};

/** All expenses of an owner, of one kind. */
export default function OwnerExpenseList({ route }: Props) {
  const { id, canCreateBill } = route.params;
  const kind = kinds[route.name]!;
  const service = new DataService(expensesOf(id, kind), useLoader());
  const isConnected = useSelector(globalSelectors.isConnected);
  const { reloadCount } = useSelector(({ panel }: RootState) => panel.bills);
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
      shouldResync={reloadCount}
      plusHeader={kind === 'Bills' && canCreateBill && <CreateBillButton />}
    />
  );
}
