import { noonOf } from '#/core/dates';
import { editOf } from '#/core/edit';
import { dateObjectToYYYYMMDDString } from '#/core/formats';
import type { PickedFile } from '#/core/records/PickedFile';
import { DataService } from '#/frame/DataService';
import { endpoints } from '#/network/apiEndpoints';
import { createRecord } from '#/network/createRecord';
import { NetworkRequest } from '#/network/NetworkRequest';
import { NetworkService } from '#/network/NetworkService';
import { EmployeeInsurancePolicyModel } from './InsurancePolicy';

const { insurance, tenantPortal } = endpoints;

type Id = number | string;
type Body = Record<string, unknown>;
type Reply<Data> = { data?: Data | null };
type List<Item> = { list?: Item[] | null };

/** An insurer that a form offers. */
export interface Carrier {
  companyCode: string;
  companyNameEn: string;
  companyNameFr: string;
}

export interface PolicyTenant {
  id: number;
  name: string;
}

export interface PolicyUnit {
  id: number;
  name: string;
  buildingName?: string | null;
  manualPolicyMinimumLiabilityCoverage?: number | null;
}

/** What a tenant's proof starts with. */
export interface ProofOptions {
  fullName?: string | null;
  manualPolicyMinimumLiabilityCoverage?: number | null;
  /** Its parts have a comma between them. */
  spaceAddress?: string | null;
}

/** The insurer that works with the building of a unit. */
export interface QuoteBaseInfo {
  insuranceCarrierName?: string | null;
  insuranceCompanyLogo?: string | null;
  insuranceCompanyName?: string | null;
  /** HTML. */
  insuranceCompanyDescription?: string | null;
  insuranceCompanyPhoneNumber?: string | null;
  insuranceDirectQuoteUrl?: string | null;
}

const get = <Answer>(path: string, params?: Record<string, unknown>) =>
  new NetworkRequest(path).prepare({ params }).execute<Answer>();

/** Nothing here waits for a connection but "Don't ask me again". */
const send = <Answer = unknown>(method: 'POST' | 'PUT' | 'DELETE', path: string, data?: Body) =>
  new NetworkRequest(path).prepare({ method, data }).execute<Answer>();

const create = (endpoint: string, bodyParams: Body) =>
  createRecord({ endpoint, key: 'CREATE_POLICY', bodyParams, needsReply: true });

const toText = (day: any) => day && noonOf(dateObjectToYYYYMMDDString(day));

/** What the pages of a policy tell of a body. All else shows with the next answer. */
const toShown = ({ startDateDto, endDateDto, manualVerificationStatus, declineReason }: Body) => ({
  startDate: toText(startDateDto),
  endDate: toText(endDateDto),
  manualVerificationStatus,
  declineReason,
});

const together = [
  ['startDateDto', 'endDateDto', 'startDate', 'endDate'],
  ['carrierCode', 'otherCarrierCode'],
  ['manualVerificationStatus', 'declineReason'],
];

/** All that the insurance screens ask and tell the server, beside the lists. */
export const InsuranceService = {
  async insuranceNotInterested() {
    await NetworkService.sendResource({
      endpoint: insurance.notInterested,
      method: 'POST',
      queueIfOffline: true,
      actionQueueKey: 'INSURANCE_NOT_INTERESTED',
    });
  },

  getDocumentLink: (policyId: Id) =>
    get<{ redirectUrl?: string | null }>(insurance.getPolicyDocumentLink(policyId)),
  /** Texts of the insurer, HTML. */
  getCoverageInformation: () => get<Reply<{ content?: string }>>(tenantPortal.getAssurantCoverageInformation),
  getInterestedPartyDescription: () =>
    get<Reply<{ content?: string }>>(tenantPortal.getAssurantInterestedPartyDescription),

  // Quotes

  getUnitQuoteBaseInfo: (unitId: Id) => get<Reply<QuoteBaseInfo>>(insurance.getUnitQuoteBaseInfo(unitId)),
  getQuoteCreateOptions: (unitId: Id) => get<Reply<any>>(insurance.getQuoteCreateOptions(unitId)),
  submitQuoteData: (body: object) =>
    send<Reply<{ redirectURL?: string | null }>>('POST', insurance.getQuote, body as Body),
  linkPolicy: (policyNumber: string) => send('POST', insurance.linkPolicy, { policyNumber }),

  // Proofs of insurance

  getInsuranceCarriers: () => get<Carrier[]>(insurance.insuranceCarriers),
  getManualPolicyCreateOptions: (unitId: Id) =>
    get<Reply<ProofOptions>>(insurance.getManualPolicyCreateOptions(unitId)),
  /** Those who live in a unit, or everybody. */
  geCreateOptionsTenant: (unitId?: Id | null) =>
    get<List<PolicyTenant>>(insurance.getCreateOptionsTenant, unitId ? { unitId } : undefined),
  /** The units of a tenant, or all. */
  geCreateOptionsUnit: (tenantId?: Id | null) =>
    get<List<PolicyUnit>>(insurance.getCreateOptionsUnit, tenantId ? { tenantId } : undefined),
  tenantManuallyCreatePolicy: (bodyParams: Body) => create(insurance.tenantCreatePolicy, bodyParams),
  manualCreatePolicy: (bodyParams: Body) => create(insurance.manualCreatePolicy, bodyParams),
  /** Takes the body that says what showed, and the one that says what is to be. */
  updatePolicyDetail: (id: number, before: Body, after: Body) =>
    new DataService(EmployeeInsurancePolicyModel).save(id, {
      endpoint: insurance.updatePolicyDetail,
      before,
      after,
      together,
      toBody: 'updatedPolicy',
      shown: editOf(toShown(before), toShown(after), together).after,
    }),
  cancelPolicy: (policyId: Id) => send('POST', insurance.cancelPolicy(policyId)),
  uploadDocument: (policyId: Id, content: PickedFile) =>
    NetworkService.upload({
      uploadEndpoint: insurance.uploadDocument(policyId),
      partName: 'file',
      content,
    }),
  deleteDocument: (policyId: Id, documentId: Id) =>
    send('DELETE', insurance.deleteDocument(policyId, documentId)),
};
