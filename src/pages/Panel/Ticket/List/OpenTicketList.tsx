import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { strings } from '#/core/texts/strings';
import { userSelectors } from '#/frame/user';
import type { TicketRow } from '../Ticket';
import { CreateFAB } from './CreateFAB';
import { Header } from './Header';
import { QuickEditTicket } from './QuickEditTicket';
import { TicketList } from './TicketList';

/** The tickets that are still being worked on. */
export default function OpenTicketList() {
  const tab = useNavigation();
  const { reloadCount, offlineCount } = useSelector(({ panel }: RootState) => panel.openTickets);
  const { profile } = useSelector(userSelectors.getCurrent);
  const [permissions, setPermissions] = useState<Record<string, boolean> | null>(null);
  const [edited, setEdited] = useState<TicketRow | null>(null);
  /** Rises whenever the summary may have changed. */
  const [summaryCount, setSummaryCount] = useState(0);
  const refreshSummary = () => setSummaryCount((count) => count + 1);

  // A swipe is for the cards here.
  useEffect(() => tab.setOptions({ swipeEnabled: false }), []);

  return (
    <View style={{ flex: 1 }}>
      <TicketList
        type="OPEN"
        name={strings.tickets.name}
        offlineCount={offlineCount}
        shouldResync={reloadCount}
        plusHeader={profile?.permissions?.canViewDashboardCards && <Header reloadCount={summaryCount} />}
        onFetchSummaryData={refreshSummary}
        onSynced={setPermissions}
        scrollEnabled={!edited}
        onEdit={setEdited}
        onOpen={() => setEdited(null)}
      />
      <CreateFAB {...permissions} />
      {edited && <QuickEditTicket ticket={edited} onSaved={refreshSummary} onClose={() => setEdited(null)} />}
    </View>
  );
}
