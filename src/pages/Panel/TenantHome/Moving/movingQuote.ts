import type { PlaceAddress } from '#/components/inputs/address';
import { buildEnvironment, config } from '#/core/config';
import { roundTo } from '#/core/formats';
import type { User } from '#/core/records/UserModel';

/** One end of the move. */
export type MovingAddress = PlaceAddress & {
  unitName?: string | null;
  floorNumber?: string | number | null;
  accessibility?: 'elevator' | 'stairs';
  parking?: boolean;
};

const end = (name: 'pickup' | 'dropoff', address: MovingAddress) => ({
  [`${name}FullAddress`]: `${address.addressLocation} ${address.zipCode}`,
  [`${name}Apt`]: String(address.unitName),
  [`${name}Floor`]: String(address.floorNumber),
  [`${name}Parking`]: String(!!address.parking),
  [`${name}Accessibility`]: address.accessibility ?? 'stairs',
});

/** What the mover's booking page starts with. */
export const quoteOf = (
  language: string,
  from: MovingAddress,
  to: MovingAddress,
): Record<string, string> => ({
  utm_source: 'Tovarin',
  utm_medium: 'website',
  utm_campaign: 'Partnerreferral',
  lang: language,
  discount: 'PLUMAX47',
  ...end('pickup', from),
  ...end('dropoff', to),
});

/** Tells the webhook who asked for a quote. Nobody waits for it, and a quote doesn't depend on it. */
export function reportQuote(quote: Record<string, string>, user: User, mobileNumber: string) {
  const { movingWebhookUrl: host, movingWebhookKey: key, movingCheckMultiplier: multiplier } = config;
  if (buildEnvironment !== 'production' || !host || !multiplier) return;
  const body = {
    ...quote,
    accountId: user.accountId,
    email: user.email,
    firstName: user.firstName,
    lastName: user.lastName,
    userId: user.id,
    mobileNumber,
    environment: buildEnvironment,
    intercomUserHash: user.intercomUserHash,
    parking_id: user.accountId ? roundTo((user.id / user.accountId) * multiplier, 5) : undefined,
  };
  fetch(`${host.replace(/\/$/, '')}/hooks/catch/${key}/`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(body),
  }).catch(() => {});
}
