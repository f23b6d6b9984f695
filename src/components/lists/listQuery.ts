import { escapeRegExp, uniqBy } from 'es-toolkit';
import { FilterProperty } from '#/core/filters/FilterProperty';

/** What the user looks for: the same record fills the bar and asks the server. */
export interface Chosen {
  search: string;
  filters: FilterProperty[];
}

/** Nothing chosen: the list as its screen opens it. */
export const nothingChosen: Chosen = { search: '', filters: [] };

export const isChosen = ({ search, filters }: Chosen) => !!search || filters.some(FilterProperty.isSet);

/** The filters of a request, one a key. The screen's own win over what was chosen. */
export const withFixed = (fixed: FilterProperty[] | undefined, filters: FilterProperty[]) =>
  uniqBy([...(fixed ?? []), ...filters], ({ key }) => key);

/** New presets win over what was chosen before; the rest of it stays unless they start afresh. */
export const withPresets = (presets: FilterProperty[], { filters }: Chosen, isFresh?: boolean): Chosen => ({
  search: '',
  filters: isFresh ? presets : withFixed(presets, filters),
});

/** The filters that the list offers, each with what is chosen. */
export const withChosen = (definitions: FilterProperty[], { filters }: Chosen) =>
  definitions.map((definition) => {
    const chosen = filters.find(({ key }) => key === definition.key);
    return { ...definition, value: chosen ? chosen.value : FilterProperty.defaultValue(definition.type) };
  });

/** "Unit 101" finds 101 in the list of units. A prefix counts only as a whole word. */
export function removePrefix(search: string, prefixes: (string | undefined)[] = []) {
  const found = prefixes.find(
    (prefix) => prefix && new RegExp(`^${escapeRegExp(prefix)}(?!\\p{L})`, 'iu').test(search),
  );
  return found ? search.slice(found.length).trim() : search;
}

/** One page behind the others; a row that moved meanwhile shows once, with its newest values. */
export function appendPage<Row>(rows: Row[], page: Row[], keyOf: (row: Row) => unknown) {
  const newest = new Map(page.map((row) => [keyOf(row), row]));
  const refreshed = rows.map((row) => newest.get(keyOf(row)) ?? row);
  return uniqBy([...refreshed, ...page], keyOf);
}
