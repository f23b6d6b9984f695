import { typeSlices } from './documentSummary';
import type { ManagerDocumentRow } from './ManagerDocument';
import { ownerPage } from './ManagerDocument';

const document = (fields: Partial<ManagerDocumentRow>) => ownerPage(fields as ManagerDocumentRow);

test.each([
  [
    'BuildingDocument',
    { buildingId: 3, buildingName: 'Elm' },
    ['BuildingsDetails', 3, 'Elm', 'BuildingDocuments'],
  ],
  [
    'TenantDocument',
    { url: '/api/Tenants/7/Documents/1', userId: 9 },
    ['TenantsDetails', 7, '', 'Documents'],
  ],
  ['TenantDocument', { url: '/api/Resources/1', userId: 9 }, ['TenantsDetails', 9, '', 'Documents']],
  ['LeaseClauseDocument', { url: '/api/Leases/5/Documents/1' }, ['LeasesDetails', 5, '', 'Documents']],
  ['IssueDocument', { issueId: 4 }, ['IssuesDetails', 4, '', undefined]],
  ['VendorDocument', {}, null],
  ['DigitalDocument', { buildingId: 3 }, null],
] as const)('a %s with %j leads to its owner', (documentType, fields, expected) => {
  const owner = document({ documentType, ...fields });
  expect(owner && [owner.page, owner.params.id, owner.params.name, owner.params.screen]).toEqual(expected);
});

test('the board shows the nine kinds with the most documents, and the rest in one', () => {
  const counts = [
    'building',
    'employee',
    'issue',
    'landlord',
    'lease',
    'tenant',
    'lead',
    'unit',
    'vendor',
    'owner',
  ];
  const figures = Object.fromEntries(counts.map((kind, index) => [`${kind}DocumentsCount`, index + 1]));
  const slices = typeSlices({ ...figures, documentsCount: 60, documentsSize: 0 });
  expect(slices.map(({ value }) => value)).toEqual([10, 9, 8, 7, 6, 5, 4, 3, 2, 6]);
});
