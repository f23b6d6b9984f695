import { GenericCard } from '#/components/cards/GenericCard';
import { SubHeading } from '#/components/cards/Heading';
import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { numberToHhMm, toCurrencyWithDollar } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import type { Issue } from '../Issue';

/** What the ticket has cost so far. */
export function TicketDetailExpense({ ticket }: { ticket: Issue }) {
  const { pmToVendor, ownerToVendor } = strings.ticketDetail.timeEntry;
  const { expenses, workedHours } = strings.tickets.row;
  return (
    <GenericCard title={strings.teamTime.project.summary.hoursWorked}>
      <SubHeading value={expenses} />
      <KeyValueRow
        title={pmToVendor}
        value={toCurrencyWithDollar(ticket.propertyManagementExpenseAmount)}
        isBold
      />
      <KeyValueRow title={ownerToVendor} value={toCurrencyWithDollar(ticket.ownerExpenseAmount)} isBold />
      <SubHeading value={workedHours} styles={{ marginTop: 10 }} />
      <KeyValueRow title={`${numberToHhMm(ticket.totalWorkedTimeInMinutes ?? 0)} ${strings.common.Hours}`} />
    </GenericCard>
  );
}
