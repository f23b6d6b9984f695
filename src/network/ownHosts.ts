import { config } from '#/core/config';

function read(address: string): URL | null {
  try {
    return new URL(address, globalThis.location?.href);
  } catch {
    return null;
  }
}

/**
 * Whether the access token may go to this address: to the configured server, and to hosts that a setting names as
 * the company's own. Every request, download and picture that could carry the token asks here.
 */
export function isOwnUrl(address: string): boolean {
  // Phones read a backslash differently from a browser, and could end up on another host than the one seen here.
  const url = address.includes('\\') ? null : read(address);
  if (!url) return false;
  const server = read(config.REACT_APP_SERVER_URL);
  return (
    (url.protocol === server?.protocol && url.host === server.host) ||
    (url.protocol === 'https:' && config.trustedHosts.includes(url.host))
  );
}
