import { CreateMenu } from '#/components/buttons/CreateMenu';
import { strings } from '#/core/texts/strings';
import { NavigationManager } from '#/frame/NavigationManager';
import type { RecipientType } from '../Issue';

type Props = {
  canCreateTenantRecipientIssues?: boolean;
  canCreateEmployeeRecipientsIssues?: boolean;
  canViewScheduledDate?: boolean;
};

/** Asks who a new ticket is for, and opens its form. */
export function CreateTicketButton({
  canCreateTenantRecipientIssues,
  canCreateEmployeeRecipientsIssues,
  canViewScheduledDate,
}: Props) {
  const { talkWithTenants, talkWithTeam } = strings.reportTicket.reportBtn;
  const choice = (icon: string, label: string, recipientType: RecipientType) => ({
    icon,
    label,
    onPress: () => NavigationManager.panel.push('ReportTicket', { recipientType, canViewScheduledDate }),
  });
  const choices = [
    canCreateTenantRecipientIssues && choice('account-multiple-outline', talkWithTenants, 'TenantRecipients'),
    canCreateEmployeeRecipientsIssues && choice('badge-account-outline', talkWithTeam, 'EmployeeRecipients'),
  ];
  return <CreateMenu label={strings.tickets.create.title} choices={choices.filter((one) => !!one)} />;
}
