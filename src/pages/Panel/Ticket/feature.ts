import { strings } from '#/core/texts/strings';
import type { Feature, PanelParts } from '#/frame/Feature';
import { later, lazyScreen } from '#/frame/lazy';
import { openNotification } from '#/frame/openNotification';
import { every } from '#/frame/workers';
import { openTickets, tenantTickets, ticketPicker, ticketRating } from './ticketSlices';

const TicketChatScreen = lazyScreen(() => import('./Chat/TicketChatScreen'));
const TicketDetailScreen = lazyScreen(() => import('./Detail/TicketDetailScreen'));
const PastTicketList = lazyScreen(() => import('./List/PastTicketList'));
const TicketRecipientsTab = lazyScreen(() => import('./People/TicketRecipientsTab'));

const detailTitle = ({ name = '' }) => `${strings.ticketDetail.title} ${name}`;

export const manager: PanelParts = {
  drawer: [
    {
      name: 'TicketRating',
      title: () => strings.ticketRating.title,
      tabs: [
        {
          tabName: 'RatingSummary',
          tabTitle: () => strings.balance.overview.title,
          tabComponent: lazyScreen(() => import('./Rating/RatingSummary')),
        },
        {
          tabName: 'RatingList',
          tabTitle: () => strings.ticketRating.list,
          tabComponent: lazyScreen(() => import('./Rating/RatingList')),
        },
      ],
    },
    { name: 'IssuesPast', title: () => strings.pastTickets.title, screen: PastTicketList },
    {
      name: 'IssuesCurrent',
      title: () => strings.openTickets.list,
      tabs: [
        {
          tabName: 'OpenTicketsList',
          tabTitle: () => strings.openTickets.title,
          tabComponent: lazyScreen(() => import('./List/OpenTicketList')),
        },
        { tabName: 'IssuesPast', tabTitle: () => strings.pastTickets.title, tabComponent: PastTicketList },
      ],
    },
    {
      name: 'ScheduledTickets',
      title: () => strings.sideMenu.scheduledTickets,
      screen: lazyScreen(() => import('./List/ScheduledTicketList')),
    },
  ],
  stack: [
    { name: 'IssuesPastDetails', title: ({ name = '' }) => name, screen: TicketChatScreen },
    {
      name: 'TicketRecipients',
      title: () => strings.ticketDetailRecipient.title,
      tabs: [
        {
          tabName: 'TicketRecipientsEmployer',
          tabTitle: () => strings.ticketDetailRecipient.titleForEmployees,
          tabComponent: lazyScreen(() => import('./People/TicketAssigneesTab')),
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
      when: ({ menu: { tickets, openTickets, pastTickets } }) =>
        [tickets, openTickets, pastTickets].some(({ displayDetail }) => displayDetail),
      screen: lazyScreen(() => import('./Chat/MessageDetailScreen')),
    },
  ],
  modals: [
    {
      name: 'ReportTicket',
      title: () => strings.reportTicket.title,
      screen: lazyScreen(() => import('./Create/ReportTicket')),
    },
  ],
};

export const tenant: PanelParts = {
  drawer: [
    {
      name: 'Tickets',
      title: () => strings.tickets.title,
      when: ({ menu }) => menu.tickets.displayList,
      screen: lazyScreen(() => import('./List/TenantTicketList')),
    },
  ],
  modals: [
    {
      name: 'ReportTicket',
      title: () => strings.reportTicket.title,
      screen: lazyScreen(() => import('./Create/TenantReportTicket')),
    },
  ],
};

export const both: PanelParts = {
  stack: [
    { name: 'TicketsChat', title: ({ name = '' }) => name, screen: TicketChatScreen },
    { name: 'IssuesDetails', title: detailTitle, screen: TicketDetailScreen },
  ],
  modals: [
    {
      name: 'TicketMessageTemplate',
      title: () => strings.tickets.create.messageTemplateModalTitle,
      screen: lazyScreen(() => import('./Chat/TemplateScreen')),
    },
    {
      name: 'DirectReply',
      title: () => strings.ticketChat.messageDetails,
      screen: lazyScreen(() => import('./Chat/DirectReplyScreen')),
    },
    {
      name: 'CreateSuitespotWorkOrder',
      title: () => strings.ticketDetail.suitespot.createTitle,
      screen: lazyScreen(() => import('./WorkOrder/WorkOrderForm')),
    },
    {
      name: 'TicketPicker',
      title: () => strings.openTickets.list,
      screen: lazyScreen(() => import('./Picker/TicketPickerScreen')),
    },
  ],
};

export const reducers = {
  openTickets: openTickets.reducer,
  tenantTickets: tenantTickets.reducer,
  ticketPicker: ticketPicker.reducer,
  ticketRating: ticketRating.reducer,
};

export const workers = [
  every(
    openNotification,
    later(() => import('./openFromNotification'), 'openFromNotification'),
  ),
];

export const queueEffects: Feature['queueEffects'] = [
  { key: 'CREATE_TICKET_TENANT', setCount: tenantTickets.actions.setOfflineCount.type },
  { key: 'CREATE_TICKET_MANAGER', setCount: openTickets.actions.setOfflineCount.type },
  { key: '_SEND_MESSAGE_', onEnd: later(() => import('./TicketService'), 'afterWaitingMessage') },
];

const bodies = () => import('./ticketBodies');
export const recordBodies: Feature['recordBodies'] = {
  updatedTicket: later(bodies, 'updatedTicket'),
  ticketNotifications: later(bodies, 'ticketNotifications'),
  ticketRecipients: later(bodies, 'ticketRecipients'),
  ticketAssignees: later(bodies, 'ticketAssignees'),
};

export const prefetch = later(() => import('./Create/createOptions'), 'prefetch');
