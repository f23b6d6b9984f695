import { View } from 'react-native';
import { CardColumn } from '#/components/cards/CardColumn';
import { HeaderTitle } from '#/components/cards/HeaderTitle';
import { NotLoaded } from '#/components/loading/NotLoaded';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { useRecord } from '#/frame/useRecord';
import { Project } from '../Project';
import { SummaryRow } from './SummaryRow';

/** A line of the summary: its label, then the names of its figures. One without figures heads those below. */
type Line = [label: string, amount?: string, hours?: string | null, isTotal?: boolean];

function cards(): [title: string, lines: Line[]][] {
  const texts = strings.teamTime.project.summary;
  const { Hours: hours } = strings.common;
  return [
    [
      texts.projectSummary,
      [
        [texts.billable],
        [texts.billedHours, 'billedBillableWorkedTimeCost', 'billedBillableWorkedTimeInHours'],
        [texts.unbilledHours, 'unBilledBillableWorkedTimeCost', 'unBilledBillableWorkedTimeInHours'],
        [texts.expenses, 'billablePropertyManagementExpenseAmount'],
        [texts.total, 'totalBillableCost', 'billableWorkedTimeInHours', true],
        [texts.nonBillable],
        [hours, 'nonBillableWorkedTimeCost', 'nonBillableWorkedTimeInHours'],
        [texts.expenses, 'nonBillablePropertyManagementExpenseAmount'],
        [texts.totalAmount, 'totalNonBillableCost', null, true],
        [texts.unSubmittedHours, 'unsubmittedWorkedTimeCost', 'unsubmittedWorkedTimeInHours', true],
        [texts.propertyManagerExpenses, 'totalPropertyManagementCost', null, true],
      ],
    ],
    [
      texts.pmTimeAndExpensesTitle,
      [
        [texts.billableToOwner],
        [hours],
        [texts.unbilled, 'unBilledBillableToOwnerWorkedTimeAmount'],
        [texts.billed, 'billedBillableToOwnerWorkedTimeAmount'],
        [texts.totalHours, 'billableToOwnerWorkedTimeAmount', null, true],
        [texts.expenses],
        [texts.unbilled, 'unBilledBillableToOwnerPropertyManagementExpenseAmount'],
        [texts.billed, 'billedBillableToOwnerPropertyManagementExpenseAmount'],
        [texts.totalExpenses, 'billableToOwnerPropertyManagementExpenseAmount', null, true],
        [texts.total],
        [texts.unbilled, 'totalUnBilledBillableToOwnerAmount'],
        [texts.billed, 'totalBilledBillableToOwnerAmount'],
        [texts.total, 'totalBillableToOwnerAmount', null, true],
      ],
    ],
    [
      texts.ownerTimeAndExpensesTitle,
      [
        [texts.billedByPM],
        [texts.amountBilled, 'totalOwnerToPropertyManagementAmount'],
        [texts.amountOwing, 'totalOwnerToPropertyManagementExpenseOwing'],
        [texts.expensesToVendor],
        [texts.amountBilled, 'totalOwnerToVendorAmount'],
        [texts.amountOwing, 'totalOwnerToVendorOwing'],
        [texts.ownerExpenses, 'totalOwnerAmount', null, true],
      ],
    ],
  ];
}

/** What a project has cost so far, and who pays for it. */
export default function ProjectSummary({ route }: { route: { params: { id: number } } }) {
  const record = useRecord<Record<string, number>>(new DataService(Project), route.params.id, {
    hasOwnRights: true,
  });
  const { data } = record;
  if (!data) return <NotLoaded {...record} />;
  return (
    <CardColumn>
      {cards().map(([title, lines]) => (
        <View key={title} style={{ margin: 10, marginBottom: 5, borderRadius: 5, backgroundColor: 'white' }}>
          <HeaderTitle title={title} />
          <View style={{ paddingHorizontal: 20, paddingVertical: 8 }}>
            {lines.map(([label, amount, hours, isTotal], index) => (
              <SummaryRow
                key={index}
                title={label}
                amount={amount && (data[amount] ?? 0)}
                hours={hours && (data[hours] ?? 0)}
                isTotal={isTotal}
              />
            ))}
          </View>
        </View>
      ))}
    </CardColumn>
  );
}
