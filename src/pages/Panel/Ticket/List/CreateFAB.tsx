import { useState } from 'react';
import { FAB } from 'react-native-paper';
import { useAppTheme } from '#/components/theme/theme';
import { strings } from '#/core/texts/strings';
import { NavigationManager } from '#/frame/NavigationManager';
import type { RecipientType } from '../Issue';

type Props = {
  canCreateTenantRecipientIssues?: boolean;
  canCreateEmployeeRecipientsIssues?: boolean;
  canViewScheduledDate?: boolean;
};

/** The round button over the list that asks who a new ticket is for. */
export function CreateFAB({
  canCreateTenantRecipientIssues,
  canCreateEmployeeRecipientsIssues,
  canViewScheduledDate,
}: Props) {
  const { primary } = useAppTheme().colors;
  const [open, setOpen] = useState(false);
  const { talkWithTenants, talkWithTeam } = strings.reportTicket.reportBtn;

  const action = (icon: string, label: string, recipientType: RecipientType) => ({
    icon,
    label,
    color: primary,
    onPress: () => NavigationManager.panel.push('ReportTicket', { recipientType, canViewScheduledDate }),
  });
  const actions = [
    ...(canCreateTenantRecipientIssues
      ? [action('account-multiple-outline', talkWithTenants, 'TenantRecipients')]
      : []),
    ...(canCreateEmployeeRecipientsIssues
      ? [action('badge-account-outline', talkWithTeam, 'EmployeeRecipients')]
      : []),
  ];

  return (
    <FAB.Group
      visible={actions.length > 0}
      open={open}
      onStateChange={(state) => setOpen(state.open)}
      icon={open ? 'close' : 'plus'}
      color="white"
      fabStyle={{ backgroundColor: primary }}
      accessibilityLabel={strings.tickets.create.title}
      actions={actions}
    />
  );
}
