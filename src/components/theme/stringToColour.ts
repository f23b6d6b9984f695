/** The same text has the same colour on every device: for initials, names and categories. */
export function stringToColour(text: string) {
  let hash = 0;
  for (let i = 0; i < text.length; i++) hash = (Math.imul(hash, 31) + text.charCodeAt(i)) | 0;
  const bytes = [hash, hash >> 8, hash >> 16].map((part) => (part & 255).toString(16).padStart(2, '0'));
  return `#${bytes.join('')}`;
}
