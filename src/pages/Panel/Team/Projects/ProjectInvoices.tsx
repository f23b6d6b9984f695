import { ListItem } from '#/components/lists/ListItem';
import { SearchList } from '#/components/lists/SearchList';
import { DataService } from '#/frame/DataService';
import { useLoader } from '#/frame/loader';
import { BillFacts, BillHead } from '#/pages/Panel/Expenses/BillFacts';
import { projectInvoices } from '../Project';

/** What the company has billed for a project. */
export default function ProjectInvoices({ route }: { route: { params: { id: number } } }) {
  const service = new DataService(projectInvoices(route.params.id), useLoader());
  return (
    <SearchList
      service={service}
      renderItem={({ item }) => (
        <ListItem
          isCard
          title={item.billNumber}
          rightItem={<BillHead item={item} />}
          rows={<BillFacts item={item} />}
        />
      )}
      isCardItem
    />
  );
}
