/**
 * The amount as the server takes it, with two decimals; "0" for a text without one. Commas before groups of
 * three digits separate thousands; otherwise the last sign is the decimal one: both languages are understood.
 */
export function normalizeAmount(text: string) {
  const digits = text.replace(/[^\d.,]/g, '');
  if (!/\d/.test(digits)) return '0';
  const isGrouped = /^[1-9]\d{0,2}(,\d{3})+(\.\d*)?$/.test(digits);
  const plain = isGrouped
    ? digits.replaceAll(',', '')
    : digits.replace(/[.,](?=.*[.,])/g, '').replace(',', '.');
  return (text.startsWith('-') ? '-' : '') + Number(plain).toFixed(2);
}

/** The text to keep, at most two decimals; null for a keystroke to refuse. */
export function cleanPercentage(text: string) {
  const clean = text.replace(/[^\d.,]/g, '').replaceAll(',', '.');
  return !text || /^\d+(\.\d{0,2})?$/.test(clean) ? clean : null;
}

/** The text to keep, with a decimal point for a decimal comma; null for a keystroke to refuse. An empty text clears. */
export function cleanNumber(text: string) {
  const clean = text.replace(',', '.');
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
