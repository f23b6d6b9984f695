import { NavigationManager } from '#/frame/NavigationManager';
import { endpoints } from '#/network/apiEndpoints';
import type { RecordSource } from './records';
import { records } from './records';

export interface NoteSource {
  /** Takes the changed note. */
  endpoint: (id: number | string) => string;
  /** The field of the record that is its note. */
  field: 'comments' | 'internalNotes' | 'notes';
  record: RecordSource;
  /** Makes the request's body, where that is not the whole record. */
  toBody?: string;
}

/** The records with a note for the employees. */
export const noteSources = {
  TENANT: {
    endpoint: endpoints.tenants.editComments,
    field: 'comments',
    record: records.tenant,
    toBody: 'commentsAlone',
  },
  UNIT: {
    endpoint: endpoints.units.editComments,
    field: 'comments',
    record: records.unit,
    toBody: 'commentsAlone',
  },
  BUILDING: {
    endpoint: endpoints.buildings.editComments,
    field: 'comments',
    record: records.building,
    toBody: 'commentsAlone',
  },
  LEASE: {
    endpoint: endpoints.leases.editComments,
    field: 'comments',
    record: records.lease,
    toBody: 'commentsAlone',
  },
  LEAD: { endpoint: endpoints.leads.fetchLead, field: 'comments', record: records.lead, toBody: 'savedLead' },
  VENDOR: {
    endpoint: endpoints.vendors.editComments,
    field: 'internalNotes',
    record: records.vendor,
    toBody: 'notedVendor',
  },
  EMPLOYEE: { endpoint: endpoints.employees.fetchEmployee, field: 'comments', record: records.employee },
  POLICY: {
    endpoint: endpoints.insurance.editPolicyNote,
    field: 'notes',
    record: records.policy,
    toBody: 'notedPolicy',
  },
  IndividualOwner: {
    endpoint: endpoints.owners.fetchIndividualOwners,
    field: 'internalNotes',
    record: records.individualOwner,
  },
  CorporateOwner: {
    endpoint: endpoints.owners.fetchCorporateOwners,
    field: 'internalNotes',
    record: records.corporateOwner,
  },
  CondoAssociation: {
    endpoint: endpoints.owners.fetchCondoAssociations,
    field: 'internalNotes',
    record: records.condoAssociation,
  },
} satisfies Record<string, NoteSource>;

export type NoteSourceType = keyof typeof noteSources;

/** Opens the editor of a record's note. What is written there shows on every open page of the record. */
export const editNote = (sourceType: NoteSourceType, sourceId: number | string) =>
  NavigationManager.panel.push('EditNote', { sourceType, sourceId });
