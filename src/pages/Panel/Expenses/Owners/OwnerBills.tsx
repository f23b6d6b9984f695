import { View } from 'react-native';
import { useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { CardColumn } from '#/components/cards/CardColumn';
import { GenericCard } from '#/components/cards/GenericCard';
import { KeyValueDoubleRow } from '#/components/cards/KeyValueDoubleRow';
import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { Separator } from '#/components/labels/Separator';
import { NotLoaded } from '#/components/loading/NotLoaded';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { numberToHhMm, toCurrencyWithDollar } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import { useAnswer } from '#/frame/useAnswer';
import { OwnerService } from '#/pages/Panel/Property/OwnerService';
import type { BillPermissions } from '../Bill';
import { CreateBillButton } from '../CreateBillButton';
import { toMinutes } from '../money';
import type { ExpenseRow } from '../ownerExpenses';
import { AmountLine } from './AmountLine';
import { ExpenseSection } from './ExpenseSection';

interface Expenses {
  list?: ExpenseRow[];
  permissions?: BillPermissions;
}

async function fetchExpenses(ownerId: number) {
  const [figures, bills, outside, inside] = await Promise.all([
    OwnerService.getDashboardData(ownerId),
    OwnerService.fetchBills(ownerId) as Promise<Expenses>,
    OwnerService.fetchUnBilledNonProjectExpense(ownerId) as Promise<Expenses>,
    OwnerService.fetchUnBilledProjectExpense(ownerId) as Promise<Expenses>,
  ]);
  return {
    // Where an owner has none, a server may leave them out.
    figures: (figures.data ?? {}) as Record<string, number | undefined>,
    bills: bills.list,
    outside: outside.list,
    inside: inside.list,
    canCreateBill: bills.permissions?.canCreateBill,
  };
}

/** What an owner owes, and what is still to be billed. */
export default function OwnerBills({ route }: { route: { params: { stakeholderId: number } } }) {
  const { stakeholderId } = route.params;
  const { reloadCount } = useSelector(({ panel }: RootState) => panel.bills);
  const expenses = useAnswer(() => fetchExpenses(stakeholderId), {
    about: stakeholderId,
    reloadOn: reloadCount,
  });
  if (!expenses.answer) return <NotLoaded {...expenses} />;

  const { figures, bills, outside, inside, canCreateBill } = expenses.answer;
  const texts = strings.expensesBillDetails.details;
  const note = { fontSize: 12, color: Colors.label };
  const common = { stakeholderId, canCreateBill };
  return (
    <CardColumn>
      {canCreateBill && <CreateBillButton />}
      <GenericCard title={strings.expensesBillDetails.expenses}>
        <KeyValueDoubleRow title={texts.amountOwing} value={toCurrencyWithDollar(figures.amountOwing)} />
        <Separator />
        <KeyValueDoubleRow title={texts.amountOverDue} value={toCurrencyWithDollar(figures.amountOverDue)} />
        <Text style={note}>{strings.teamTime.project.summary.notIncludeUnBilledHours}</Text>
      </GenericCard>
      <GenericCard title={texts.unbilledExpenses}>
        <AmountLine
          title={texts.unBilledExpenseAmount}
          amount={figures.unBilledNonProjectExpenseAmount}
          caption={texts.notInProject}
        />
        <AmountLine
          title={texts.unBilledExpenseAmount}
          amount={figures.unBilledProjectExpenseAmount}
          caption={texts.inProject}
        />
        <Separator />
        <AmountLine
          title={texts.totalUnBilledExpenseAmount}
          amount={figures.totalUnBilledExpenseAmount}
          caption={texts.notIncludedAdditionalFees}
        />
      </GenericCard>
      <GenericCard title={texts.projectAndHourWorked}>
        <KeyValueRow title={texts.numberOfProjects} value={figures.numberOfProjects} />
        <KeyValueRow
          title={texts.totalUnbilledBillableHours}
          value={`${numberToHhMm(toMinutes(figures.unBilledWorkedTimeInHours))} ${strings.common.Hours}`}
        />
        <KeyValueRow
          title={texts.totalUnbilledBillableCost}
          value={toCurrencyWithDollar(figures.unBilledWorkedTimeCost)}
        />
      </GenericCard>
      <View style={{ height: 15 }} />
      <ExpenseSection
        {...common}
        page="BilledExpense"
        title={texts.billedExpenses}
        expenses={bills}
        seeAll={texts.seeAllBilledExpenses}
      />
      <ExpenseSection
        {...common}
        page="UnBilledNonProjectExpense"
        title={texts.unbilledExpenses}
        suffix={texts.notInProject}
        expenses={outside}
        seeAll={texts.seeALlunbillExpensesNotInProject}
      />
      <ExpenseSection
        {...common}
        page="UnBilledProjectExpense"
        title={texts.unbilledExpenses}
        suffix={texts.inProject}
        expenses={inside}
        seeAll={texts.seeAllunbillExpensesInProject}
      />
    </CardColumn>
  );
}
