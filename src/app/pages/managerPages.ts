import { strings } from '#/core/texts/strings';
import { lazyScreen } from './lazyScreen';
import type { Page } from './Page';

const TicketChatScreen = lazyScreen(() => import('#/pages/Panel/Ticket/Chat/TicketChatScreen'));
const TicketDetailScreen = lazyScreen(() => import('#/pages/Panel/Ticket/Detail/TicketDetailScreen'));
const PastTicketList = lazyScreen(() => import('#/pages/Panel/Ticket/List/PastTicketList'));
const TicketRecipientsTab = lazyScreen(() => import('#/pages/Panel/Ticket/People/TicketRecipientsTab'));

/** The pages of the manager's side menu. */
export const managerDrawer: Page[] = [
  {
    name: 'Profile',
    title: () => strings.profileSettings.title,
    screen: lazyScreen(() => import('#/auth/ProfileSettings')),
  },
  {
    name: 'TicketRating',
    title: () => strings.ticketRating.title,
    tabs: [
      {
        tabName: 'RatingSummary',
        tabTitle: () => strings.balance.overview.title,
        tabComponent: lazyScreen(() => import('#/pages/Panel/Ticket/Rating/TicketSummary')),
      },
      {
        tabName: 'RatingList',
        tabTitle: () => strings.ticketRating.list,
        tabComponent: lazyScreen(() => import('#/pages/Panel/Ticket/Rating/RatingList')),
      },
    ],
  },
  {
    name: 'IssuesPast',
    title: () => strings.pastTickets.title,
    screen: PastTicketList,
  },
  {
    name: 'IssuesCurrent',
    title: () => strings.openTickets.title,
    tabs: [
      {
        tabName: 'OpenTicketsList',
        tabTitle: () => strings.openTickets.list,
        tabComponent: lazyScreen(() => import('#/pages/Panel/Ticket/List/OpenTicketList')),
      },
      { tabName: 'IssuesPast', tabTitle: () => strings.pastTickets.title, tabComponent: PastTicketList },
    ],
  },
  {
    name: 'ScheduledTickets',
    title: () => strings.sideMenu.scheduledTickets,
    screen: lazyScreen(() => import('#/pages/Panel/Ticket/List/ScheduledTickets')),
  },
];

/** The pages that rows and buttons open on top. */
export const managerStack: Page[] = [
  { name: 'TicketsChat', title: ({ name = '' }) => name, screen: TicketChatScreen },
  {
    name: 'IssuesDetails',
    title: ({ name = '' }) => `${strings.ticketDetail.title} ${name}`,
    screen: TicketDetailScreen,
  },
  { name: 'IssuesPastDetails', title: ({ name = '' }) => name, screen: TicketChatScreen },
  {
    name: 'TicketPastDetail',
    title: ({ name = '' }) => `${strings.ticketDetail.title} ${name}`,
    screen: TicketDetailScreen,
  },
  {
    name: 'TicketRecipients',
    title: () => strings.ticketDetailRecipient.title,
    tabs: [
      {
        tabName: 'TicketRecipientsEmployer',
        tabTitle: () => strings.ticketDetailRecipient.titleForEmployees,
        tabComponent: lazyScreen(() => import('#/pages/Panel/Ticket/People/TicketAssigneesTab')),
      },
      {
        tabName: 'RecipientsTenant',
        tabTitle: () => strings.ticketDetailRecipient.titleForTenants,
        tabComponent: TicketRecipientsTab,
      },
    ],
  },
  {
    name: 'TicketRecipientsEmployeesOnly',
    title: () => strings.ticketDetailRecipient.title,
    tabs: [
      {
        tabName: 'TicketRecipientForRecipient',
        tabTitle: () => strings.ticketDetailRecipient.titleForEmployees,
        tabComponent: TicketRecipientsTab,
      },
    ],
  },
  {
    name: 'TicketMessageDetails',
    title: () => strings.ticketMessageDetail.title,
    screen: lazyScreen(() => import('#/pages/Panel/Ticket/Chat/MessageDetailScreen')),
  },
];

/** Forms that open over this panel only. */
export const managerModals: Page[] = [
  {
    name: 'ReportTicket',
    title: () => strings.reportTicket.title,
    screen: lazyScreen(() => import('#/pages/Panel/Ticket/Create/ReportTicket')),
  },
];
