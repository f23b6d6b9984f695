const brands: Record<string, string> = {
  AM: 'American Express',
  DC: 'Discover',
  JC: 'JCB',
  MC: 'Mastercard',
  MD: 'Maestro',
  SO: 'Solo',
  VI: 'Visa',
  VD: 'Visa Debit',
  VE: 'Visa Election',
};

/** The name behind the card processor's code. */
export const cardBrand = (code?: string | null) => brands[code?.toUpperCase() ?? ''];
