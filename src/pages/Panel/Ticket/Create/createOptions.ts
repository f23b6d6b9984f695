import { delay } from 'es-toolkit';
import type { SelectValue } from '#/core/records/SelectValue';
import { UserModel } from '#/core/records/UserModel';
import { strings } from '#/core/texts/strings';
import { backgroundFetchingActions } from '#/frame/backgroundFetching';
import { dispatch } from '#/frame/dispatch';
import { AsyncStorageService } from '#/network/AsyncStorageService';
import { endpoints } from '#/network/apiEndpoints';
import { ConnectivityManager } from '#/network/connectivity';
import { currentSession } from '#/network/credentials';
import { RequestError } from '#/network/errors';
import { keyValue } from '#/network/keyValue';
import { NetworkService } from '#/network/NetworkService';
import type { RecipientType } from '../Issue';
import type { SpacesByBuilding } from './spaceOptions';
import { given, spacesOf, toOptions } from './spaceOptions';

const { tickets } = endpoints;
const { keys } = AsyncStorageService;

/** Every building's units and floors are asked for: the first ones at once, the others a few at a time. */
const FIRST_BUILDINGS = 10;
const BATCH = 3;
const PAUSE = 10_000;

/** What the server settles for new tickets of one recipient type, and all that their form offers. */
export interface TicketCreateOptions {
  categoryOptions: SelectValue<number>[];
  commonAreaOptions: SelectValue<number>[];
  isCategoryRequired?: boolean;
  showLocation?: boolean;
  updateMeByEmail?: boolean;
  updateMeBySms?: boolean;
  updateMeByVoice?: boolean;
  tenantDocumentUploadNoteEn?: string | null;
  tenantDocumentUploadNoteFr?: string | null;
  buildingOptions: SelectValue<number>[];
  unitOptions: SpacesByBuilding;
  floorOptions: SpacesByBuilding;
}

const bundleKeyOf = (recipientType: RecipientType) =>
  `ticket-create-options-${recipientType}-${strings.getLanguage()}`;

const storeBundle = (key: string, bundle: TicketCreateOptions) =>
  keyValue.set(key, JSON.stringify(bundle)).catch(() => {});

const readBundle = async (key: string): Promise<TicketCreateOptions | undefined> =>
  JSON.parse((await keyValue.get(key)) ?? 'null') ?? undefined;

async function withSpaces(
  bundle: TicketCreateOptions,
  recipientType: RecipientType,
  buildings: SelectValue<number>[],
  inBackground: boolean,
): Promise<TicketCreateOptions> {
  const unitOptions = await spacesOf('Units', recipientType, buildings, bundle.unitOptions, inBackground);
  const floorOptions = await spacesOf('Floors', recipientType, buildings, bundle.floorOptions, inBackground);
  return { ...bundle, unitOptions, floorOptions };
}

const fetchOptions = <Options>(
  endpoint: string,
  storageKey: string,
  recipientType: RecipientType,
  toState: (reply: any) => Options,
  inBackground: boolean,
) =>
  NetworkService.getResource({
    save: true,
    endpoint,
    storageKey: `${storageKey}_${recipientType}`,
    queryParams: { recipientType },
    toState: (reply) => toState(given(reply)),
    inBackground,
  });

/** Nothing when this user creates no tickets of that kind. */
async function fetchCreateOptions(
  recipientType: RecipientType,
  inBackground: boolean,
): Promise<TicketCreateOptions | undefined> {
  const general = await fetchOptions(
    tickets.fetchGeneralCreateOptions,
    keys.TICKET_CREATION_GENERAL_OPTIONS,
    recipientType,
    (reply) => reply.data,
    inBackground,
  );
  if (!general) return undefined;
  const buildingOptions = await fetchOptions(
    tickets.fetchBuildingCreateOptions,
    keys.TICKET_CREATION_BUILDING_OPTIONS,
    recipientType,
    (reply) => toOptions(reply.list),
    inBackground,
  );
  dispatch(backgroundFetchingActions.setTotal(2 * buildingOptions.length, recipientType));
  // What earlier starts have loaded of them.
  const kept = await readBundle(bundleKeyOf(recipientType));
  const bundle: TicketCreateOptions = {
    ...general,
    categoryOptions: (general.categoryOptions ?? []).map(({ id, name, isImageUploadRequired }: any) => ({
      name,
      value: id,
      isImageUploadRequired,
    })),
    commonAreaOptions: toOptions(general.commonAreaOptions),
    buildingOptions,
    unitOptions: kept?.unitOptions ?? {},
    floorOptions: kept?.floorOptions ?? {},
  };
  return withSpaces(bundle, recipientType, buildingOptions.slice(0, FIRST_BUILDINGS), inBackground);
}

/** Adds the remaining buildings in the background, for as long as this login lasts. */
async function fetchMore(key: string, recipientType: RecipientType, first: TicketCreateOptions) {
  const session = currentSession();
  const { buildingOptions, unitOptions, floorOptions } = first;
  const missing = buildingOptions.filter(({ value: id }) => !unitOptions[id] || !floorOptions[id]);
  let bundle = first;
  for (let start = 0; ; start += BATCH) {
    await delay(PAUSE);
    if (session !== currentSession()) return;
    const buildings = missing.slice(start, start + BATCH);
    if (!buildings.length) {
      dispatch(backgroundFetchingActions.cancel());
      return;
    }
    // Else it would reach its end without them, and count as complete. It begins again with the connection.
    if (!(await ConnectivityManager.isServerReachable())) return;
    bundle = await withSpaces(bundle, recipientType, buildings, true);
    if (session === currentSession()) storeBundle(key, bundle);
  }
}

/**
 * Fresh options, and in the background those of all buildings. After a failure the kept ones serve.
 * `onNothingToFetch` is called when this user creates no tickets of that kind.
 */
async function sync(recipientType: RecipientType, onNothingToFetch?: () => void, inBackground = false) {
  const session = currentSession();
  const key = bundleKeyOf(recipientType);
  let bundle: TicketCreateOptions | undefined;
  try {
    bundle = await fetchCreateOptions(recipientType, inBackground);
  } catch {
    return readBundle(key);
  }
  if (session !== currentSession()) return undefined;
  if (bundle) {
    storeBundle(key, bundle);
    // The next start or connection goes on where this one stopped.
    fetchMore(key, recipientType, bundle).catch(() => {});
  } else {
    await keyValue.set('BACKGROUND_FETCHING_PROGRESS', '100');
    onNothingToFetch?.();
  }
  return bundle;
}

function refuse() {
  const errorMessage = strings.tickets.create.notOffered;
  throw new RequestError(errorMessage, { status: 404, data: { errorMessage } });
}

/** What the ticket form offers, from the device when there is no connection. */
export async function getCreateOptions(recipientType: RecipientType, isConnected: boolean) {
  const kept = isConnected ? undefined : await readBundle(bundleKeyOf(recipientType));
  return given(kept ?? (await sync(recipientType, refuse)) ?? null);
}

/** Loads the options ahead, after a login and at start, so that the form opens at once and works offline. */
export function prefetch(userType: number, onNothingToFetch: () => void) {
  const recipientTypes: RecipientType[] = UserModel.isTenant(userType)
    ? ['TenantRecipients']
    : ['EmployeeRecipients', 'TenantRecipients'];
  for (const recipientType of recipientTypes) sync(recipientType, onNothingToFetch, true).catch(() => {});
}
