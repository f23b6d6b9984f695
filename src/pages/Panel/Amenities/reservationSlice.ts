import type { CustomFilters } from '#/core/filters/filterBody';
import { panelSlice } from '#/frame/panelSlice';

/** The reload signal of all lists of reservations, and how the list of amenities is narrowed. */
export const amenityReservations = panelSlice('amenityReservation', {
  amenityCustomFilters: { filters: [], plainFilters: {} } as CustomFilters<{ amenityStatus?: string }>,
});
