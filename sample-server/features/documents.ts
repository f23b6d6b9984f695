import type { Hono } from 'hono';
import {
  buildingOf,
  buildings,
  byId,
  each,
  employees,
  leases,
  nextId,
  tenants,
  units,
  userById,
} from '../company';
import { daysAgo } from '../dates';
import { addList, chip, choice, day, names, pickOne, text } from '../lists';
import type { RecordFile } from '../records';
import { addFile, recordFiles, saveUploads } from '../records';
import type { Claims } from '../session';
import { isTenant, needManager, refuse, whoAsks } from '../session';
import { drawnDocument, textFile } from './files';

/** For each kind of document where its record is, the record's id in a row of the library, and its count. */
const owners: Record<string, [path: string, idField: string, count: string]> = {
  BuildingDocument: ['Buildings/:id', 'buildingId', 'buildingDocumentsCount'],
  UnitDocument: ['Units/:id', 'unitId', 'unitDocumentsCount'],
  TenantDocument: ['Tenants/:id', 'userId', 'tenantDocumentsCount'],
  LeaseClauseDocument: ['Leases/:id', 'leaseAgreementId', 'leaseDocumentsCount'],
  IssueDocument: ['Issues/:id', 'issueId', 'issueDocumentsCount'],
  EmployeeDocument: ['Employees/:id', 'managerUserId', 'employeeDocumentsCount'],
  VendorDocument: ['Vendors/:id', 'vendorId', 'vendorDocumentsCount'],
  StakeholderOwnerDocument: ['Stakeholders/:id/Owner', 'ownerId', 'ownerDocumentsCount'],
  StakeholderCompanyDocument: ['Stakeholders/:id/Company', 'companyId', 'companyDocumentsCount'],
  StakeholderAssociationDocument: [
    'Stakeholders/:id/Association',
    'associationId',
    'associationDocumentsCount',
  ],
  LeadDocument: ['Leads/:id', 'perspectiveTenantId', 'leadDocumentsCount'],
  LeadContactDocument: ['LeadContacts/:id', 'leadContactId', 'leadContactDocumentsCount'],
};

/** What the company has shared with a tenant, and what she has sent. */
function isForTenant(file: RecordFile, { UserId }: Claims) {
  const tenant = tenants.find(({ userId }) => userId === UserId)!;
  const unit = byId(units, tenant.unitId)!;
  const ownRecords: Record<string, number[]> = {
    TenantDocument: [tenant.id],
    UnitDocument: [unit.id],
    BuildingDocument: [buildingOf(unit).id],
    LeaseClauseDocument: leases.filter(({ tenantIds }) => tenantIds.includes(tenant.id)).map(({ id }) => id),
  };
  const isShared = file.visibleToTenants && ownRecords[file.documentType]?.includes(file.entityId);
  return isShared || file.uploaderId === UserId;
}

function toRow(file: RecordFile, user: Claims) {
  const [path, idField] = owners[file.documentType]!;
  return {
    ...file,
    url: `/api/${path.replace(':id', `${file.entityId}`)}/Documents/${file.id}`,
    [idField]: file.entityId,
    buildingName: file.documentType === 'BuildingDocument' ? byId(buildings, file.entityId)?.name : null,
    unitName: file.documentType === 'UnitDocument' ? byId(units, file.entityId)?.name : null,
    fileExtension: file.fileName.split('.').at(-1),
    fileSize: file.fileName.length * 41_000,
    uploadedUserName: userById(file.uploaderId)?.name,
    canRemove: file.uploaderId === user.UserId,
  };
}

/** The documents that somebody may see, the newest first. */
export const library = (user: Claims) =>
  recordFiles
    .filter(({ list, documentType }) => list === 'Documents' && documentType in owners)
    .filter((file) => !isTenant(user) || isForTenant(file, user))
    .map((file) => toRow(file, user))
    .toSorted((a, b) => b.addedDate.localeCompare(a.addedDate));

function figures(rows: ReturnType<typeof library>) {
  const count = (isCounted: (row: (typeof rows)[number]) => boolean) => rows.filter(isCounted).length;
  return {
    documentsCount: rows.length,
    documentsSize: rows.reduce((sum, { fileSize }) => sum + fileSize, 0),
    visibleToTenants: count(({ visibleToTenants }) => visibleToTenants),
    disableToTenants: count(({ visibleToTenants }) => !visibleToTenants),
    ...each('landlordDocumentsCount inquiryDocumentsCount digitalDocumentsCount', 0),
    ...Object.fromEntries(
      Object.entries(owners).map(([type, [, , name]]) => [name, count((row) => row.documentType === type)]),
    ),
  };
}

/** The exports that the server works on by itself; features that order one add it here. */
function queueExport(
  scheduledTaskType: string,
  responseEntityName: string,
  scheduledTaskStatus = 'Succeed',
  days = 0,
) {
  const id = nextId();
  exports.unshift({
    id,
    scheduledTaskType,
    scheduledTaskStatus,
    responseEntityName,
    responseEntityId: id,
    createdTime: daysAgo(days),
    estimatedRemoveTime: daysAgo(days - 7),
    errorMessage: null as string | null,
  });
  return exports[0]!;
}
const exports: {
  id: number;
  scheduledTaskType: string;
  scheduledTaskStatus: string;
  responseEntityName: string;
  responseEntityId: number;
  createdTime: string;
  estimatedRemoveTime: string;
  errorMessage: string | null;
}[] = [];

function addSeeds() {
  const uploaderId = employees[0]!.userId;
  const add = (documentType: string, entityId: number, fileName: string, more: Partial<RecordFile> = {}) =>
    addFile({ documentType, entityId, fileName, uploaderId, url: drawnDocument(fileName), ...more });
  for (const [index, { id }] of leases.entries()) {
    const signed = { isLeaseSigningDocument: true, visibleToTenants: true, tags: ['Signed'] };
    add('LeaseClauseDocument', id, `Lease ${id}.pdf`, { ...signed, addedDate: daysAgo(20 + index) });
  }
  for (const [index, { id, name, userId }] of tenants.slice(0, 6).entries()) {
    add('TenantDocument', id, `Credit check ${name}.pdf`, {
      tags: ['Private'],
      addedDate: daysAgo(9 + index),
    });
    add('TenantDocument', id, `Proof of insurance ${name}.pdf`, {
      uploaderId: userId,
      addedDate: daysAgo(3 + index),
    });
  }

  queueExport('OwnerStatement', 'Statement Nadia Osei', 'Cancelled', 4);
  queueExport('IssueExportDetails', 'Ticket 4021', 'Failed', 2).errorMessage =
    'This ticket no longer exists.';
  queueExport('AccountingTransactionsExportList', 'Transactions of last month', 'Succeed', 1);
  queueExport('BillsExportListInExcel', 'Bills of this year', 'Processing');
  queueExport('ProjectReport', 'Toiture du Tilleul', 'Pending');
}

export function addDocuments(api: Hono) {
  addSeeds();
  addList(api, 'Documents', {
    rows: library,
    columns: {
      fileName: text,
      documentType: { ...pickOne, isDefaultFilter: true },
      uploadedUserName: chip,
      addedDate: day,
      fileExtension: choice,
      tags: names,
      visibleToTenants: { typeName: 'boolean', filterable: true },
    },
    permissions: each('canCreateBuildingDocuments canCreateUnitDocuments canCreateLeaseDocuments', true),
    data: (rows) => figures(rows as ReturnType<typeof library>),
  });
  api.post('/Documents/action/SaveDocuments', async (c) => {
    needManager(c);
    saveUploads(whoAsks(c).UserId, await c.req.json());
    return c.json({});
  });
  api.get('/Documents/CreateOptions', (c) =>
    c.json({ data: { documentTypes: [...Object.keys(owners), 'LandlordDocument'] } }),
  );
  api.get('/Documents/CreateOptions/Tags', (c) =>
    c.json({
      list: [...new Set(recordFiles.flatMap(({ tags }) => tags))],
      permissions: { canViewTags: true, canCreateTags: true },
    }),
  );

  api.get('/ScheduledTasks', (c) => c.json({ list: exports }));
  api.get('/ScheduledTasks/:id/attachments/:fileId', (c) => {
    const { scheduledTaskStatus, responseEntityName } =
      byId(exports, c.req.param('id')) ?? refuse(404, 'This export is not here any more.');
    if (scheduledTaskStatus !== 'Succeed') refuse(400, 'This export is not finished.');
    return c.json(textFile(responseEntityName, `${responseEntityName}\n\nA sample export.`));
  });
}
