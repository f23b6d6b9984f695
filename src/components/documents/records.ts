import type { ListModel } from '#/network/ListModel';

/** Where a record's details come from, and where they are kept. Its own list record takes it from here. */
export type RecordSource = Pick<ListModel, 'baseUrl' | 'detailsUrl' | 'urlSuffix' | 'detailsKey'>;

/** The records that carry documents or a note. */
export const records = {
  building: { baseUrl: 'Buildings', detailsKey: 'building-details' },
  unit: { baseUrl: 'Units', detailsKey: 'unit-details' },
  lease: { baseUrl: 'Leases', detailsKey: 'lease-details' },
  tenant: { baseUrl: 'Tenants', detailsKey: 'tenant-details' },
  employee: { baseUrl: 'Employees', detailsKey: 'employee-details' },
  vendor: { baseUrl: 'Vendors', detailsKey: 'vendor-details' },
  lead: { baseUrl: 'Leads', detailsKey: 'lead-details' },
  policy: { baseUrl: 'Insurance', detailsKey: 'employee-insurance-policy-details' },
  individualOwner: { baseUrl: 'Stakeholders', urlSuffix: 'Owner', detailsKey: 'individual-owner-details' },
  corporateOwner: { baseUrl: 'Stakeholders', urlSuffix: 'Company', detailsKey: 'corporate-owner-details' },
  condoAssociation: {
    baseUrl: 'Stakeholders',
    urlSuffix: 'Association',
    detailsKey: 'condo-association-details',
  },
} satisfies Record<string, RecordSource>;
