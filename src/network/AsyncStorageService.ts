import { constants } from '#/core/constants';
import { names } from '#/core/names';
import { keyValue } from './keyValue';

/** The stored form of every value of `AsyncStorageService`. */
export interface StorageEnvelope<T = any> {
  meta: { apiVersion: number; updatedAt?: string; isOutOfSync: boolean };
  data: T;
}

/** JSON values that remember when they were written. */
export const AsyncStorageService = {
  API_VERSION: 1,
  TICKET_CREATE_OPTION_CACHE_TIME_IN_HOURS: 24,

  /** Records and their choices are kept under keys of their own, whatever names they have here. */
  keys: names(
    'USERNAME',
    'NOTIFICATION_TOKEN',
    'USER_DATA',
    'MENU',
    'USER',
    'RECEIVE_PAYMENT_CREATE_OPTIONS',
    'RECEIVE_PAYMENT_CREATE_OPTIONS_CREDIT',
    'TICKET_CREATION_GENERAL_OPTIONS',
    'TICKET_CREATION_BUILDING_OPTIONS',
    'TICKET_CREATION_UNIT_OPTIONS',
    'TICKET_CREATION_FLOOR_OPTIONS',
    'TICKET_CREATION_ASSIGNEES',
    'TICKET_CREATION_RECIPIENTS',
    'TICKET_ASSIGNEES',
    'TICKET_RECIPIENTS',
    'TICKET_MESSAGE_TEMPLATE',
    'TICKET_CREATE_OPTION_SYNC_TIME',
    'GEOLOCATION_USER_SETTING',
    'VENDOR_CREATION_OPTIONS',
    'IS_MANAGER_IN_AT_LEAST_ON_PROJECT',
    'PROJECT_DETAIL_DASHBOARD',
    'TENANT_DASHBOARD',
    'DEEP_LINK_INFO',
    'RUNNING_TIMER_ID',
    'CURRENT_USER_PERMISSIONS',
    'INTERCOM_CONTENT_ACCEPT',
  ),

  /** The whole envelope, or the default when there is none, or it is empty or unreadable. */
  async getItem<T = any>(
    key: string,
    defaultValue: StorageEnvelope<T> | null = null,
  ): Promise<StorageEnvelope<T> | null> {
    try {
      return JSON.parse((await keyValue.get(key)) ?? 'null') || defaultValue;
    } catch {
      return defaultValue;
    }
  },

  async setItem(key: string, data: unknown, isOutOfSync = false) {
    const meta = { apiVersion: AsyncStorageService.API_VERSION, updatedAt: new Date(), isOutOfSync };
    await keyValue.set(key, JSON.stringify({ meta, data }));
  },

  removeItem: (key: string) => keyValue.remove(key),

  /** Removes all but what the login screen needs, the stored login included. Waiting writes stand elsewhere. */
  async clear(except: string[] = []) {
    const keys = await keyValue.keys();
    const stays = (key: string) => key.includes('APPLE_ID') || ['USERNAME', ...except].includes(key);
    await keyValue.remove(...keys.filter((key) => !stays(key)));
  },

  async clearTicketCreateOptionsCache() {
    const keys = await keyValue.keys();
    await keyValue.remove(...keys.filter((key) => /ticket-create-options-|Units:|Floors:/.test(key)));
  },
};

/** Whether a stored copy is due for a refresh. */
export const hasStaleData = ({ updatedAt }: { updatedAt?: string }) =>
  !!updatedAt && Date.now() - Date.parse(updatedAt) > constants.localData.SECONDS_BEFORE_STALE * 1000;
