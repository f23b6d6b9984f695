import { isOwnUrl } from '#/network/ownHosts';

/** Addresses that HTML from people or the server may hold, by attribute. */
export const allowedAddresses: Record<string, (address: string) => boolean> = {
  href: (address) => /^\s*(https?|mailto|tel):/i.test(address),
  // A picture from elsewhere would tell its owner who reads the text, and when.
  src: (address) => /^\s*data:image\//i.test(address) || isOwnUrl(address),
};
