import { strings } from '#/core/texts/strings';

export const countryOptions = () => [
  { name: strings.common.CountryCanada, value: 'CA' },
  { name: strings.common.CountryUSA, value: 'US' },
];
