import { tickets } from '../../sample-server/tickets';
import { openEveryPage } from '../../test/everyPage';

test('every page of a manager opens as on a phone', async () => {
  const [ticket] = tickets;
  const faults = await openEveryPage('manager', {
    DirectReply: {
      ticketId: ticket!.id,
      type: 'OPEN',
      messageId: ticket!.messages.find((one) => !one.messageEventType)!.id,
    },
    EditPolicy: { id: 70444 },
    InsuranceQuote: { id: 101 },
    LinkLeadModal: { callId: 9001 },
    ReportTicket: { recipientType: 'TenantRecipients' },
  });
  expect(faults).toEqual([]);
}, 600_000);
