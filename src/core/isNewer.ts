/** Compares "1.10.0" with "1.9" number by number. */
export function isNewer(version: string, than: string) {
  const [a, b] = [version, than].map((text) => text.split('.').map(Number));
  const first = a.findIndex((number, place) => number !== (b[place] ?? 0));
  return first >= 0 && a[first] > (b[first] ?? 0);
}
