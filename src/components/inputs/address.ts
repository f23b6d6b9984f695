import type { getAddressObj } from '#/core/getAddressObj';
import { plain } from '#/core/text';

/** What the search for places tells of an address, and the server too. */
export type PlaceAddress = Partial<ReturnType<typeof getAddressObj>>;

/** The codes of the provinces, by their names in both languages without accents. */
const provinceCodes: Record<string, string> = {
  alberta: 'AB',
  'british columbia': 'BC',
  'colombie-britannique': 'BC',
  'ile-du-prince-edouard': 'PE',
  manitoba: 'MB',
  'new brunswick': 'NB',
  'newfoundland and labrador': 'NL',
  'northwest territories': 'NT',
  'nouveau-brunswick': 'NB',
  'nouvelle-ecosse': 'NS',
  'nova scotia': 'NS',
  nunavut: 'NU',
  ontario: 'ON',
  'prince edward island': 'PE',
  quebec: 'QC',
  saskatchewan: 'SK',
  'terre-neuve-et-labrador': 'NL',
  'territoires du nord-ouest': 'NT',
  yukon: 'YT',
};

function codeOf(province = '') {
  const name = plain(province);
  const code = name.toUpperCase();
  return provinceCodes[name] ?? (Object.values(provinceCodes).includes(code) ? code : undefined);
}

/** The parts that a place may lack; they are then typed. */
export const addressParts = ['streetNumber', 'city', 'province', 'zipCode'] as const;
export type AddressPart = (typeof addressParts)[number];

/** The server wants the code of the province, which only the search tells. */
export const withProvinceCode = (address: PlaceAddress): PlaceAddress => ({
  ...address,
  provinceCode: address.provinceCode || codeOf(address.province),
});

/** What an address still lacks; no address lacks nothing. */
export function missingParts(address?: PlaceAddress | null): AddressPart[] {
  if (!address || !Object.values(address).some(Boolean)) return [];
  return addressParts.filter((part) =>
    part === 'province' ? !withProvinceCode(address).provinceCode : !address[part],
  );
}
