import { useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { SearchList } from '#/components/lists/SearchList';
import { FilterProperty } from '#/core/filters/FilterProperty';
import { DataService } from '#/frame/DataService';
import { ScheduledTicket } from '../ScheduledTicket';
import { ScheduledTicketCard } from './ScheduledTicketCard';

const service = new DataService(ScheduledTicket);

/** Schedules that have ended make no more tickets, so the list leaves them out. */
const onlyActive = [{ ...FilterProperty.state('scheduledIssueStatus', '', 'LIST'), value: ['Active'] }];

/** The tickets that the server creates later. */
export default function ScheduledTicketList() {
  const { reloadCount } = useSelector(({ panel }: RootState) => panel.openTickets);
  return (
    <SearchList
      service={service}
      renderItem={ScheduledTicketCard}
      shouldResync={reloadCount}
      isCardItem
      isUsingNewFilters
      additionalFilters={onlyActive}
    />
  );
}
