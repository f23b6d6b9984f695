import type { RecipientsRoute } from './TicketDetailRecipient';
import { TicketDetailRecipient } from './TicketDetailRecipient';

export default function TicketRecipientsTab({ route }: { route: RecipientsRoute }) {
  return <TicketDetailRecipient route={route} side="recipients" />;
}
