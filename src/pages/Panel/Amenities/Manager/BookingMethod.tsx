import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import type { AmenityJson } from '../Amenity';

/** How tenants come to a reservation: in the app, or by asking the company. */
export function BookingMethod({ amenity }: { amenity: AmenityJson }) {
  const texts = strings.amenities.amenities.details;
  const { email, phone } = strings.common;
  const { tenantReservationEmail, tenantReservationPhoneNumber, externalLinkUrlEn, externalLinkUrlFr } =
    amenity;
  return (
    <>
      <Text style={{ marginTop: 8 }}>{texts.bookingMethod}</Text>
      {amenity.isBookableFromTenantPortal ? (
        <Text>{texts.occupantsCanBook}</Text>
      ) : (
        <>
          <Text>{texts.mustContact}</Text>
          {!!tenantReservationEmail && <KeyValueRow isEmail title={email} value={tenantReservationEmail} />}
          {!!tenantReservationPhoneNumber && (
            <KeyValueRow isPhone title={phone} value={tenantReservationPhoneNumber} />
          )}
          {amenity.allowTenantReservationByTicket && <KeyValueRow value={texts.byCreatingTicket} />}
          {!!externalLinkUrlEn && (
            <KeyValueRow isLink title={texts.externalLinkEn} value={externalLinkUrlEn} />
          )}
          {!!externalLinkUrlFr && (
            <KeyValueRow isLink title={texts.externalLinkFr} value={externalLinkUrlFr} />
          )}
        </>
      )}
    </>
  );
}
