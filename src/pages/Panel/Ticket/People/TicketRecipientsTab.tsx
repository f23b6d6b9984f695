import type { RecipientsRoute } from './RecipientsEditor';
import { RecipientsEditor } from './RecipientsEditor';

export default function TicketRecipientsTab({ route }: { route: RecipientsRoute }) {
  return <RecipientsEditor route={route} side="recipients" />;
}
