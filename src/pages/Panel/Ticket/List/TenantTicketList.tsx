import { useState } from 'react';
import { Button } from 'react-native-paper';
import { useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { SearchList } from '#/components/lists/SearchList';
import { useAppTheme } from '#/components/theme/theme';
import { useTap } from '#/components/theme/useTap';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { NavigationManager } from '#/frame/NavigationManager';
import { Ticket } from '../Ticket';
import { TenantTicketCard } from './TenantTicketCard';

const service = new DataService(Ticket('FOR_TENANT'));

/** A tenant's own tickets. */
export default function TenantTicketList() {
  const { dark } = useAppTheme().colors;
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
          <Button
            mode="contained"
            icon="plus"
            uppercase={false}
            buttonColor={dark}
            textColor="white"
            labelStyle={{ fontSize: 16, letterSpacing: 0 }}
            onPress={create}
            style={{ margin: 10, marginBottom: 0 }}
          >
            {strings.tickets.create.title}
          </Button>
        )
      }
    />
  );
}
