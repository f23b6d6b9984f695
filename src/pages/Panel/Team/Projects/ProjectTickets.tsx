import { SearchList } from '#/components/lists/SearchList';
import { DataService } from '#/frame/DataService';
import { useLoader } from '#/frame/loader';
import { projectTickets } from '../Project';
import { ProjectTicketCard } from './ProjectTicketCard';

/** The tickets that a project is about. */
export default function ProjectTickets({ route }: { route: { params: { id: number } } }) {
  const service = new DataService(projectTickets(route.params.id), useLoader());
  return (
    <SearchList
      service={service}
      renderItem={({ item }) => <ProjectTicketCard ticket={item} />}
      isCardItem
      isUsingNewFilters
    />
  );
}
