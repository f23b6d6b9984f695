import { config } from '#/core/config';
import type { ListModel, RowOf } from '#/network/ListModel';
import { NetworkRequest } from '#/network/NetworkRequest';
import { openWhenKnown } from '#/platform/links';

const properties = {
  id: 'int',
  companyName: 'string?',
  offer: 'string?',
  offerImagePreviewUrl: 'string?',
  offerImageUrl: 'string?',
  offerLink: 'string?',
  offerLinkText: 'string?',
  offerShortText: 'string?',
  offerTitle: 'string?',
} as const;

export type PerkRow = RowOf<typeof properties>;
export type PerkJson = PerkRow & { offerLongText?: string | null };

/** Offers of other companies to tenants. */
export const TenantPerks = {
  baseUrl: 'TenantPerks',
  listUrl: 'TenantPerks',
  permissionsKey: 'tenant-perks-permissions',
  detailsKey: 'tenant-perks-details',
  schema: { name: 'TenantPerks', primaryKey: 'id', properties },
  getDetailsRoute: ({ id, companyName }) => ({ route: 'TenantPerkDetails', params: { id, companyName } }),
} satisfies ListModel<PerkRow>;

/** The server knows where an offer leads, and counts who follows it. */
export async function openOffer(offerLink?: string | null) {
  const path = (offerLink ?? '').replace(config.REACT_APP_SERVER_URL, '');
  const isOpen = await openWhenKnown(async () => {
    const { redirectUrl } = await new NetworkRequest(path).prepare({}).execute<{ redirectUrl?: string }>();
    return redirectUrl;
  });
  // Told like any other failure.
  if (!isOpen) throw new Error();
}
