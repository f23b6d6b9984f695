import { View } from 'react-native';
import { TouchableRipple } from 'react-native-paper';
import { useSelector } from 'react-redux';
import { useTap } from '#/components/buttons/useTap';
import { HeaderTitle } from '#/components/cards/HeaderTitle';
import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { DialogButton } from '#/components/dialogs/DialogButton';
import { Separator } from '#/components/labels/Separator';
import { Colors } from '#/components/theme/Colors';
import { toDateDisplayFormat } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { globalSelectors } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import { NavigationManager } from '#/frame/NavigationManager';
import { Bill } from '../Bill';
import { BillHeader } from '../BillHeader';
import type { ExpenseRow } from '../ownerExpenses';

type Props = {
  stakeholderId: number;
  canCreateBill?: boolean;
  /** Lists all of them. */
  page: string;
  title: string;
  suffix?: string;
  expenses?: ExpenseRow[];
  seeAll: string;
};

/** The first two expenses of a kind, and the way to the others. */
export function ExpenseSection({
  stakeholderId,
  canCreateBill,
  page,
  title,
  suffix,
  expenses,
  seeAll,
}: Props) {
  const service = new DataService(Bill, useLoader());
  const isConnected = useSelector(globalSelectors.isConnected);
  const open = useTap((id: number) => service.navigateToDetails({ id }, isConnected));
  const openAll = useTap(() =>
    NavigationManager.panel.push(page, {
      id: stakeholderId,
      title: [title, suffix].filter(Boolean).join(' '),
      canCreateBill,
    }),
  );
  if (!expenses?.length) return null;

  const { row } = strings.billPayments;
  const labels = strings.bills.billData;
  return (
    <View style={{ marginHorizontal: 10, marginBottom: 15, borderRadius: 5, backgroundColor: 'white' }}>
      <HeaderTitle title={title} titleSuffix={suffix} />
      {expenses.slice(0, 2).map((expense) => (
        <TouchableRipple key={expense.id} role="link" onPress={() => open(expense.id)}>
          <View style={{ paddingHorizontal: 20, paddingTop: 15 }}>
            <BillHeader item={expense} />
            <KeyValueRow title={row.payeeName} value={expense.payeeName} />
            <KeyValueRow title={row.payorName} value={expense.payorName} />
            <KeyValueRow title={labels.billingDate} value={toDateDisplayFormat(expense.billingDate)} />
            <KeyValueRow title={labels.dueDate} value={toDateDisplayFormat(expense.dueDate)} />
            {!!expense.timeTrackingProjectName && (
              <KeyValueRow title={labels.projectName} value={expense.timeTrackingProjectName} />
            )}
            <Separator styles={{ backgroundColor: Colors.MONO_4 }} />
          </View>
        </TouchableRipple>
      ))}
      {expenses.length > 2 && <DialogButton onPress={openAll}>{seeAll}</DialogButton>}
    </View>
  );
}
