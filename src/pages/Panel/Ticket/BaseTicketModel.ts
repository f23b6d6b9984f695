import type { FilterType } from '#/core/filters/FilterProperty';
import { FilterProperty } from '#/core/filters/FilterProperty';
import { strings } from '#/core/texts/strings';

const { TicketKeys } = FilterProperty;
type Label = keyof typeof strings.tickets.row;

/** Key, label, kind and whether the filter has its own button above the list. */
const filters: [key: string, label: Label, type: FilterType, isStick?: boolean][] = [
  [TicketKeys.buildings, 'building', 'LIST', true],
  [TicketKeys.units, 'unit', 'LIST', true],
  [TicketKeys.assignee, 'assignee', 'LIST'],
  [TicketKeys.tenants, 'tenant', 'LIST', true],
  [TicketKeys.activity, 'activity', 'LIST'],
  [TicketKeys.status, 'status', 'LIST'],
  [TicketKeys.subStatus, 'subStatus', 'LIST'],
  [TicketKeys.category, 'category', 'LIST'],
  [TicketKeys.relatedProjects, 'relatedProjects', 'LIST'],
  [TicketKeys.priority, 'priority', 'LIST'],
  [TicketKeys.owner, 'owner', 'LIST'],
  [TicketKeys.createdOn, 'createdOn', 'DATE'],
  [TicketKeys.createdBy, 'createdBy', 'LIST'],
  [TicketKeys.respondBy, 'respondBy', 'DATE'],
  [TicketKeys.generatedId, 'generatedId', 'LIST', true],
  [TicketKeys.isInactive, 'isInactive', 'LIST'],
];

/** The filters and searched columns of ticket lists whose server tells none. */
export const BaseTicketModel = {
  searchParams: [
    'locationBuilding',
    'generatedId',
    'activity',
    'status',
    'subStatus',
    'category',
    'buildingOwnerName',
    'priority',
    'createdOn',
    'createdBy',
  ],
  getFilterProperties: () =>
    filters.map(([key, label, type, isStick]) =>
      FilterProperty.state(key, strings.tickets.row[label], type, null, null, isStick),
    ),
};
