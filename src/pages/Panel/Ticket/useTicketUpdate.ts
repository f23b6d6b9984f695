import { strings } from '#/core/texts/strings';
import { useSubmit } from '#/frame/useSubmit';
import type { TicketChange } from './generalUpdate';
import { changesNothing } from './generalUpdate';
import type { Issue, TicketType } from './Issue';
import { TicketService } from './TicketService';

/** Saves the changes of a ticket, each by itself. Choosing what is there already sends nothing. */
export function useTicketUpdate(ticket: Issue, type: TicketType) {
  const { submit } = useSubmit();
  return (change: TicketChange) => {
    if (changesNothing(ticket, change)) return;
    submit(() => TicketService.updateTicket(ticket, change, type), {
      success: strings.common.updateSuccessful,
    });
  };
}
