import { merge } from 'es-toolkit';
import { constants } from '#/core/constants';
import { editOf, layOver } from '#/core/edit';
import type { User } from '#/core/records/UserModel';
import { UserModel } from '#/core/records/UserModel';
import type { MenuItem } from '#/frame/menu';
import { Menu } from '#/frame/menu';
import { AsyncStorageService } from '#/network/AsyncStorageService';
import { endpoints } from '#/network/apiEndpoints';
import { NetworkRequest } from '#/network/NetworkRequest';
import { NetworkService } from '#/network/NetworkService';
import { actionQueue } from '#/network/offlineQueue';
import type { ConsentRecord } from './consents';
import { fetchDocument } from './consents';

const { tos, user } = endpoints;
const { keys } = AsyncStorageService;

/** What a user may see when the server doesn't tell. */
function fallbackMenu(userType: number): Menu {
  const shown: (keyof Menu)[] =
    userType === constants.userType.TENANT
      ? ['leases', 'payments', 'documents', 'tenantDocument', 'tenantInsurance']
      : ['tenants', 'leases'];
  const flags = shown.map((feature) => [feature, { displayList: true }]);
  return merge(Menu.fromJson(), Object.fromEntries(flags));
}

/** The profile with the edits that the server has yet to hear. */
const withUnsent = async (profile: User) =>
  (await actionQueue.getEdits(user.current)).reduce(layOver, profile);

/** The requests about the signed-in user: profile, menu and consents. */
export const UserService = {
  getUser: (): Promise<User> =>
    NetworkService.getResource({
      save: true,
      endpoint: user.current,
      storageKey: keys.USER,
      toState: UserModel.fromJson,
    }).then(withUnsent),

  /** The profile and the menu as last known on this device. */
  async getStored(): Promise<{ user: User | null; menu: Menu | null }> {
    const [user, menu] = await Promise.all([
      AsyncStorageService.getItem(keys.USER),
      AsyncStorageService.getItem(keys.MENU),
    ]);
    return {
      user: user && (await withUnsent(UserModel.fromJson(user.data))),
      menu: menu && Menu.fromJson(menu.data),
    };
  },

  /** Saves what was changed of the profile. Offline it waits. */
  updateUser(profile: User, forTenant: boolean, before: User | null) {
    const edit = editOf(before ?? {}, profile);
    return NetworkService.sendResource({
      queueIfOffline: true,
      actionQueueKey: 'UPDATE_USER',
      endpoint: forTenant ? user.currentTenant : user.current,
      edit: { ...edit, readFrom: user.current },
      // Nobody else changes it: what is new in it was set on another device.
      details: { before: {}, after: edit.after, path: user.current, keys: [] },
    });
  },

  /** A server in trouble takes no page away that this device knows of. Not `isKnown`: it was never told any. */
  async getMenu(userType: number): Promise<{ menu: Menu; isKnown: boolean }> {
    try {
      const items = await NetworkService.getResource<MenuItem[] | null>({
        save: true,
        endpoint: user.menu,
        storageKey: keys.MENU,
        toState: (reply) => reply,
      });
      return { menu: Menu.fromJson(items), isKnown: !!items };
    } catch {
      const { menu } = await UserService.getStored();
      return { menu: menu ?? fallbackMenu(userType), isKnown: !!menu };
    }
  },

  addCustomConsent: (data?: ConsentRecord) =>
    new NetworkRequest(tos.addCustomConsent).prepare({ method: 'PUT', data }).execute(),

  /** The document about the use of the support chat. */
  getIntercomUsageConsent: (language: string) => fetchDocument(tos.intercomUsage(language)),

  queryGenericTOS: (eventType: string) =>
    fetchDocument(
      tos.currentUserGenericTos.replace(
        ':key',
        eventType === 'TermsOfService' ? 'TermOfService' : encodeURIComponent(eventType),
      ),
    ),
};
