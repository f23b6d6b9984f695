import { policies } from '../../sample-server/features/insurance';
import { tickets } from '../../sample-server/tickets';
import { openEveryPage, withoutRights } from '../../test/everyPage';

test('every page of a manager opens as on a phone, also without rows and rights', async () => {
  const [ticket] = tickets;
  const parameters = {
    DirectReply: {
      ticketId: ticket!.id,
      type: 'OPEN',
      messageId: ticket!.messages.find((one) => !one.messageEventType)!.id,
    },
    EditPolicy: { id: policies[0]!.id },
    InsuranceQuote: { id: 101 },
    LinkLeadModal: { callId: 9001 },
    ReportTicket: { recipientType: 'TenantRecipients' },
  };
  expect(await openEveryPage('manager', { parameters, again: withoutRights })).toEqual([]);
}, 600_000);
