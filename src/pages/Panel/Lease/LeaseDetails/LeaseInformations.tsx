import { ScrollView } from 'react-native';
import { GroupCard } from '#/components/cards/GroupCard';
import { NotLoaded } from '#/components/lists/NotLoaded';
import { DataService } from '#/frame/DataService';
import { useRecord } from '#/frame/useRecord';
import type { LeaseJson, LeasePermissions } from '../Lease';
import { Lease } from '../Lease';

/** What a lease is about: its state, money, spaces and tenants. */
export default function LeaseInformations({ route }: { route: { params: { id: number } } }) {
  const lease = useRecord<LeaseJson, LeasePermissions>(new DataService(Lease), route.params.id);
  if (!lease.data) return <NotLoaded {...lease} />;
  return (
    <ScrollView>
      <GroupCard {...Lease.toSummaryCard(lease.data)} />
    </ScrollView>
  );
}
