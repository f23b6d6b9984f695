import { constants } from '#/core/constants';
import { generateId } from '#/core/generateId';
import type { sendGeolocation } from '#/frame/sendGeolocation';
import { AsyncStorageService } from '#/network/AsyncStorageService';
import { endpoints } from '#/network/apiEndpoints';
import { NetworkService } from '#/network/NetworkService';
import { getDeviceInfo } from '#/platform/device';
import { buildGeolocationData, getPosition, requestPositionPermission } from '#/platform/position';

type Action = Pick<ReturnType<typeof sendGeolocation>, 'payload'>;

async function send(cause: Action['payload']) {
  const setting = await NetworkService.getResource<{ trackingEnable?: boolean } | undefined>({
    save: true,
    endpoint: endpoints.geolocation.queryGeolocationUserSetting,
    storageKey: AsyncStorageService.keys.GEOLOCATION_USER_SETTING,
    toState: (reply) => reply?.data,
  });
  // Nobody is asked for a permission that the company has no use for.
  if (!setting?.trackingEnable || !(await requestPositionPermission())) return;
  const device = await getDeviceInfo();
  const position = buildGeolocationData(await getPosition());
  await NetworkService.sendResource({
    endpoint: endpoints.geolocation.sendGeolocation,
    method: 'POST',
    bodyParams: {
      ...device,
      ...position,
      geolocationEventType: constants.GeolocationEventType.Other,
      ...cause,
    },
    queueIfOffline: true,
    actionQueueKey: `SEND_GEOLOCATION_${generateId()}`,
  });
}

/** Tells the company where the phone is, if it wants to know. Whatever fails, the user's own work goes on. */
export const reportPosition = ({ payload }: Action) => send(payload).catch(() => {});
