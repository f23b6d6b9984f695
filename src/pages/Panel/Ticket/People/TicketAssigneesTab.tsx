import type { RecipientsRoute } from './RecipientsEditor';
import { RecipientsEditor } from './RecipientsEditor';

export default function TicketAssigneesTab({ route }: { route: RecipientsRoute }) {
  return <RecipientsEditor route={route} side="assignees" />;
}
