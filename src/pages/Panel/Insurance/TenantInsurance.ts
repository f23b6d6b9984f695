import type { ListModel } from '#/network/ListModel';

type Text = string | null;

/** A policy as its tenant sees it in lists and on the home page. */
export interface PolicySummary {
  id: number;
  /** Names the policy. */
  unitAddress?: Text;
  policyHolderName?: Text;
  unitDetailAddress?: Text;
  status?: Text;
  subStatus?: Text;
  manualVerificationStatus?: Text;
  endDate?: Text;
  isEndingSoon?: boolean;
  isWalletPaymentOptionAboutToExpire?: boolean;
  isNeedToFixWalletPaymentOption?: boolean;
  isCommercialUnit?: boolean;
}

/** An apartment without a policy, with the insurer's pages for it. */
export interface UninsuredUnit {
  id: number;
  /** As a part of a lease. Its insurer is known by this id, where it has one. */
  spaceId?: number;
  spaceAddress?: Text;
  /** There is an unfinished quote, and the page that goes on with it. */
  hasPreviousInsuranceQuote?: boolean;
  previousInsuranceQuoteRecallUrl?: Text;
  /** Begins a new quote. */
  insuranceDirectQuoteUrl?: Text;
  isTenantInsuranceRequired?: boolean;
  /** Gets no online quote. */
  isCommercialUnit?: boolean;
}

/** One apartment of the tenant. */
export interface TenantInsuranceRow extends UninsuredUnit {
  /** There is no policy to show. */
  isInvitationCard: boolean;
  insurancePolicy?: PolicySummary | null;
  needToShowOnlineInsuranceContents?: boolean;
}

/** A policy as its tenant reads it. */
export interface TenantPolicyJson extends PolicySummary {
  /** UTC, also without a zone. */
  policyCreateUTCTime?: Text;
  isCreatedManually?: boolean;
  policyType?: Text;
  policyNumber?: Text;
  isVerified?: boolean;
  startDate?: Text;
  numberOfDocuments?: number | null;
  insuranceCarrierLogo?: Text;
  insuranceCarrierName?: Text;
  /** These two are HTML. */
  insurancePolicyQuestion?: Text;
  insuranceCompanyContactInfo?: Text;
  insuranceBrokerLogo?: Text;
  additionalInsuredNames?: string[] | null;
  interestedPartyName?: Text;
  interestedPartyDetailAddress?: Text;
  needToShowOnlineInsuranceContents?: boolean;
  insuranceDirectQuoteUrl?: Text;
  insuranceCompanyDescription?: Text;
}

/** The tenant's own policies. */
export const TenantInsuranceModel = {
  baseUrl: 'insurance',
  detailsKey: 'tenant-insurance-details',
} satisfies ListModel;

/** The same, found by the key that the insurer's confirmation page puts into its link. */
export const LinkedPolicyModel = { baseUrl: 'Insurance/Policies', urlSuffix: null } satisfies ListModel;

/** All apartments of the tenant, each with its policy if it has one. */
export const TenantInsuranceUnits = {
  baseUrl: 'Insurance/Units/TenantView?pageSize=1000&page=1',
  urlSuffix: null,
  detailsKey: 'tenant-insurance-units',
} satisfies ListModel;

/** The receipt of a payment for a policy. */
export const PolicyReceipt = {
  baseUrl: 'Insurance/action/RetrievePaymentReceipt/insurancePaymentId',
  urlSuffix: null,
  detailsMethod: 'POST',
  detailsKey: 'policy-receipt',
} satisfies ListModel;
