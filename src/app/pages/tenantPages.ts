import { strings } from '#/core/texts/strings';
import { lazyScreen } from './lazyScreen';
import type { Page } from './Page';

/** The pages of the tenant's side menu. */
export const tenantDrawer: Page[] = [
  {
    name: 'Tickets',
    title: () => strings.tickets.title,
    screen: lazyScreen(() => import('#/pages/Panel/Ticket/List/TenantTicketList')),
  },
  {
    name: 'Profile',
    title: () => strings.profileSettings.title,
    screen: lazyScreen(() => import('#/auth/ProfileSettings')),
  },
];

/** The pages that rows and buttons open on top. */
export const tenantStack: Page[] = [
  {
    name: 'TicketsChat',
    title: ({ name = '' }) => name,
    screen: lazyScreen(() => import('#/pages/Panel/Ticket/Chat/TicketChatScreen')),
  },
  {
    name: 'IssuesDetails',
    title: ({ name = '' }) => `${strings.ticketDetail.title} ${name}`,
    screen: lazyScreen(() => import('#/pages/Panel/Ticket/Detail/TicketDetailScreen')),
  },
];

/** Forms that open over this panel only. */
export const tenantModals: Page[] = [
  {
    name: 'ReportTicket',
    title: () => strings.reportTicket.title,
    screen: lazyScreen(() => import('#/pages/Panel/Ticket/Create/TenantReportTicket')),
  },
];
