import type { RecipientsRoute } from './TicketDetailRecipient';
import { TicketDetailRecipient } from './TicketDetailRecipient';

export default function TicketAssigneesTab({ route }: { route: RecipientsRoute }) {
  return <TicketDetailRecipient route={route} side="assignees" />;
}
