import { GreyButton } from '#/components/buttons/GreyButton';
import { GenericCard } from '#/components/cards/GenericCard';
import { strings } from '#/core/texts/strings';
import { NavigationManager } from '#/frame/NavigationManager';
import type { Issue, TicketType } from '../Issue';
import { RecipientGroup } from './RecipientGroup';

/** Who takes part in the ticket. */
export function TicketDetailRecipientsCard({ ticket, type }: { ticket: Issue; type: TicketType }) {
  const { id, recipientType, creator } = ticket;
  const recipients = ticket.recipients ?? [];
  const { row } = strings.ticketDetail;
  const isForTenants = recipientType === 'TenantRecipients';

  const edit = () =>
    NavigationManager.panel.push(isForTenants ? 'TicketRecipients' : 'TicketRecipientsEmployeesOnly', {
      id,
      type,
      ...(isForTenants && recipients.length && { screen: 'RecipientsTenant' }),
    });

  return (
    <GenericCard title={row.recipients}>
      <RecipientGroup title={row.Employees} people={ticket.assignees ?? []} creatorId={creator?.userId} />
      <RecipientGroup
        title={isForTenants ? row.Tenants : row.Employees}
        people={recipients}
        creatorId={creator?.userId}
      />
      {!!recipientType && <GreyButton title={row.editRecipients} onPress={edit} />}
    </GenericCard>
  );
}
