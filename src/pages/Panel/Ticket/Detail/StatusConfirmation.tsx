import { CheckBoxDialog } from '#/components/pickSeveral/CheckBoxDialog';
import { strings } from '#/core/texts/strings';
import type { TicketChange } from '../generalUpdate';
import type { TicketStatus } from '../Issue';
import { Ticket } from '../Ticket';

export interface StatusChoice {
  status: TicketStatus;
  subStatus: string;
}

type Props = {
  chosen: StatusChoice;
  options: { name: string; value: string }[];
  onCancel: () => void;
  onConfirm: (change: TicketChange) => void;
};

/** Asks a manager whom a change of status tells and locks. */
export function StatusConfirmation({ chosen, options, onCancel, onConfirm }: Props) {
  const { changingStatus } = strings.selectValues.ticketStatusChangeConfirmation;
  return (
    <CheckBoxDialog
      isVisible
      title={`${changingStatus} (${Ticket.subStatus(chosen.subStatus)})`}
      options={options}
      onCancel={onCancel}
      onConfirm={(_, ticked) =>
        onConfirm({
          ...chosen,
          forceResolve: ticked.includes('lockTenants'),
          muteTenantNotifications: ticked.includes('muteTenants'),
        })
      }
    />
  );
}
