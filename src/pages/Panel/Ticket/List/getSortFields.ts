import type { SortField } from '#/components/lists/listQuery';
import { strings } from '#/core/texts/strings';

type Label = keyof typeof strings.tickets.sortFields;

/** Its value, where that is not the label's key: what the user chose last is kept under it. */
const fields: { label: Label; value?: string; fieldName: string; sortOrder?: string }[] = [
  { label: 'dueDate', fieldName: 'dueDate', sortOrder: 'ascend' },
  { label: 'priority', fieldName: 'priority', sortOrder: 'descend' },
  { label: 'dateSubmitted', fieldName: 'dateSubmitted', sortOrder: 'descend' },
  { label: 'lastUpdated', value: 'LastUpdated', fieldName: 'LastUpdated', sortOrder: 'descend' },
  {
    label: 'isUnreadAndAwaitingReplyAndUpdated',
    fieldName: 'isUnreadAndAwaitingReplyAndUpdated',
    sortOrder: 'ascend',
  },
  { label: 'oldToMostRecent', fieldName: 'dateSubmitted' },
];

/** The orders of a ticket list; the first one holds until the user chooses. */
export const getSortFields = (): SortField[] =>
  fields.map(({ label, value = label, ...field }) => ({
    ...field,
    value,
    name: strings.tickets.sortFields[label],
  }));
