import { SearchList } from '#/components/lists/SearchList';
import { DataService } from '#/frame/DataService';
import { useLoader } from '#/frame/loader';
import { MovingOfferCard } from '../MovingOfferCard';
import type { MovingRow } from './TenantMoving';
import { TenantMoving } from './TenantMoving';

/** A moving quote for each of the tenant's apartments. */
export default function MovingList() {
  return (
    <SearchList
      service={new DataService<MovingRow>(TenantMoving, useLoader())}
      isCardItem
      withoutSearch
      syncWithGet
      renderItem={({ item }) => <MovingOfferCard offer={item} />}
    />
  );
}
