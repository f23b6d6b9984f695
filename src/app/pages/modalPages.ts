import { strings } from '#/core/texts/strings';
import { lazyScreen } from './lazyScreen';
import type { Page } from './Page';

/** Forms and editors that open over both panels, with a button that closes them. */
export const modalPages: Page[] = [
  {
    name: 'MessageModal',
    title: ({ title }) => title ?? strings.inquiryDetail.messageToLead.messageToLead,
    screen: lazyScreen(() => import('#/components/pickers/MessageModal')),
  },
  {
    name: 'TicketMessageTemplate',
    title: () => strings.tickets.create.messageTemplateModalTitle,
    screen: lazyScreen(() => import('#/pages/Panel/Ticket/Chat/MessageTemplateScreen')),
  },
  {
    name: 'DirectReply',
    title: () => strings.ticketChat.messageDetails,
    screen: lazyScreen(() => import('#/pages/Panel/Ticket/Chat/DirectReplyScreen')),
  },
  {
    name: 'CreateSuitespotWorkOrder',
    title: () => strings.ticketDetail.suitespot.createTitle,
    screen: lazyScreen(() => import('#/pages/Panel/Ticket/Chat/CreateSuitespotWorkOrder')),
  },
  {
    name: 'TicketPicker',
    title: () => strings.openTickets.list,
    screen: lazyScreen(() => import('#/pages/Panel/Ticket/People/TicketPickerScreen')),
  },
];
