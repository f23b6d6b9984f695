import { View } from 'react-native';
import { useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { Colors } from '#/components/theme/Colors';
import { dayOf } from '#/core/dates';
import { toDateDisplayFormat } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import { NavigationManager } from '#/frame/NavigationManager';
import { hasPage } from '#/frame/navigationRef';
import { LeadStatusDot } from '../LeadStatusDot';
import { ContactTable } from './ContactTable';

interface Showing {
  showingId: number;
  showingStatus: string;
  showingDate?: string | null;
  /** HTML. */
  internalNotes?: string | null;
}

/** When a lead contact has visited, or will. */
export function ShowingToursCard({ leadContactId }: { leadContactId: number }) {
  const texts = strings.leadsContact;
  const canOpen = hasPage('ShowingDetail');
  const reloadCount = useSelector(({ panel }: RootState) => panel.showing.reloadCount);
  return (
    <ContactTable<Showing>
      title={texts.showingAndTours}
      leadContactId={leadContactId}
      name="showings"
      reloadOn={reloadCount}
      headers={[
        { name: texts.status, width: '32%' },
        { name: texts.dateAndTime, width: '30%' },
        { name: strings.common.internalNotes, width: '38%' },
      ]}
      toCells={({ showingId: id, showingStatus, showingDate, internalNotes }) => {
        const link = canOpen && {
          textColor: Colors.governorBay,
          onClick: () => NavigationManager.panel.push('ShowingDetail', { id, leadContactId }),
        };
        return {
          status: {
            render: () => (
              <View style={{ padding: 10 }}>
                <LeadStatusDot status={showingStatus} />
              </View>
            ),
          },
          date: { value: toDateDisplayFormat(dayOf(showingDate)), ...link },
          notes: { value: internalNotes, isHtml: true, ...link },
        };
      }}
    />
  );
}
