import { escape as escapeHtml } from 'es-toolkit';
import { strings } from '#/core/texts/strings';
import type { TenantAmenityRow } from '../Amenity';

/** Whether a tenant can ask the management for an amenity that isn't booked in the app. */
export const isReservedByContact = (amenity: TenantAmenityRow) =>
  !!(amenity.allowTenantReservationByEmail && amenity.tenantReservationEmail) ||
  !!(amenity.allowTenantReservationByPhone && amenity.tenantReservationPhoneNumber) ||
  !!(amenity.allowTenantReservationByExternalLink && amenity.externalLinkUrl) ||
  amenity.allowTenantReservationByTicket;

/** The ticket that asks for a reservation, with room for what the tenant fills in. It is HTML. */
export function reservationRequest(amenityName: string) {
  const { ticketFillReserve, ticketFillDate, ticketFillTime, ticketFillDuration } =
    strings.amenities.amenities;
  return [
    `${ticketFillReserve} ${escapeHtml(amenityName)}<br> <br> <br> `,
    `${ticketFillDate} <br>`,
    `${ticketFillTime} <br>`,
    `${ticketFillDuration} <br> `,
  ]
    .map((line) => `\n${' '.repeat(20)}${line}`)
    .join('');
}
