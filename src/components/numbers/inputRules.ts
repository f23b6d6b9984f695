import { strings } from '#/core/texts/strings';

/**
 * A number with nothing but a decimal point in it. Commas before groups of three digits separate thousands;
 * otherwise the last sign is the decimal one: both languages are understood.
 */
const withPoint = (number: string) =>
  /^-?[1-9]\d{0,2}(,\d{3})+(\.\d*)?$/.test(number)
    ? number.replaceAll(',', '')
    : number.replace(/[.,](?=.*[.,])/g, '').replace(',', '.');

/** The amount as the server takes it, with two decimals; "0" for a text without one. */
export function normalizeAmount(text: string) {
  const digits = text.replace(/[^\d.,]/g, '');
  if (!/\d/.test(digits)) return '0';
  return (text.startsWith('-') ? '-' : '') + Number(withPoint(digits)).toFixed(2);
}

/** The percentage, at most two decimals; null for a keystroke to refuse. */
export function cleanPercentage(text: string) {
  const clean = text.replace(/[^\d.,]/g, '').replaceAll(',', '.');
  return !text || /^\d+(\.\d{0,2})?$/.test(clean) ? clean : null;
}

/**
 * The number, as precise as it was typed; null for a keystroke to refuse. An empty text clears. In French a comma alone
 * is the decimal one, also before three digits.
 */
export function cleanNumber(text: string) {
  const number = text.replace(/\s/g, '');
  const isDecimal = strings.getLanguage() === 'fr' && /^-?\d+,\d+$/.test(number);
  const clean = isDecimal ? number.replace(',', '.') : withPoint(number);
  return Number.isNaN(Number(clean)) ? null : clean;
}

/** The ten digits of a North American number, typed, pasted or reported earlier. */
export const phoneDigits = (text: string) =>
  text.replace(/^\+1/, '').replace(/\D/g, '').replace(/^1/, '').slice(0, 10);

/** "(514) 555-0123", as far as the digits go. No sign stands at the end, so that the last digit can be deleted. */
export function maskPhone(digits: string) {
  const [area, exchange, line] = [digits.slice(0, 3), digits.slice(3, 6), digits.slice(6, 10)];
  if (!exchange) return area && `(${area}`;
  return `(${area}) ${exchange}${line && `-${line}`}`;
}
