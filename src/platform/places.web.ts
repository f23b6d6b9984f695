import { config } from '#/core/config';
import { matches } from '#/core/text';

export interface Place {
  id: string;
  description: string;
}

const samples = [
  ['4120', 'Rue Saint-Denis', 'Montréal', 'Quebec', 'QC', 'H2W 2M5', 45.5236, -73.5793],
  ['77', 'Clarence Street', 'Ottawa', 'Ontario', 'ON', 'K1N 5P5', 45.4291, -75.6929],
  ['510', 'Harbour Road', 'Halifax', 'Nova Scotia', 'NS', 'B3H 1A1', 44.6488, -63.5752],
] as const;

const places = samples.map(([number, street, city, , province], index) => ({
  id: `sample-${index}`,
  description: `${number} ${street}, ${city}, ${province}, Canada`,
}));

/** In a browser the search can be tried with the buildings of the sample company. */
export const searchPlaces = async (input: string): Promise<Place[]> =>
  config.isSample ? places.filter(({ description }) => matches(input, description)) : [];

export async function getPlaceDetails(place_id: string): Promise<any> {
  const [number, street, city, province, code, zip, lat, lng] =
    samples[places.findIndex(({ id }) => id === place_id)];
  const part = (type: string, long_name: string, short_name = long_name) => ({
    types: [type],
    long_name,
    short_name,
  });
  return {
    place_id,
    geometry: { location: { lat, lng } },
    address_components: [
      part('street_number', number),
      part('route', street),
      part('locality', city),
      part('administrative_area_level_1', province, code),
      part('country', 'Canada', 'CA'),
      part('postal_code', zip),
    ],
  };
}
