import { lazy } from 'react';
import type { Page } from '#/app/pages/Page';
import { strings } from '#/core/texts/strings';

/** Forms and editors that open over both panels, with a button that closes them. */
export const modalPages: Page[] = [
  {
    name: 'MessageModal',
    title: ({ title }) => title ?? strings.inquiryDetail.messageToLead.messageToLead,
    screen: lazy(() => import('#/components/pickers/MessageModal')),
  },
  {
    name: 'TicketMessageTemplate',
    title: () => strings.tickets.create.messageTemplateModalTitle,
    screen: lazy(() => import('#/pages/Panel/Ticket/Chat/MessageTemplateScreen')),
  },
  {
    name: 'DirectReply',
    title: () => 'Message details',
    screen: lazy(() => import('#/pages/Panel/Ticket/Chat/DirectReplyScreen')),
  },
  {
    name: 'CreateSuitespotWorkOrder',
    title: () => strings.ticketDetail.suitespot.createTitle,
    screen: lazy(() => import('#/pages/Panel/Ticket/Chat/CreateSuitespotWorkOrder')),
  },
  {
    name: 'TicketPicker',
    title: () => strings.openTickets.list,
    screen: lazy(() => import('#/pages/Panel/Ticket/People/TicketPickerScreen')),
  },
];
