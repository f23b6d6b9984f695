import { config } from '#/core/config';

/** A suggestion while an address is typed. */
export interface Place {
  id: string;
  description: string;
}

async function ask(path: string, query: Record<string, string>) {
  const params = new URLSearchParams({ ...query, key: config.GOOGLE_PLACE_KEY, language: 'en' });
  const reply = await fetch(`https://maps.googleapis.com/maps/api/place/${path}/json?${params}`);
  if (!reply.ok) throw new Error(reply.statusText);
  return reply.json();
}

/** Canadian addresses that begin like the text. */
export async function searchPlaces(input: string): Promise<Place[]> {
  const { predictions = [] } = await ask('autocomplete', { input, components: 'country:ca' });
  return predictions.map(({ place_id, description }: any) => ({ id: place_id, description }));
}

/** The parts of an address as the address reader takes them. */
export const getPlaceDetails = async (place_id: string): Promise<any> =>
  (await ask('details', { place_id, fields: 'address_component,geometry,place_id' })).result;
