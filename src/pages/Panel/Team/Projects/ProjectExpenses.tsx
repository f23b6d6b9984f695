import { SearchList } from '#/components/lists/SearchList';
import { DataService } from '#/frame/DataService';
import { useLoader } from '#/frame/loader';
import { BillListItem } from '#/pages/Panel/Expenses/BillListItem';
import { projectExpenses } from '../Project';

/** What was spent on a project. */
export default function ProjectExpenses({ route }: { route: { params: { id: number } } }) {
  const service = new DataService(projectExpenses(route.params.id), useLoader());
  return <SearchList service={service} renderItem={({ item }) => <BillListItem item={item} />} isCardItem />;
}
