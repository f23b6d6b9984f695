import { View } from 'react-native';
import { Titled } from '#/components/forms/Field';
import { TextLabel } from '#/components/labels/TextLabel';
import { Select } from '#/components/pickOne/Select';
import { CustomSegmentedControlTab } from '#/components/switches/CustomSegmentedControlTab';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import type { TicketChange } from '../generalUpdate';
import type { Issue, IssuePermissions, TicketType } from '../Issue';
import { Ticket } from '../Ticket';
import { selectLook } from './selectLook';
import { canChangeStatus } from './statusRules';
import { useStatusChoice } from './useStatusChoice';

type Props = {
  ticket: Issue;
  permissions: IssuePermissions;
  type: TicketType;
  onChange: (change: TicketChange) => void;
};

/** The status with its reason. */
export function TicketProgress({ ticket, permissions, type, onChange }: Props) {
  const choice = useStatusChoice(ticket, permissions, type, onChange);
  const { label, row } = strings.ticketDetail;
  const reason = Ticket.subStatus(ticket.subStatus);

  return (
    <View>
      {!!choice.tabs.values.length && (
        <>
          <TextLabel title={label.progress} />
          <CustomSegmentedControlTab {...choice.tabs} containerStyle={{ width: '100%', marginTop: 5 }} />
        </>
      )}
      <Titled title={Ticket.statusLabel(ticket.status)}>
        {type === 'FOR_TENANT' && choice.tabs.selectedIndex < 0 ? (
          // Tenants can't resolve a ticket, so there is nothing to choose.
          <Text style={{ marginBottom: 12, color: Colors.MONO_1 }}>{reason}</Text>
        ) : (
          <Select
            {...selectLook}
            title={row.status}
            placeholder={row.status}
            options={choice.reasons}
            value={reason}
            forceValue
            disabled={!canChangeStatus(ticket, permissions)}
            open={choice.isAsking}
            onOpen={choice.ask}
            onDismiss={choice.dismiss}
            onValueChange={choice.choose}
          />
        )}
      </Titled>
      {choice.confirmation}
    </View>
  );
}
