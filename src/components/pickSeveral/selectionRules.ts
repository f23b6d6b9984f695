import { difference, intersection, union } from 'es-toolkit';
import type { IdNameOption } from '#/core/records/IdNameOption';
import { getStringFromArray } from '#/core/text';

/** The sections with the rows that stay; one without any goes. */
export const filterSections = <Section extends { data: any[] }>(
  sections: Section[],
  stays: (row: Section['data'][number]) => boolean,
): Section[] =>
  sections
    .map((section) => ({ ...section, data: section.data.filter(stays) }))
    .filter(({ data }) => data.length);

/** What a field shows for the ids that are chosen. */
export const selectedNames = (options: IdNameOption[] | null | undefined, ids: unknown[]) =>
  getStringFromArray(ids.flatMap((id) => options?.find((option) => option.id === id)?.name ?? []));

/** A ticked id comes last. */
export const toggleSelectedId = <Id>(selected: Id[], id: Id) =>
  selected.includes(id) ? selected.filter((one) => one !== id) : [...selected, id];

/** Ticks the rows in sight and no others, but leaves locked ones as they are. */
export const selectAll = <Id>(selected: Id[], shown: Id[], locked: Id[]) =>
  union(unselectAll(selected, locked), difference(shown, locked));

export const unselectAll = <Id>(selected: Id[], locked: Id[]) => intersection(selected, locked);

/** How many ids the user may still change. */
export const countFree = <Id>(ids: Id[], locked: Id[]) => difference(ids, locked).length;

/** What the "everything" choice of a printed ticket stands for. */
const ticketPrintKeys = [
  'printAllInformation',
  'printInternalMessages',
  'printExportedBy',
  'printPriorityLevel',
  'printTenantReadStatus',
  'printManagementReadStatus',
  'printPictureDetails',
];

/** One choice may stand for all: with it all others come and go, and without one of them it does not hold. */
export function toggleCheckBox(
  selected: string[],
  value: string,
  all: { selectAll?: string; values: string[]; isForTicketPrint?: boolean },
) {
  const isTicked = selected.includes(value);
  if (value !== all.selectAll)
    return isTicked
      ? selected.filter((one) => one !== value && one !== all.selectAll)
      : toggleSelectedId(selected, value);
  if (isTicked) return [];
  return all.isForTicketPrint ? intersection(all.values, ticketPrintKeys) : all.values;
}
