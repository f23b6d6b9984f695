import { useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { AddButton } from '#/components/buttons/AddButton';
import { useTap } from '#/components/buttons/useTap';
import { SearchList } from '#/components/lists/SearchList';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { NavigationManager } from '#/frame/NavigationManager';
import { Ticket } from '../Ticket';
import { TenantTicketCard } from './TenantTicketCard';

const service = new DataService(Ticket('FOR_TENANT'));

/** A tenant's own tickets. */
export default function TenantTicketList() {
  const { reloadCount, offlineCount } = useSelector(({ panel }: RootState) => panel.tenantTickets);
  const [permissions, setPermissions] = useState<Record<string, boolean> | null>(null);
  const canCreate = !permissions || permissions.canCreateTenantRecipientIssues;
  const canRate = !!permissions?.canTenantEditIssueRatings;
  const create = useTap(() =>
    NavigationManager.panel.push('ReportTicket', { recipientType: 'TenantRecipients' }),
  );

  return (
    <SearchList
      service={service}
      renderItem={(row) => <TenantTicketCard {...row} canRate={canRate} />}
      isCardItem
      withoutSearch
      syncWithGet
      name={strings.tickets.name}
      offlineCount={offlineCount}
      shouldResync={reloadCount}
      onSynced={setPermissions}
      plusHeader={
        canCreate && (
          <View style={{ paddingTop: 10 }}>
            <AddButton title={strings.tickets.create.title} onPress={create} />
          </View>
        )
      }
    />
  );
}
