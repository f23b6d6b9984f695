import type { IdNameOption } from '#/core/records/IdNameOption';
import { endpoints } from '#/network/apiEndpoints';
import { NetworkRequest } from '#/network/NetworkRequest';
import { nameOfLead } from '#/pages/Panel/Leads/LeadContactService';

const { documents, buildings } = endpoints;

interface Choice {
  path: string;
  /** What a record is called; its `name` unless set. */
  nameOf?: (record: any) => string;
}

/** Where the records come from that can own a document. Tenants, units and leases have pickers of their own. */
const choices: Record<string, Choice> = {
  BuildingDocument: { path: buildings.list },
  EmployeeDocument: { path: documents.fetchEmployeeOptions },
  VendorDocument: { path: documents.fetchVendorOptions, nameOf: ({ vendorName }) => vendorName },
  StakeholderCompanyDocument: { path: documents.fetchCorporaterOptions },
  StakeholderOwnerDocument: { path: documents.fetchIndividualOwnerOptions },
  StakeholderAssociationDocument: { path: documents.fetchCodonOwnerOptions },
  LeadDocument: { path: documents.fetchLeadsOptions },
  LeadContactDocument: {
    path: documents.fetchLeadsContactOptions,
    nameOf: nameOfLead,
  },
};

const ask = <Reply>(path: string) => new NetworkRequest(path).prepare().execute<Reply>();

export const isChosenFromList = (type: string) => type in choices;

export async function fetchOwners(type: string): Promise<(IdNameOption & { isActive?: boolean })[]> {
  const { path, nameOf = ({ name }) => name } = choices[type];
  const { list } = await ask<{ list?: any[] | null }>(path);
  return (list ?? []).map((record) => ({ ...record, name: nameOf(record) }));
}

/** The kinds of documents that a manager can add here; nobody offers the owners of the others. */
export async function fetchCategories() {
  const { data } = await ask<{ data?: { documentTypes?: string[] } }>(documents.queryDocumentCategory);
  return (data?.documentTypes ?? []).filter(
    (type) =>
      isChosenFromList(type) || ['UnitDocument', 'TenantDocument', 'LeaseClauseDocument'].includes(type),
  );
}

export const fetchTenants = () => ask<{ list?: any[] | null }>(documents.fetchTenantOptions);
