import { records } from '#/components/documents/records';
import type { FilterType } from '#/core/filters/FilterProperty';
import { FilterProperty } from '#/core/filters/FilterProperty';
import type { Document } from '#/core/records/DocumentModel';
import { getText, strings } from '#/core/texts/strings';
import type { ListModel, RowOf } from '#/network/ListModel';

type Text = string | null;

/** A proof document of a policy. */
export type PolicyDocument = Pick<Document, 'id' | 'url' | 'fileName' | 'fileExtension' | 'addedDate'> & {
  previewUrl?: Text;
  contentType?: string;
};

/** A policy as the server tells it to the company. */
export interface PolicyJson {
  id: number;
  /** "Active", "Upcoming", "Expired" or "Cancelled". */
  status?: Text;
  subStatus?: Text;
  policyType?: Text;
  policyNumber?: Text;
  insuranceCarrierCode?: Text;
  insuranceCarrierLogo?: Text;
  insuranceCarrierName?: Text;
  otherCarrierCode?: Text;
  buildingName?: Text;
  unitId?: number | null;
  unitName?: Text;
  tenantId?: number | null;
  tenantName?: Text;
  /** Whole dollars. */
  coverageLiability?: number | null;
  /** The first and the last day, whatever the time and zone that follow. */
  startDate?: Text;
  endDate?: Text;
  /** What the tenant signed when he bought it online. */
  document?: { url?: Text } | null;
  /** The insurer itself tells the state of the policy. */
  isVerified?: boolean;
  /** What a manager found: "PendingReview", "Verified", "Declined" or "None". */
  manualVerificationStatus?: Text;
  declineReason?: Text;
  isCreatedManually?: boolean;
  isConvertedFromVerifiedPolicy?: boolean;
  documents?: PolicyDocument[] | null;
  /** The internal note, HTML. */
  notes?: Text;
}

export type PolicyPermissions = Partial<
  Record<
    | 'canEditInsurancePolicy'
    | 'canEditInsurancePolicyDetail'
    | 'canCancelInsurancePolicy'
    | 'canDeleteInsurancePolicy',
    boolean
  >
>;

/** "Renter", in the user's language. */
export const policyTypeText = (type?: Text) => getText(`filterValues.policyType.${type}`) ?? type;

const properties = {
  id: 'int',
  buildingName: 'string?',
  endDate: 'date?',
  isEndingSoon: 'bool',
  isVerified: 'bool',
  policyHolderName: 'string',
  policyNumber: 'string?',
  policyType: 'string',
  startDate: 'date?',
  unitName: 'string?',
  subStatus: 'string?',
  status: 'string?',
  manualVerificationStatus: 'string?',
} as const;

export type PolicyRow = RowOf<typeof properties>;

/** All policies of the company's tenants. */
export const EmployeeInsurancePolicyModel = {
  ...records.policy,
  filtersKey: 'employee-insurance-policy-filters',
  permissionsKey: 'employee-insurance-policy-permissions',
  useMetadata: true,
  modelKey: 'insurancePolicyList.filters',
  schema: { name: 'EmployeeInsurancePolicy', primaryKey: 'id', properties },
  getDetailsRoute: ({ id }: PolicyJson) => ({ route: 'InsurancePolicyDetail', params: { id } }),
} satisfies ListModel<PolicyRow>;

const filterTypes: Record<string, FilterType> = {
  policyHolderName: 'LIST',
  policyNumber: 'LIST',
  status: 'LIST',
  subStatus: 'LIST',
  isEndingSoon: 'BOOL',
  policyType: 'LIST',
  isVerified: 'BOOL',
  startDate: 'DATE',
  endDate: 'DATE',
};

/** What the policies of one place have in common. A row opens the policy itself, which is kept once. */
const policiesOf = {
  searchParams: ['policyHolderName', 'policyNumber', 'status', 'subStatus', 'isEndingSoon', 'policyType'],
  getFilterProperties: () =>
    Object.entries(filterTypes).map(([key, type]) =>
      FilterProperty.state(
        key,
        strings.insurancePolicyList.filters[key as keyof typeof strings.insurancePolicyList.filters],
        type,
      ),
    ),
  opens: EmployeeInsurancePolicyModel,
};

/** The policies of one unit. */
export const UnitInsuranceModel = (unitId: number) =>
  ({
    ...policiesOf,
    baseUrl: `Units/${unitId}/Insurance`,
    filtersKey: 'unit-insurance-policy-filters',
    permissionsKey: 'unit-insurance-policy-permissions',
    schema: { name: 'UnitInsurancePolicy', primaryKey: 'id', properties },
  }) satisfies ListModel<PolicyRow>;

const { manualVerificationStatus: _, ...leaseProperties } = properties;

/** The policies of one lease. */
export const LeaseInsuranceModel = (leaseId: number) =>
  ({
    ...policiesOf,
    baseUrl: `Leases/${leaseId}/Insurance`,
    filtersKey: 'lease-insurance-policy-filters',
    permissionsKey: 'lease-insurance-policy-permissions',
    getFilterProperties: () => [
      FilterProperty.state(
        'buildingName',
        strings.insurancePolicyList.filters.buildingName,
        'LIST',
        null,
        null,
        true,
      ),
      FilterProperty.state(
        'unitName',
        strings.insurancePolicyList.filters.unitName,
        'LIST',
        null,
        null,
        true,
      ),
      ...policiesOf.getFilterProperties(),
    ],
    schema: { name: 'LeaseInsurancePolicy', primaryKey: 'id', properties: leaseProperties },
  }) satisfies ListModel;
