import { TicketList } from './TicketList';

/** Archived tickets: nothing about them changes here any more. */
export default function PastTicketList() {
  return <TicketList type="PAST" />;
}
