import { tickets } from '../../sample-server/tickets';
import { openEveryPage } from '../../test/everyPage';

test('every page of a tenant opens as on a phone', async () => {
  const ticket = tickets.find(({ creatorId }) => creatorId === 2001);
  const faults = await openEveryPage('tenant', {
    CreateSuitespotWorkOrder: { ticketInfo: { ticketId: ticket!.id } },
    DirectReply: {
      ticketId: ticket!.id,
      type: 'OPEN',
      messageId: ticket!.messages.find((one) => !one.messageEventType)!.id,
    },
    InsuranceQuote: { id: 101 },
    LeasesDetails: { id: 3001 },
  });
  expect(faults).toEqual([]);
}, 600_000);
