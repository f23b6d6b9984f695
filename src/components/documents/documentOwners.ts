import type { RecordSource } from './records';
import { records } from './records';

interface DocumentOwner {
  /** The row of the side menu that stands for these records. */
  menu: string;
  /** The record's page. */
  page: string;
  /** The tab of that page that shows the documents. */
  tab?: string;
  /** The parameter of the page that holds the record's id; "id" unless set. */
  idKey?: 'stakeholderId';
  /** The fields of a document in the library that hold the record's id and name. */
  idField: string;
  nameField?: string;
  /** Of those with a tab: where their documents come from. */
  record?: RecordSource;
  /** The documents keep the addresses that the server gives; the others lie under their record. */
  hasOwnAddresses?: boolean;
  /** Tenants may see these documents. */
  isForTenants?: boolean;
}

/** Whom a document belongs to, by the server's name for the kind of document. */
export const documentOwners = {
  BuildingDocument: {
    menu: 'Buildings',
    page: 'BuildingsDetails',
    tab: 'BuildingDocuments',
    idField: 'buildingId',
    nameField: 'buildingName',
    record: records.building,
    isForTenants: true,
  },
  UnitDocument: {
    menu: 'Units',
    page: 'UnitsDetails',
    tab: 'doc',
    idField: 'unitId',
    nameField: 'unitName',
    record: records.unit,
    hasOwnAddresses: true,
    isForTenants: true,
  },
  TenantDocument: {
    menu: 'Tenants',
    page: 'TenantsDetails',
    tab: 'Documents',
    idField: 'userId',
    record: records.tenant,
    isForTenants: true,
  },
  LeaseClauseDocument: {
    menu: 'Leases',
    page: 'LeasesDetails',
    tab: 'Documents',
    idField: 'leaseAgreementId',
    record: records.lease,
    isForTenants: true,
  },
  EmployeeDocument: {
    menu: 'Employees',
    page: 'EmployeesDetails',
    tab: 'Documents',
    idField: 'managerUserId',
    record: records.employee,
  },
  LandlordDocument: {
    menu: 'Landlords',
    page: 'LandlordsDetails',
    tab: 'Documents',
    idField: 'landlordId',
  },
  IssueDocument: { menu: 'IssuesCurrent', page: 'IssuesDetails', idField: 'issueId' },
  VendorDocument: {
    menu: 'VendorList',
    page: 'VendorDetail',
    tab: 'Documents',
    idField: 'vendorId',
    nameField: 'vendorName',
    record: records.vendor,
  },
  StakeholderOwnerDocument: {
    menu: 'OwnersIndividualOwners',
    page: 'OwnersIndividualOwnersDetail',
    tab: 'Documents',
    idKey: 'stakeholderId',
    idField: 'ownerId',
    record: records.individualOwner,
  },
  StakeholderCompanyDocument: {
    menu: 'OwnersCorporateOwners',
    page: 'OwnersCorporateOwnersDetail',
    tab: 'Documents',
    idKey: 'stakeholderId',
    idField: 'companyId',
    record: records.corporateOwner,
  },
  StakeholderAssociationDocument: {
    menu: 'OwnersCondoAssociations',
    page: 'OwnersCondoAssociationsDetail',
    tab: 'Documents',
    idKey: 'stakeholderId',
    idField: 'associationId',
    record: records.condoAssociation,
  },
  LeadDocument: {
    menu: 'Leads',
    page: 'LeadsDetails',
    tab: 'Documents',
    idField: 'perspectiveTenantId',
    record: records.lead,
  },
  LeadContactDocument: {
    menu: 'LeadsContact',
    page: 'LeadsContactDetails',
    tab: 'Documents',
    idField: 'leadContactId',
    // Their documents are a list of their own.
    record: { baseUrl: 'LeadContacts', urlSuffix: 'Documents', detailsKey: 'leadsContactDocument' },
    hasOwnAddresses: true,
  },
  InquiryDocument: { menu: 'Inquiries', page: 'InquiryDetails', idField: 'inquiryId' },
} satisfies Record<string, DocumentOwner>;

export type DocumentOwnerType = keyof typeof documentOwners;

export const ownerOf = (type: string): DocumentOwner | undefined => documentOwners[type as DocumentOwnerType];
