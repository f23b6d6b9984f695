import { View } from 'react-native';
import { useTap } from '#/components/buttons/useTap';
import { cardStyles } from '#/components/cards/cardStyles';
import { GenericCard } from '#/components/cards/GenericCard';
import { SubHeading } from '#/components/cards/Heading';
import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { DialogButton } from '#/components/dialogs/DialogButton';
import { Text } from '#/components/theme/Text';
import { FilterProperty } from '#/core/filters/FilterProperty';
import { numberToHhMm, toCurrencyWithDollar } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import { NavigationManager } from '#/frame/NavigationManager';
import { hasPage } from '#/frame/navigationRef';
import type { Issue } from '../Issue';

const billsPage = 'ExpensesBillListWithoutRecurringBill';
const hoursPage = 'IndependentRawEntryList';

/** What the ticket has cost so far, with the way to its bills. */
export function TicketDetailExpense({ ticket }: { ticket: Issue }) {
  const { pmToVendor, ownerToVendor } = strings.ticketDetail.timeEntry;
  const { expenses, workedHours } = strings.tickets.row;
  const amounts = [
    { title: pmToVendor, amount: ticket.propertyManagementExpenseAmount },
    { title: ownerToVendor, amount: ticket.ownerExpenseAmount },
  ];
  const ofTicket = [{ ...FilterProperty.state('issueGeneratedId', '', 'LIST'), value: [ticket.generatedId] }];
  const openBills = useTap(() =>
    NavigationManager.panel.push(billsPage, { filters: ofTicket, linkedTicket: ticket }),
  );
  const openHours = useTap(() =>
    NavigationManager.panel.push(hoursPage, {
      initFilters: ofTicket,
      isShowDateNavigateHeader: false,
      linkedTicket: ticket,
    }),
  );
  return (
    <GenericCard title={strings.teamTime.project.summary.hoursWorked}>
      <SubHeading value={expenses} />
      {amounts.map(({ title, amount }) => (
        <View key={title} style={{ flexDirection: 'row', paddingVertical: 5 }}>
          <Text style={[cardStyles.label, { flex: 1 }]}>{title}</Text>
          <Text style={[cardStyles.value, { fontWeight: '700' }]}>{toCurrencyWithDollar(amount)}</Text>
        </View>
      ))}
      {hasPage(billsPage) && (
        <View style={{ alignItems: 'flex-start', marginLeft: -8 }}>
          <DialogButton onPress={openBills}>{strings.bills.title}</DialogButton>
        </View>
      )}
      <SubHeading value={workedHours} styles={{ marginTop: 10 }} />
      <KeyValueRow title={`${numberToHhMm(ticket.totalWorkedTimeInMinutes ?? 0)} ${strings.common.Hours}`} />
      {hasPage(hoursPage) && (
        <View style={{ alignItems: 'flex-start', marginLeft: -8 }}>
          <DialogButton onPress={openHours}>{strings.teamTime.rawEntries.title}</DialogButton>
        </View>
      )}
    </GenericCard>
  );
}
