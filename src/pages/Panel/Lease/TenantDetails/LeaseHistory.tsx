import { CardColumn } from '#/components/cards/CardColumn';
import { GenericCard } from '#/components/cards/GenericCard';
import { Timeline } from '#/components/cards/Timeline';
import { NotLoaded } from '#/components/loading/NotLoaded';
import { DataService } from '#/frame/DataService';
import { useRecord } from '#/frame/useRecord';
import type { TenantJson } from '../Tenant';
import { Tenant } from '../Tenant';
import { getHistoryData } from './tenantHistory';

/** All that has happened to a tenant's account. */
export default function LeaseHistory({ route }: { route: { params: { id: number } } }) {
  const record = useRecord<TenantJson>(new DataService(Tenant), route.params.id);
  if (!record.data) return <NotLoaded {...record} />;
  const history = getHistoryData(record.data.tenantHistories);
  return (
    <CardColumn>
      {history.length > 0 && (
        <GenericCard>
          <Timeline data={history} />
        </GenericCard>
      )}
    </CardColumn>
  );
}
