import { Alert } from 'react-native';
import { DataService } from '#/frame/DataService';
import { findErrors } from '#/frame/useForm';
import { startSession, storeLogin } from '#/network/credentials';
import { recordBodies } from '#/network/writes';
import { createToken } from '../../../../sample-server/session';
import { askServer, connectSample } from '../../../../test/sampleServer';
import type { Proof } from './Forms/proof';
import { editedBody, emptyProof, proofBody, proofRules, savedPolicy, toEdited } from './Forms/proof';
import { recordBodies as bodies } from './feature';
import { EmployeeInsurancePolicyModel } from './InsurancePolicy';
import { InsuranceService } from './InsuranceService';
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

test('who changes the end of a policy reads that a colleague has changed its start', async () => {
  connectSample();
  const accessToken = createToken({ UserId: 1001, AccountId: 1, UserTypeValue: 1 });
  await storeLogin(startSession(), { accessToken, refreshToken: 'refresh', userType: 1 });
  Object.assign(recordBodies, bodies);
  const ask = jest.spyOn(Alert, 'alert').mockImplementation((_title, _message, buttons) => {
    buttons?.[0].onPress?.();
  });
  const service = new DataService(EmployeeInsurancePolicyModel);
  const { list } = await service.sync();
  const { data: policy } = await service.syncDetails(list.find((row) => !row.isVerified)!.id);
  const days = { ...savedPolicy(policy), startDateDto: { year: 2026, month: 2, day: 1 } };
  await askServer(`/Insurance/${policy.id}`, days);

  const before = savedPolicy(policy);
  const after = { ...before, endDateDto: { year: 2027, month: 3, day: 1, hour: 0, minute: 0, second: 0 } };
  await expect(InsuranceService.updatePolicyDetail(policy.id, before, after)).rejects.toThrow('Not saved');
  expect(ask.mock.calls.map(([, message]) => message)).toEqual([
    expect.stringMatching(/\n\nNow: February 1, 2026$/),
  ]);

  // What they have changed themselves is no news, also before it is read again.
  ask.mockClear();
  let shown = savedPolicy((await service.syncDetails(policy.id)).data);
  for (const month of [4, 5]) {
    const next = { ...shown, endDateDto: { ...after.endDateDto, month } };
    await InsuranceService.updatePolicyDetail(policy.id, shown, next);
    shown = next;
  }
  expect(ask).not.toHaveBeenCalled();
});
