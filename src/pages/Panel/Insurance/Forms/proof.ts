import type { UploadedFile } from '#/components/media/useUploads';
import { constants } from '#/core/constants';
import { dayOf } from '#/core/dates';
import { momentToDateTimeObject, toCurrency } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import { required } from '#/frame/rules';
import type { Rules } from '#/frame/useForm';
import type { ToBody } from '#/network/writes';
import { OTHER_CARRIER } from '../InsuranceCarriersOptions';
import type { PolicyDocument, PolicyJson } from '../InsurancePolicy';

/** A policy as people enter it by hand, with the documents that prove it. */
export interface Proof {
  policyNumber: string;
  carrierCode: string | null;
  /** The insurer's name where the list doesn't have it. */
  otherCarrierCode: string;
  /** "YYYY-MM-DD", like the end. */
  startDate: string | null;
  endDate: string | null;
  /** Whole dollars. */
  coverageLiability: number | null;
  files: UploadedFile[];
}

export const emptyProof: Proof = {
  policyNumber: '',
  carrierCode: null,
  otherCarrierCode: '',
  startDate: null,
  endDate: null,
  coverageLiability: null,
  files: [],
};

/** What a unit asks of a policy at least. */
export const minimumOf = (unit?: { manualPolicyMinimumLiabilityCoverage?: number | null } | null) =>
  unit?.manualPolicyMinimumLiabilityCoverage || constants.InsuranceLiability;

export const withMinimum = (template: string, minimum: number) =>
  template.replace('{manualPolicyMinimumLiabilityCoverage}', toCurrency(minimum));

export const proofRules = (minimum: number): Rules<Proof> => ({
  policyNumber: required,
  carrierCode: required,
  otherCarrierCode: (name, { carrierCode }) => carrierCode === OTHER_CARRIER && required(name),
  startDate: required,
  coverageLiability: (amount) =>
    (amount ?? 0) < minimum && withMinimum(strings.insurancePolicy.manuallyCreate.min500KError, minimum),
  files: ({ length }) => !length && strings.errors.documentRequired,
});

const toParts = (day: string | null) => (day ? momentToDateTimeObject(day, true) : null);

/** What all three forms send; each names the documents in its own way. */
export const proofBody = ({ files: _, startDate, endDate, ...proof }: Proof) => ({
  policyNumber: proof.policyNumber,
  carrierCode: proof.carrierCode,
  otherCarrierCode: proof.otherCarrierCode,
  coverageLiability: proof.coverageLiability,
  startDateDto: toParts(startDate),
  ...(endDate && { endDateDto: toParts(endDate) }),
});

export const newDocuments = (ids: number[]) =>
  ids.map((id) => ({ id, visibleToTenants: true, isNotifyTenants: true }));

// Of a policy that is there already

export interface EditedPolicy extends Proof {
  manualVerificationStatus: string | null;
  declineReason: string;
}

/** A document of the policy stands in the form like one that has just been uploaded. */
const asUploaded = ({ id, previewUrl, url, fileName, contentType }: PolicyDocument): UploadedFile => ({
  key: String(id),
  local: { uri: previewUrl ?? url, fileName, type: contentType },
  isImage: !!contentType?.includes('image'),
  upload: Promise.resolve({ id }),
  remote: { id, contentType },
});

export const toEdited = (policy: PolicyJson): EditedPolicy => ({
  policyNumber: policy.policyNumber ?? '',
  carrierCode: policy.insuranceCarrierCode ?? null,
  otherCarrierCode: policy.otherCarrierCode ?? '',
  startDate: dayOf(policy.startDate),
  endDate: dayOf(policy.endDate),
  coverageLiability: policy.coverageLiability ?? null,
  files: (policy.documents ?? []).map(asUploaded),
  manualVerificationStatus: policy.manualVerificationStatus ?? null,
  declineReason: policy.declineReason ?? '',
});

export const verificationStatuses = ['PendingReview', 'Verified', 'Declined'];

export const editedRules = (minimum: number): Rules<EditedPolicy> => ({
  ...(proofRules(minimum) as Rules<EditedPolicy>),
  declineReason: (reason, { manualVerificationStatus }) =>
    manualVerificationStatus === 'Declined' && required(reason),
});

export const editedBody = (
  id: number,
  policy: EditedPolicy,
  documentIds: number[],
  deletedIds: number[],
) => ({
  ...proofBody(policy),
  id,
  endDateDto: toParts(policy.endDate),
  // A policy that nobody has looked at yet has none of the three.
  manualVerificationStatus: verificationStatuses.find((one) => one === policy.manualVerificationStatus),
  declineReason: policy.declineReason,
  deletedDocuments: deletedIds.map(String),
  tempDocuments: documentIds.map((document) => ({
    id: document,
    isLeaseSigningDocument: false,
    isNotifyTenants: false,
    visibleTenants: false,
  })),
});

/** A policy as it goes back to the server. */
export const savedPolicy = (policy: PolicyJson) =>
  editedBody(
    policy.id,
    toEdited(policy),
    (policy.documents ?? []).map(({ id }) => id),
    [],
  );

export const updatedPolicy: ToBody<PolicyJson> = (newest, edit) => edit(savedPolicy(newest));
