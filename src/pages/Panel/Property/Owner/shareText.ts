/** A fraction of 1 as per cent: 0.07 is "7 %". The point moves in the digits, where no multiplication rounds. */
export function shareText(share?: number | null) {
  if (share == null) return '';
  const [digits, exponent = '0'] = String(share).split('e');
  return `${Number(`${digits}e${Number(exponent) + 2}`)} %`;
}
