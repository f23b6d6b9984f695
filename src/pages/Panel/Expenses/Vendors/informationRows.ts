import { KeyValueCard } from '#/core/records/KeyValueCard';
import { strings } from '#/core/texts/strings';
import type { VendorJson } from '../Vendor';

const capitalize = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

/** What a vendor's page says of it; what is not known has no row. */
export function informationRows(vendor: VendorJson) {
  const labels = strings.vendors.details;
  const { phoneNumber, phoneNumberExtension: extension } = vendor;
  const phone =
    phoneNumber && extension ? `${phoneNumber} ${labels.phoneExtension} ${extension}` : phoneNumber;
  return KeyValueCard.rows(
    [
      [labels.vendorName, vendor.vendorName],
      [labels.vendorLegalName, vendor.vendorLegalName],
      [labels.vendorServiceTypes, vendor.vendorServiceTypes?.map(({ name }) => name).join(', ')],
      [labels.address, vendor.address?.addressLocation],
      [labels.phoneNumber, phone, 'phone'],
      [labels.mobileNumber, vendor.mobileNumber, 'phone'],
      [labels.faxNumber, vendor.faxNumber],
      [labels.email, vendor.email, 'email'],
      [labels.webSite, vendor.webSite],
      [labels.isAvailable24h, capitalize(vendor.isAvailable24h ? strings.common.yes : strings.common.no)],
      [labels.federalTaxNumber, vendor.federalTaxNumber],
      [labels.provincialTaxNumber, vendor.provincialTaxNumber],
    ],
    true,
  );
}
