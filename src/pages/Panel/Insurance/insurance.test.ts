import { findErrors } from '#/frame/useForm';
import type { Proof } from './Forms/proof';
import { editedBody, emptyProof, proofBody, proofRules, toEdited } from './Forms/proof';
import { quoteBody, renterOf } from './Quote/quoteData';
import { purchaseOf } from './Tenant/policyAge';

const proof: Proof = {
  ...emptyProof,
  policyNumber: 'A-1',
  carrierCode: 'DEJ',
  startDate: '2026-03-01',
  coverageLiability: 500_000,
  files: [{} as Proof['files'][0]],
};
const wrongFields = (changes: Partial<Proof>) =>
  Object.keys(findErrors(proofRules(500_000), { ...proof, ...changes }));

test.each<[Partial<Proof>, string[]]>([
  [{}, []],
  [{ startDate: null, policyNumber: '' }, ['policyNumber', 'startDate']],
  [{ coverageLiability: 499_999 }, ['coverageLiability']],
  [{ coverageLiability: null, files: [] }, ['coverageLiability', 'files']],
  [{ carrierCode: 'Other' }, ['otherCarrierCode']],
  [{ carrierCode: 'Other', otherCarrierCode: 'Mutuelle' }, []],
])('a proof with %j lacks %j', (changes, fields) => expect(wrongFields(changes)).toEqual(fields));

test('a policy that is saved as it came keeps its days, its status and its documents', () => {
  const policy = {
    id: 7,
    // As instants, both are other days here.
    startDate: '2026-03-01T00:00:00+14:00',
    endDate: '2027-02-28T23:59:59-12:00',
    manualVerificationStatus: 'None',
    documents: [{ id: 70, url: '/a.pdf', fileName: 'a.pdf', fileExtension: 'pdf', addedDate: '2026-03-01' }],
  };
  expect(editedBody(7, toEdited(policy), [70], [])).toMatchObject({
    startDateDto: { year: 2026, month: 3, day: 1, hour: 0 },
    endDateDto: { year: 2027, month: 2, day: 28, hour: 0 },
    manualVerificationStatus: undefined,
    tempDocuments: [{ id: 70 }],
  });
  expect(editedBody(7, { ...toEdited(policy), endDate: null }, [], [71])).toMatchObject({
    endDateDto: null,
    deletedDocuments: ['71'],
  });
  expect(proofBody(proof)).not.toHaveProperty('endDateDto');
});

test.each([
  ['2026-03-01T11:58:01Z', { isNew: true, hasDocuments: false }],
  ['2026-03-01T11:58:00', { isNew: true, hasDocuments: true }],
  ['2026-03-01T11:57:59', { isNew: false, hasDocuments: true }],
  [null, null],
])('a policy bought at %s is %j at noon', (policyCreateUTCTime, expected) => {
  const noon = Date.UTC(2026, 2, 1, 12);
  expect(purchaseOf({ policyCreateUTCTime }, noon)).toEqual(expected);
  expect(purchaseOf({ policyCreateUTCTime, isCreatedManually: true }, noon)).toBeNull();
});

test.each([
  ['5145550123', '+15145550123'],
  ['15145550123', '+15145550123'],
  ['+15145550123', '+15145550123'],
])('the insurer gets %s as %s', (phoneNumber, expected) => {
  const renter = renterOf({ phoneNumber, tenantDateofBirthDto: { year: 1988, month: 5, day: 4 } as any });
  expect(quoteBody({ unitId: 1 }, renter, {}, '2026-03-01')).toMatchObject({
    phoneNumber: expected,
    DateOfBirthDto: { year: 1988, month: 5, day: 4 },
  });
});
