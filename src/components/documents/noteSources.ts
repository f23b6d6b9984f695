import { NavigationManager } from '#/frame/NavigationManager';
import { endpoints } from '#/network/apiEndpoints';
import type { RecordSource } from './records';
import { records } from './records';

interface NoteSource {
  /** Takes the changed note. */
  endpoint: (id: number | string) => string;
  /** The field of the record that is its note. */
  field: 'comments' | 'internalNotes' | 'notes';
  record: RecordSource;
  /** What goes back to the server with the note: some fields of the record, or all of it. */
  sentFields?: readonly string[] | 'ALL';
}

/** The records with a note for the employees. */
export const noteSources = {
  TENANT: { endpoint: endpoints.tenants.editComments, field: 'comments', record: records.tenant },
  UNIT: { endpoint: endpoints.units.editComments, field: 'comments', record: records.unit },
  BUILDING: { endpoint: endpoints.buildings.editComments, field: 'comments', record: records.building },
  LEASE: { endpoint: endpoints.leases.editComments, field: 'comments', record: records.lease },
  LEAD: {
    endpoint: endpoints.leads.fetchLead,
    field: 'comments',
    record: records.lead,
    sentFields: ['status'],
  },
  VENDOR: {
    endpoint: endpoints.vendors.editComments,
    field: 'internalNotes',
    record: records.vendor,
    sentFields: ['vendorName'],
  },
  EMPLOYEE: {
    endpoint: endpoints.employees.fetchEmployee,
    field: 'comments',
    record: records.employee,
    sentFields: 'ALL',
  },
  POLICY: {
    endpoint: endpoints.insurance.editPolicyNote,
    field: 'notes',
    record: records.policy,
    sentFields: 'ALL',
  },
  IndividualOwner: {
    endpoint: endpoints.owners.fetchIndividualOwners,
    field: 'internalNotes',
    record: records.individualOwner,
    sentFields: 'ALL',
  },
  CorporateOwner: {
    endpoint: endpoints.owners.fetchCorporateOwners,
    field: 'internalNotes',
    record: records.corporateOwner,
    sentFields: 'ALL',
  },
  CondoAssociation: {
    endpoint: endpoints.owners.fetchCondoAssociations,
    field: 'internalNotes',
    record: records.condoAssociation,
    sentFields: 'ALL',
  },
} satisfies Record<string, NoteSource>;

export type NoteSourceType = keyof typeof noteSources;

/** Opens the editor of a record's note. What is written there shows on every open page of the record. */
export const editNote = (sourceType: NoteSourceType, sourceId: number | string) =>
  NavigationManager.panel.push('EditNote', { sourceType, sourceId });
