/** A search box with a filter button beside it. */
export const searchBarStyles = {
  row: { flexDirection: 'row', alignItems: 'center', height: 42, margin: 10 },
  searchBar: { flex: 5, height: 42, elevation: 0 },
  filterButton: { flex: 1, alignItems: 'center' },
  filterBadge: { position: 'absolute', top: 2, right: 5 },
} as const;
