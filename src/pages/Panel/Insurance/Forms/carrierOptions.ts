import type { SelectOption } from '#/components/pickOne/SelectOption';
import { strings } from '#/core/texts/strings';
import type { Carrier } from '../InsuranceService';

/** The server's insurers as choices, in the user's language. */
export const carrierOptions = (carriers: Carrier[]): SelectOption<string>[] =>
  carriers.map(({ companyCode, companyNameEn, companyNameFr }) => ({
    value: companyCode,
    name: strings.getLanguage() === 'en' ? companyNameEn : companyNameFr,
  }));
