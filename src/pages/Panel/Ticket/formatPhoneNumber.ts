/** "514 555-1234" or "+1 514 555-1234"; a number of another country stays as it is. */
export function formatPhoneNumber(value: string) {
  const [, country, ...parts] = /^(1?)(\d{3})(\d{3})(\d{4})$/.exec(value.replace(/\D/g, '')) ?? [];
  return parts.length ? `${country && '+1 '}${parts[0]} ${parts[1]}-${parts[2]}` : value;
}
