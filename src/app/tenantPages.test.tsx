import { tickets } from '../../sample-server/tickets';
import { openEveryPage, withoutRights } from '../../test/everyPage';

test('every page of a tenant opens as on a phone, also without rows and rights', async () => {
  const ticket = tickets.find(({ creatorId }) => creatorId === 2001);
  const parameters = {
    CreateSuitespotWorkOrder: { ticketInfo: { ticketId: ticket!.id } },
    DirectReply: {
      ticketId: ticket!.id,
      type: 'OPEN',
      messageId: ticket!.messages.find((one) => !one.messageEventType)!.id,
    },
    InsuranceQuote: { id: 101 },
    LeasesDetails: { id: 3001 },
  };
  expect(await openEveryPage('tenant', { parameters, again: withoutRights })).toEqual([]);
}, 600_000);
