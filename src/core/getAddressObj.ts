interface AddressComponent {
  long_name: string;
  short_name: string;
  types?: string[];
}

/** What the place search tells of the suggestion that was chosen. */
export interface PlaceDetails {
  address_components: AddressComponent[];
  geometry: { location: { lat: number; lng: number } };
  place_id: string;
}

/** The address of a place; a part that the place lacks is undefined, as are all of no place. */
export function getAddressObj(place: PlaceDetails | null | undefined, addressLocation = '') {
  const find = (type: string) => place?.address_components.find(({ types }) => types?.includes(type));
  const province = find('administrative_area_level_1');
  return {
    countryCode: find('country')?.short_name,
    streetNumber: find('street_number')?.long_name,
    streetName: find('route')?.long_name,
    zipCode: find('postal_code')?.long_name,
    city: find('locality')?.long_name,
    province: province?.long_name,
    provinceCode: province?.short_name,
    latitude: place?.geometry.location.lat,
    longitude: place?.geometry.location.lng,
    placeId: place?.place_id,
    addressLocation,
  };
}
