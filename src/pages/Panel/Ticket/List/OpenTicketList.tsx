import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { userSelectors } from '#/frame/user';
import { QuickEditSheet } from '../QuickEdit/QuickEditSheet';
import type { TicketRow } from '../Ticket';
import { Ticket } from '../Ticket';
import { CreateTicketButton } from './CreateTicketButton';
import { OpenTicketsSummary } from './OpenTicketsSummary';
import { TicketList } from './TicketList';

const summary = new DataService(Ticket('OPEN', 'SUMMARY'));

/** The tickets that are still being worked on. */
export default function OpenTicketList() {
  const tab = useNavigation();
  const { reloadCount, offlineCount } = useSelector(({ panel }: RootState) => panel.openTickets);
  const { profile } = useSelector(userSelectors.getCurrent);
  const [permissions, setPermissions] = useState<Record<string, boolean> | null>(null);
  const [edited, setEdited] = useState<{ ticket: TicketRow; openedAt: number } | null>(null);

  // A swipe is for the cards here.
  useEffect(() => tab.setOptions({ swipeEnabled: false }), []);

  return (
    <View style={{ flex: 1 }}>
      <TicketList
        type="OPEN"
        name={strings.tickets.name}
        offlineCount={offlineCount}
        shouldResync={reloadCount}
        plusHeader={profile?.permissions?.canViewDashboardCards && <OpenTicketsSummary service={summary} />}
        // Its answer shows by itself; without one the former figures stay.
        onFetchSummaryData={() => summary.syncDetails().catch(() => {})}
        onSynced={setPermissions}
        scrollEnabled={!edited}
        onEdit={(ticket) => setEdited({ ticket, openedAt: Date.now() })}
        onOpen={() => setEdited(null)}
      />
      {/* On Android its shadow would lift it above the sheet. */}
      {!edited && <CreateTicketButton {...permissions} />}
      {/* A sheet of its own each time: the former one may still be closing. */}
      {edited && (
        <QuickEditSheet key={edited.openedAt} ticket={edited.ticket} onClose={() => setEdited(null)} />
      )}
    </View>
  );
}
