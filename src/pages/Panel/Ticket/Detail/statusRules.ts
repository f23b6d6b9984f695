import { strings } from '#/core/texts/strings';
import type { Issue, IssuePermissions, TicketStatus, TicketType } from '../Issue';

type Permissions = IssuePermissions | null | undefined;

/**
 * The tabs of a ticket's progress, for the detail and the quick edit; none where it can't change. `selected`
 * is the pressed tab, else the ticket's status: a status without a tab leaves none selected.
 */
export function progressTabs(ticket: Issue, ticketType: TicketType, selected = ticket.status) {
  const { inProgress, resolve, resolved, cancel } = strings.selectValues.ticketStatusActions;
  const open = { status: 'Open' as TicketStatus, name: inProgress };
  const canceled = { status: 'Canceled' as TicketStatus, name: cancel };
  if (ticketType === 'PAST' || ticket.isPast) return [];
  if (ticketType === 'FOR_TENANT') return ticket.status === 'Canceled' ? [] : [open, canceled];
  return [
    open,
    { status: 'Resolved' as TicketStatus, name: selected === 'Resolved' ? resolved : resolve },
    ...(ticket.statusOptions?.includes('Canceled') ? [canceled] : []),
  ];
}

/** In the quick edit, which also opens a ticket again that was cancelled by mistake. */
export const canChangeStatusQuickly = ({ status }: Issue, permissions: Permissions) =>
  !!permissions?.canChangeStatus && (status !== 'Resolved' || !!permissions.canReopen);

/** Whether the status row opens its choice. A manager's progress tabs follow the same rule. */
export const canChangeStatus = (ticket: Issue, permissions: Permissions) =>
  !ticket.isPast && ticket.status !== 'Canceled' && canChangeStatusQuickly(ticket, permissions);

/** Whether a press on a progress tab counts. Tenants move only the tickets that no manager made. */
export const canPressProgress = (ticket: Issue, permissions: Permissions, isTenant: boolean) =>
  isTenant
    ? ticket.status !== 'Canceled' && ticket.creatorType !== 'Manager'
    : canChangeStatus(ticket, permissions);

/** What a manager is asked before a status changes; nothing to ask saves at once. */
export function statusConfirmations(ticket: Issue, permissions: Permissions) {
  const { lockTickets, muteTenants } = strings.selectValues.ticketStatusChangeConfirmation;
  return [
    ...(permissions?.canForceResolve ? [{ name: lockTickets, value: 'lockTenants' }] : []),
    ...(ticket.recipientType === 'TenantRecipients' ? [{ name: muteTenants, value: 'muteTenants' }] : []),
  ];
}
