import type { RecordSource } from '#/components/documents/records';
import { records } from '#/components/documents/records';
import { Lead } from '#/pages/Panel/Leads/Lead';
import { Lease } from '#/pages/Panel/Lease/Lease';
import { Tenant } from '#/pages/Panel/Lease/Tenant';
import { Building } from '#/pages/Panel/Property/Building';
import { CondoAssociation, CorporateOwner, IndividualOwner } from '#/pages/Panel/Property/owners';
import { Unit } from '#/pages/Panel/Property/Unit';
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

// Else a new note or document would not show on the page of its record.
test.each<[string, RecordSource, RecordSource]>([
  ['a building', records.building, Building],
  ['a unit', records.unit, Unit()],
  ['a lease', records.lease, Lease],
  ['a tenant', records.tenant, Tenant],
  ['a lead', records.lead, Lead],
  ['an individual owner', records.individualOwner, IndividualOwner],
  ['a corporate owner', records.corporateOwner, CorporateOwner],
  ['a condo association', records.condoAssociation, CondoAssociation],
])('%s is kept in one place', (_, ours, theirs) => {
  const placeOf = ({ baseUrl, detailsUrl = baseUrl, urlSuffix = '', detailsKey }: RecordSource) =>
    [detailsUrl, urlSuffix, detailsKey].join();
  expect(placeOf(ours)).toBe(placeOf(theirs));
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
