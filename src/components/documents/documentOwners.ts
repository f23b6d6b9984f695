import type { RecordSource } from './records';
import { records } from './records';

interface DocumentOwner {
  /** The record's page, if there is one. */
  page?: string;
  /** The tab of that page that shows the documents. */
  tab?: string;
  /** The parameter of the page that holds the record's id; "id" unless set. */
  idKey?: 'stakeholderId';
  /** The fields of a document in the library that hold the record's id and name. */
  idField: string;
  nameField?: string;
  /** The address of a document names the record, more surely than a field. */
  isInAddress?: boolean;
  /** Of those with a tab: where their documents come from. */
  record?: RecordSource;
  /** The documents come apart from the record: without the right to see them its page stays open. */
  hasOwnList?: boolean;
  /** The documents keep the addresses that the server gives; the others lie under their record. */
  hasOwnAddresses?: boolean;
  /** Tenants may see these documents. */
  isForTenants?: boolean;
}

/** Whom a document belongs to, by the server's name for the kind of document. */
export const documentOwners = {
  BuildingDocument: {
    page: 'BuildingsDetails',
    tab: 'BuildingDocuments',
    idField: 'buildingId',
    nameField: 'buildingName',
    record: records.building,
    isForTenants: true,
  },
  UnitDocument: {
    page: 'UnitsDetails',
    tab: 'doc',
    idField: 'unitId',
    nameField: 'unitName',
    record: records.unit,
    hasOwnAddresses: true,
    isForTenants: true,
  },
  TenantDocument: {
    page: 'TenantsDetails',
    tab: 'Documents',
    idField: 'userId',
    isInAddress: true,
    record: records.tenant,
    isForTenants: true,
  },
  LeaseClauseDocument: {
    page: 'LeasesDetails',
    tab: 'Documents',
    idField: 'leaseAgreementId',
    isInAddress: true,
    record: records.lease,
    isForTenants: true,
  },
  EmployeeDocument: {
    page: 'EmployeesDetails',
    tab: 'Documents',
    idField: 'managerUserId',
    record: records.employee,
  },
  LandlordDocument: {
    tab: 'Documents',
    idField: 'landlordId',
  },
  IssueDocument: { page: 'IssuesDetails', idField: 'issueId' },
  VendorDocument: {
    page: 'VendorDetail',
    tab: 'Documents',
    idField: 'vendorId',
    nameField: 'vendorName',
    record: records.vendor,
  },
  StakeholderOwnerDocument: {
    page: 'OwnersIndividualOwnersDetail',
    tab: 'Documents',
    idKey: 'stakeholderId',
    idField: 'ownerId',
    record: records.individualOwner,
  },
  StakeholderCompanyDocument: {
    page: 'OwnersCorporateOwnersDetail',
    tab: 'Documents',
    idKey: 'stakeholderId',
    idField: 'companyId',
    record: records.corporateOwner,
  },
  StakeholderAssociationDocument: {
    page: 'OwnersCondoAssociationsDetail',
    tab: 'Documents',
    idKey: 'stakeholderId',
    idField: 'associationId',
    record: records.condoAssociation,
  },
  LeadDocument: {
    page: 'LeadsDetails',
    tab: 'Documents',
    idField: 'perspectiveTenantId',
    record: records.lead,
  },
  LeadContactDocument: {
    page: 'LeadsContactDetails',
    tab: 'Documents',
    idField: 'leadContactId',
    record: { baseUrl: 'LeadContacts', urlSuffix: 'Documents', detailsKey: 'leadsContactDocument' },
    hasOwnList: true,
    hasOwnAddresses: true,
  },
  InquiryDocument: { page: 'InquiryDetails', idField: 'inquiryId' },
} satisfies Record<string, DocumentOwner>;

export type DocumentOwnerType = keyof typeof documentOwners;

export const ownerOf = (type: string): DocumentOwner | undefined => documentOwners[type as DocumentOwnerType];

/** Whether tenants can be let see this kind of document. */
export const canBeShared = (type = '') => !!ownerOf(type)?.isForTenants;
