import { delay } from 'es-toolkit';
import type { SelectValue } from '#/core/records/SelectValue';
import { UserModel } from '#/core/records/UserModel';
import { strings } from '#/core/texts/strings';
import { backgroundFetchingActions } from '#/frame/backgroundFetching';
import { dispatch } from '#/frame/dispatch';
import { AsyncStorageService } from '#/network/AsyncStorageService';
import { endpoints } from '#/network/apiEndpoints';
import { currentSession } from '#/network/credentials';
import { RequestError } from '#/network/errors';
import { keyValue } from '#/network/keyValue';
import { NetworkService } from '#/network/NetworkService';
import type { RecipientType } from './Issue';
import type { TicketCreateOptions } from './IssueCreateOptions';
import { IssueCreateOptions, toOptions } from './IssueCreateOptions';

const { tickets } = endpoints;
const { keys } = AsyncStorageService;

/** Every building's units and floors are asked for: the first ones at once, the others a few at a time. */
const FIRST_BUILDINGS = 10;
const BATCH = 3;
const PAUSE = 10_000;

const kinds = {
  Units: { endpoint: tickets.fetchUnitCreateOptions, storageKey: keys.TICKET_CREATION_UNIT_OPTIONS },
  Floors: { endpoint: tickets.fetchFloorCreateOptions, storageKey: keys.TICKET_CREATION_FLOOR_OPTIONS },
};
type Kind = keyof typeof kinds;

/** Remembers that this building's part of the progress has been counted. */
const markerOf = (kind: Kind, recipientType: RecipientType, buildingId: number) =>
  `${kind}: ${recipientType} (Building ${buildingId})`;

const bundleKeyOf = (recipientType: RecipientType) =>
  `ticket-create-options-${recipientType}-${strings.getLanguage()}`;

const storeBundle = (key: string, bundle: TicketCreateOptions) =>
  keyValue.set(key, JSON.stringify(bundle)).catch(() => {});

const readBundle = async (key: string): Promise<TicketCreateOptions | undefined> =>
  JSON.parse((await keyValue.get(key)) ?? 'null') ?? undefined;

/** Offline without a copy there is no reply, which says nothing about what the server offers. */
function given<Reply>(reply: Reply | null): Reply {
  if (!reply) throw new RequestError(strings.errors.internetRequired);
  return reply;
}

async function fetchSpaces(
  kind: Kind,
  recipientType: RecipientType,
  buildingId: number,
  inBackground = false,
) {
  const { endpoint, storageKey } = kinds[kind];
  const options = await NetworkService.getResource({
    save: true,
    endpoint,
    id: buildingId,
    storageKey: `${storageKey}_${recipientType}`,
    queryParams: { recipientType },
    toState: (reply) => toOptions(given(reply).list),
    inBackground,
  });
  const marker = markerOf(kind, recipientType, buildingId);
  if ((await keyValue.get(marker)) !== 'true') {
    dispatch(backgroundFetchingActions.reportProgress(1, null, true));
    await keyValue.set(marker, 'true');
  }
  return options;
}

async function getSpaces(kind: Kind, recipientType: RecipientType, buildingId: number, inBackground = false) {
  const key = `${kinds[kind].storageKey}_${recipientType}_${buildingId}`;
  const stored = await AsyncStorageService.getItem(key);
  return stored ? toOptions(stored.data.list) : fetchSpaces(kind, recipientType, buildingId, inBackground);
}

/** The units or floors of some buildings, by building. What is known is not asked for again. */
async function spacesOf(
  kind: Kind,
  recipientType: RecipientType,
  buildings: SelectValue<number>[],
  known: Record<number, SelectValue<number>[]>,
  inBackground: boolean,
) {
  const entries = buildings.map(async ({ value: id }) => {
    const isCounted = (await keyValue.get(markerOf(kind, recipientType, id))) === 'true';
    const load = isCounted ? getSpaces : fetchSpaces;
    return [id, known[id] ?? (await load(kind, recipientType, id, inBackground))] as const;
  });
  return { ...known, ...Object.fromEntries(await Promise.all(entries)) };
}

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

async function fetchBuildings(recipientType: RecipientType, inBackground: boolean) {
  const buildings = await NetworkService.getResource({
    save: true,
    endpoint: tickets.fetchBuildingCreateOptions,
    storageKey: `${keys.TICKET_CREATION_BUILDING_OPTIONS}_${recipientType}`,
    queryParams: { recipientType },
    toState: (reply) => toOptions(given(reply).list),
    inBackground,
  });
  dispatch(backgroundFetchingActions.setTotal(2 * buildings.length, recipientType));
  return buildings;
}

/** Nothing when this user creates no tickets of that kind. */
async function fetchCreateOptions(
  recipientType: RecipientType,
  inBackground: boolean,
): Promise<TicketCreateOptions | undefined> {
  const general = await NetworkService.getResource({
    save: true,
    endpoint: tickets.fetchGeneralCreateOptions,
    storageKey: `${keys.TICKET_CREATION_GENERAL_OPTIONS}_${recipientType}`,
    queryParams: { recipientType },
    toState: (reply) => IssueCreateOptions.stateFromJson(given(reply)),
    inBackground,
  });
  if (!general) return undefined;
  const buildingOptions = await fetchBuildings(recipientType, inBackground);
  const bundle = { ...general, buildingOptions, unitOptions: {}, floorOptions: {} };
  return withSpaces(bundle, recipientType, buildingOptions.slice(0, FIRST_BUILDINGS), inBackground);
}

/** Adds the remaining buildings in the background, for as long as this login lasts. */
async function fetchMore(key: string, recipientType: RecipientType, first: TicketCreateOptions) {
  const session = currentSession();
  let bundle = first;
  for (let start = BATCH; ; start += BATCH) {
    await delay(PAUSE);
    if (session !== currentSession()) return;
    const buildings = bundle.buildingOptions.slice(start, start + BATCH);
    if (!buildings.length) {
      dispatch(backgroundFetchingActions.cancel());
      return;
    }
    bundle = await withSpaces(bundle, recipientType, buildings, true);
    if (session === currentSession()) storeBundle(key, bundle);
  }
}

/** What the ticket form offers, kept on the device so that it opens at once and works offline. */
export const ticketCreateOptions = {
  /**
   * Fresh options, and in the background those of all buildings. After a failure the kept ones serve.
   * `onNothingToFetch` is called when this user creates no tickets of that kind.
   */
  async sync(recipientType: RecipientType, onNothingToFetch?: () => void, inBackground = false) {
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
  },

  /** Nothing when there are none to be had. */
  async getCreateOptions(recipientType: RecipientType, isConnected: boolean) {
    const kept = isConnected ? undefined : await readBundle(bundleKeyOf(recipientType));
    return kept ?? ticketCreateOptions.sync(recipientType);
  },

  getUnitCreateOptions: (recipientType: RecipientType, buildingId: number) =>
    getSpaces('Units', recipientType, buildingId),
  getFloorCreateOptions: (recipientType: RecipientType, buildingId: number) =>
    getSpaces('Floors', recipientType, buildingId),
};

/** Runs after a login and at start. */
export function prefetch(userType: number, onNothingToFetch: () => void) {
  const recipientTypes: RecipientType[] = UserModel.isTenant(userType)
    ? ['TenantRecipients']
    : ['EmployeeRecipients', 'TenantRecipients'];
  for (const recipientType of recipientTypes)
    ticketCreateOptions.sync(recipientType, onNothingToFetch, true).catch(() => {});
}
