import type { PlaceAddress } from '#/components/inputs/address';
import type { DateTimeObject } from '#/core/formats';
import { dateObjectToYYYYMMDDString, momentToDateTimeObject } from '#/core/formats';

/** What the server knows of a tenant who asks for a quote. */
export interface QuoteOptions extends PlaceAddress {
  tenantFirstName?: string;
  tenantLastName?: string;
  phoneNumber?: string | null;
  tenantDateofBirthDto?: DateTimeObject | null;
  unitName?: string;
  unitId?: number;
  /** The insurer's terms, HTML. */
  insuranceCompanyStartNewQuoteTos?: string;
  /** How many days ahead a policy may start. */
  buyInsuranceInAdvanceDays?: number;
}

export interface Renter {
  firstName: string;
  lastName: string;
  phoneNumber: string;
  /** "YYYY-MM-DD", or empty. */
  dateOfBirth: string;
}

export const renterOf = (options: QuoteOptions): Renter => ({
  firstName: options.tenantFirstName ?? '',
  lastName: options.tenantLastName ?? '',
  phoneNumber: options.phoneNumber ?? '',
  dateOfBirth: options.tenantDateofBirthDto ? dateObjectToYYYYMMDDString(options.tenantDateofBirthDto) : '',
});

/** The insurer wants the country too; a number that begins with its 1 has it. */
const withCountry = (phone: string) =>
  phone.startsWith('+') ? phone : `${phone.startsWith('1') ? '+' : '+1'}${phone}`;

/** What the insurer is asked. */
export const quoteBody = (
  { unitId, unitName }: QuoteOptions,
  renter: Renter,
  address: PlaceAddress,
  startDate: string,
) => ({
  unitId,
  firstName: renter.firstName,
  lastName: renter.lastName,
  startDate,
  countryCode: address.countryCode,
  streetNumber: address.streetNumber,
  streetName: address.streetName,
  addressLine2: unitName,
  city: address.city,
  provinceCode: address.provinceCode,
  zipCode: address.zipCode,
  phoneNumber: withCountry(renter.phoneNumber),
  latitude: address.latitude,
  longitude: address.longitude,
  addressLocation: address.addressLocation,
  startDateDto: momentToDateTimeObject(startDate, true),
  DateOfBirthDto: momentToDateTimeObject(renter.dateOfBirth, true),
});
