import type { ComponentProps } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { useTap } from '#/components/buttons/useTap';
import { SearchList } from '#/components/lists/SearchList';
import type { FilterProperty } from '#/core/filters/FilterProperty';
import { DataService } from '#/frame/DataService';
import { globalSelectors } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import { menuSelectors } from '#/frame/menu';
import type { TicketRow } from '../Ticket';
import { Ticket } from '../Ticket';
import { openTickets } from '../ticketSlices';
import { getSortFields } from './getSortFields';
import { TicketCard } from './TicketCard';

type Props = Partial<ComponentProps<typeof SearchList<TicketRow>>> & {
  type: 'OPEN' | 'PAST';
  /** Offers the quick edit of a card. */
  onEdit?: (ticket: TicketRow) => void;
  /** Called before a ticket opens. */
  onOpen?: () => void;
};

/** The cards of a manager's tickets, with search, filters and order. */
export function TicketList({ type, onEdit, onOpen, onSynced, ...options }: Props) {
  const dispatch = useDispatch();
  const isConnected = useSelector(globalSelectors.isConnected);
  const menu = useSelector(menuSelectors.getMenu);
  const initialFilters = useSelector(({ panel }: RootState) => panel.openTickets.initialFilters);
  const service = new DataService(Ticket(type), useLoader());
  const { displayDetail } = menu[type === 'OPEN' ? 'openTickets' : 'pastTickets'];

  // Two quick taps open one ticket.
  const open = useTap((ticket: TicketRow) => {
    onOpen?.();
    service.navigateToDetails(ticket, isConnected);
  });

  return (
    <SearchList
      {...options}
      service={service}
      renderItem={({ item, isUnavailable }) => (
        <TicketCard
          ticket={item}
          isUnavailable={isUnavailable}
          callBackHandler={displayDetail ? open : undefined}
          onEditCallBack={onEdit}
          swipeEnable={!!onEdit}
        />
      )}
      isCardItem
      isUsingNewFilters
      sortableFields={getSortFields()}
      defaultSortedField="dueDate"
      sortFieldKey="tickets"
      initialFilters={initialFilters as FilterProperty[]}
      onSynced={(permissions) => {
        onSynced?.(permissions);
        // They count for one load.
        if (initialFilters.length) dispatch(openTickets.actions.setInitialFilters([]));
      }}
    />
  );
}
