import type { SelectValue } from '#/core/records/SelectValue';
import { strings } from '#/core/texts/strings';
import { backgroundFetchingActions } from '#/frame/backgroundFetching';
import { dispatch } from '#/frame/dispatch';
import { AsyncStorageService } from '#/network/AsyncStorageService';
import { endpoints } from '#/network/apiEndpoints';
import { RequestError } from '#/network/errors';
import { keyValue } from '#/network/keyValue';
import { NetworkService } from '#/network/NetworkService';
import type { RecipientType } from '../Issue';

const { tickets } = endpoints;
const { keys } = AsyncStorageService;

const kinds = {
  Units: { endpoint: tickets.fetchUnitCreateOptions, storageKey: keys.TICKET_CREATION_UNIT_OPTIONS },
  Floors: { endpoint: tickets.fetchFloorCreateOptions, storageKey: keys.TICKET_CREATION_FLOOR_OPTIONS },
};
type Kind = keyof typeof kinds;

export type SpacesByBuilding = Record<number, SelectValue<number>[]>;

export const toOptions = (list: any[] | null | undefined): SelectValue<number>[] =>
  (list ?? []).map(({ id, name }) => ({ name, value: id }));

/** Offline without a copy there is no reply, which says nothing about what the server offers. */
export function given<Reply>(reply: Reply | null): Reply {
  if (!reply) throw new RequestError(strings.errors.internetRequired);
  return reply;
}

/** Remembers that this building's part of the progress has been counted. */
const markerOf = (kind: Kind, recipientType: RecipientType, buildingId: number) =>
  `${kind}: ${recipientType} (Building ${buildingId})`;

async function fetchSpaces(
  kind: Kind,
  recipientType: RecipientType,
  buildingId: number,
  inBackground: boolean,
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

/** The units or floors of one building, from the device when it has them. */
export async function getSpaces(
  kind: Kind,
  recipientType: RecipientType,
  buildingId: number,
  inBackground = false,
) {
  const key = `${kinds[kind].storageKey}_${recipientType}_${buildingId}`;
  const stored = await AsyncStorageService.getItem(key);
  return stored ? toOptions(stored.data.list) : fetchSpaces(kind, recipientType, buildingId, inBackground);
}

/** The units or floors of some buildings. What is known is not asked for again. */
export async function spacesOf(
  kind: Kind,
  recipientType: RecipientType,
  buildings: SelectValue<number>[],
  known: SpacesByBuilding,
  inBackground: boolean,
): Promise<SpacesByBuilding> {
  const spaces = { ...known };
  await Promise.all(
    buildings.map(async ({ value: id }) => {
      const isCounted = (await keyValue.get(markerOf(kind, recipientType, id))) === 'true';
      try {
        spaces[id] ??= await (isCounted ? getSpaces : fetchSpaces)(kind, recipientType, id, inBackground);
      } catch {
        // It is asked for again when the building is chosen.
      }
    }),
  );
  return spaces;
}
