import { dayOf } from '#/core/dates';
import { stringToDateObject } from '#/core/formats';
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
  /** What the server needs beside the note, out of the record: without the rest it would empty some. */
  alsoSent?: (record: any) => object;
}

const all = (record: object) => record;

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
    alsoSent: ({ status }) => ({ status }),
  },
  VENDOR: {
    endpoint: endpoints.vendors.editComments,
    field: 'internalNotes',
    record: records.vendor,
    alsoSent: ({ vendorName }) => ({ vendorName }),
  },
  EMPLOYEE: {
    endpoint: endpoints.employees.fetchEmployee,
    field: 'comments',
    record: records.employee,
    alsoSent: all,
  },
  POLICY: {
    endpoint: endpoints.insurance.editPolicyNote,
    field: 'notes',
    record: records.policy,
    alsoSent: (policy) => ({
      ...policy,
      ...(policy.startDate && { StartDateDto: stringToDateObject(dayOf(policy.startDate)!) }),
    }),
  },
  IndividualOwner: {
    endpoint: endpoints.owners.fetchIndividualOwners,
    field: 'internalNotes',
    record: records.individualOwner,
    alsoSent: all,
  },
  CorporateOwner: {
    endpoint: endpoints.owners.fetchCorporateOwners,
    field: 'internalNotes',
    record: records.corporateOwner,
    alsoSent: all,
  },
  CondoAssociation: {
    endpoint: endpoints.owners.fetchCondoAssociations,
    field: 'internalNotes',
    record: records.condoAssociation,
    alsoSent: all,
  },
} satisfies Record<string, NoteSource>;

export type NoteSourceType = keyof typeof noteSources;

/** Opens the editor of a record's note. What is written there shows on every open page of the record. */
export const editNote = (sourceType: NoteSourceType, sourceId: number | string) =>
  NavigationManager.panel.push('EditNote', { sourceType, sourceId });
