import { useState } from 'react';
import type { TicketChange } from '../generalUpdate';
import { changesNothing } from '../generalUpdate';
import type { Issue, IssuePermissions, TicketStatus, TicketType } from '../Issue';
import { Ticket } from '../Ticket';
import type { StatusChoice } from './StatusConfirmation';
import { StatusConfirmation } from './StatusConfirmation';
import { canPressProgress, progressTabs, statusConfirmations } from './statusRules';

/** The tabs of a ticket's progress: a press on one asks for the reason, and a manager may have to confirm it. */
export function useStatusChoice(
  ticket: Issue,
  permissions: IssuePermissions,
  type: TicketType,
  onChange: (change: TicketChange) => void,
  canChange = canPressProgress(ticket, permissions, type === 'FOR_TENANT'),
) {
  /** The status whose reasons are on offer. */
  const [asked, setAsked] = useState<TicketStatus | null>(null);
  /** Waits for the manager to confirm it. */
  const [chosen, setChosen] = useState<StatusChoice | null>(null);

  const isTenant = type === 'FOR_TENANT';
  const status = asked ?? ticket.status;
  const tabs = progressTabs(ticket, type, status);
  const confirmations = isTenant ? [] : statusConfirmations(ticket, permissions);

  return {
    tabs: {
      values: tabs.map(({ name }) => name),
      selectedIndex: tabs.findIndex((tab) => tab.status === status),
      onTabPress: (index: number) => canChange && setAsked(tabs[index].status),
      // French needs the room.
      tabStyle: { paddingHorizontal: 2 },
      tabTextStyle: { fontSize: 14 },
    },
    reasons: Ticket.getSubStatusOptions(status, ticket),
    isAsking: !!asked,
    ask: () => setAsked(ticket.status!),
    dismiss: () => setAsked(null),
    choose(subStatus: string) {
      const change = { status: status!, subStatus };
      if (changesNothing(ticket, change)) return;
      if (confirmations.length) setChosen(change);
      else onChange(change);
    },
    confirmation: chosen && (
      <StatusConfirmation
        chosen={chosen}
        options={confirmations}
        onCancel={() => setChosen(null)}
        onConfirm={(change) => {
          setChosen(null);
          onChange(change);
        }}
      />
    ),
  };
}
