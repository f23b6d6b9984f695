import { useState } from 'react';
import { View } from 'react-native';
import { Select } from '#/components/forms/Select';
import { Colors } from '#/components/theme/Colors';
import { CustomSegmentedControlTab } from '#/components/theme/CustomSegmentedControlTab';
import { Text } from '#/components/theme/Text';
import { TextLabel } from '#/components/theme/TextLabel';
import { strings } from '#/core/texts/strings';
import type { TicketChange } from '../generalUpdate';
import type { Issue, IssuePermissions, TicketStatus, TicketType } from '../Issue';
import { canChangeStatus, canPressProgress, progressTabs, statusConfirmations } from '../progress';
import { Ticket } from '../Ticket';
import type { StatusChoice } from './StatusConfirmation';
import { StatusConfirmation } from './StatusConfirmation';
import { selectLook } from './selectLook';

type Props = {
  ticket: Issue;
  permissions: IssuePermissions;
  ticketType: TicketType;
  isTenant: boolean;
  onChange: (change: TicketChange) => void;
};

/** The status with its reason. A press on another status asks for the reason first. */
export function TicketProgress({ ticket, permissions, ticketType, isTenant, onChange }: Props) {
  /** The status whose reasons are on offer. */
  const [asked, setAsked] = useState<TicketStatus | null>(null);
  /** Waits for the manager to confirm it. */
  const [chosen, setChosen] = useState<StatusChoice | null>(null);
  const { label, row } = strings.ticketDetail;

  const status = asked ?? ticket.status;
  const tabs = progressTabs(ticket, ticketType, status);
  const reasons = Ticket.getSubStatusOptions(status, ticket);
  const reason = Ticket.subStatus(ticket.subStatus) ?? ticket.subStatus;
  const confirmations = isTenant ? [] : statusConfirmations(ticket, permissions);
  const hasOwnTab = tabs.some((tab) => tab.status === status);

  const choose = (subStatus: string) => {
    const change = { status: status!, subStatus };
    if (confirmations.length) setChosen(change);
    else onChange(change);
  };

  return (
    <View>
      {!!tabs.length && (
        <>
          <TextLabel title={label.progress} />
          <CustomSegmentedControlTab
            values={tabs.map(({ name }) => name)}
            selectedIndex={tabs.findIndex((tab) => tab.status === status)}
            onTabPress={(index) =>
              canPressProgress(ticket, permissions, isTenant) && setAsked(tabs[index].status)
            }
            containerStyle={{ width: '100%', marginTop: 5 }}
            tabStyle={{ paddingHorizontal: 2 }}
            tabTextStyle={{ fontSize: 14 }}
          />
        </>
      )}
      <TextLabel title={Ticket.statusLabel(ticket.status)} />
      {isTenant && !hasOwnTab ? (
        // Tenants can't resolve a ticket, so there is nothing to choose.
        <Text style={{ marginBottom: 12, color: Colors.MONO_1 }}>{reason}</Text>
      ) : (
        <Select
          {...selectLook}
          title={row.status}
          placeholder={row.status}
          options={reasons}
          value={reason}
          forceValue
          disabled={!canChangeStatus(ticket, permissions)}
          open={!!asked}
          onOpen={() => setAsked(ticket.status!)}
          onDismiss={() => setAsked(null)}
          onValueChange={choose}
        />
      )}
      <StatusConfirmation
        chosen={chosen}
        options={confirmations}
        onCancel={() => setChosen(null)}
        onConfirm={(change) => {
          setChosen(null);
          onChange(change);
        }}
      />
    </View>
  );
}
