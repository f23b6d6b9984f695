import { ownerOf } from '#/components/documents/documentOwners';
import type { ListModel, RowOf } from '#/network/ListModel';

const properties = {
  id: 'int',
  url: 'string?',
  fileExtension: 'string?',
  fileSize: 'int?',
  fileName: 'string?',
  addedDate: 'date?',
  uploadedUserName: 'string?',
  documentComment: 'string?',
  documentType: 'string?',
  visibleToTenants: 'bool?',
  buildingName: 'string?',
  unitName: 'string?',
  vendorName: 'string?',
  associationId: 'int?',
  buildingId: 'int?',
  companyId: 'int?',
  inquiryId: 'int?',
  issueId: 'int?',
  landlordId: 'int?',
  leadContactId: 'int?',
  leaseAgreementId: 'int?',
  managerUserId: 'int?',
  ownerId: 'int?',
  perspectiveTenantId: 'int?',
  unitId: 'int?',
  userId: 'int?',
  vendorId: 'int?',
} as const;

export type ManagerDocumentRow = RowOf<typeof properties>;

/** Every document of the company, whatever it belongs to. */
export const ManagerDocument = {
  baseUrl: 'Documents',
  dashboardUrl: '/Documents/Action/GetDashboard',
  filtersKey: 'manager-documents-filters',
  permissionsKey: 'manager-documents-permissions',
  detailsKey: 'manager-documents-details',
  useMetadata: true,
  modelKey: 'managerDocuments.filter',
  schema: { name: 'ManagerDocument', primaryKey: 'id', properties },
} satisfies ListModel<ManagerDocumentRow>;

/** The page of the record that a document belongs to, open at its documents; nothing when that isn't known. */
export function ownerPage(document: ManagerDocumentRow) {
  const owner = ownerOf(document.documentType ?? '');
  if (!owner?.page) return null;
  const { page, tab, idField, nameField, isInAddress, record } = owner;
  const field = (name?: string) => document[name as keyof ManagerDocumentRow];
  const [, inAddress] = (isInAddress && document.url?.match(`/${record!.baseUrl}/(\\d+)/Documents`)) || [];
  const id = Number(inAddress ?? field(idField));
  if (!id) return null;
  return { page, params: { id, stakeholderId: id, name: field(nameField) ?? '', screen: tab } };
}
