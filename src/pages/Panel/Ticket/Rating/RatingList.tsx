import { useDispatch, useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { SearchList } from '#/components/lists/SearchList';
import type { FilterProperty } from '#/core/filters/FilterProperty';
import { DataService } from '#/frame/DataService';
import { TicketRating } from '../TicketRating';
import { ticketRating } from '../ticketSlices';
import { RatingCard } from './RatingCard';

const service = new DataService(TicketRating());

/** All ratings, each with its ticket. */
export default function RatingList() {
  const dispatch = useDispatch();
  const { initialFilters } = useSelector(({ panel }: RootState) => panel.ticketRating);
  return (
    <SearchList
      service={service}
      renderItem={RatingCard}
      isCardItem
      isUsingNewFilters
      initialFilters={initialFilters as FilterProperty[]}
      onSynced={() => {
        // They count for one load.
        if (initialFilters.length) dispatch(ticketRating.actions.setInitialFilters([]));
      }}
    />
  );
}
