import type { RouteProp } from '@react-navigation/native';
import { useRoute } from '@react-navigation/native';
import type { TicketType } from '../Issue';
import { useTicket } from '../useTicket';

/** What a page about one message of a ticket is opened with. */
export interface MessageParams {
  ticketId: number;
  /** The list that the ticket was opened from. */
  type: TicketType;
  messageId: number;
}

/** The ticket of such a page, and its message. */
export function useMessage() {
  const { ticketId, type, messageId } = useRoute<RouteProp<Record<string, MessageParams>>>().params;
  const ticket = useTicket(ticketId, type);
  const message = ticket.data?.messagesActivities?.find(({ id }) => id === messageId);
  return { ticket, message, type };
}
