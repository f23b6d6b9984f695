import { wishKeys } from '../leadRequests';
import { createBody, newLeadContact } from './createBody';

const named = { ...newLeadContact, firstName: 'Ann', lastName: 'Roy' };
/** As it leaves the app: what has no value is no part of it. */
const bodyOf = (values: Partial<typeof newLeadContact>, attachments: number[] = []) =>
  JSON.parse(JSON.stringify(createBody({ ...named, ...values }, attachments)));

test('a lead contact with only a name has no inquiry and no wishes', () => {
  const body = bodyOf({ email: '' });
  expect(body).toMatchObject({
    firstName: 'Ann',
    lastName: 'Roy',
    language: 'english',
    startNewInquiry: false,
    inquiry: null,
    tags: [],
    desiredMoveInDate: null,
    desiredPriceRangeMin: null,
    ...Object.fromEntries(wishKeys.map((wish) => [wish, false])),
  });
  expect(body).not.toHaveProperty('email');
  expect(body).not.toHaveProperty('unitId');
});

test('a first inquiry takes its place, message and files along', () => {
  const values = {
    startsInquiry: true,
    buildingId: 3,
    unitId: 31,
    email: 'ann@example.com',
    message: '<p>Hello</p>',
    sendsMessage: true,
    desiredMoveInDate: new Date(2026, 4, 1).toISOString(),
  };
  expect(bodyOf(values, [7, 8])).toMatchObject({
    desiredMoveInDate: '2026-05-01',
    inquiry: {
      buildingId: 3,
      unitId: 31,
      leadContactEmail: 'ann@example.com',
      messageContents: '<p>Hello</p>',
      sendMessageToLead: true,
      attachmentsTemporaryIds: [7, 8],
    },
  });
});
