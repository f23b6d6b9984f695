import { constants } from '#/core/constants';
import { isQarvUser } from '#/core/records/UserModel';
import { AsyncStorageService } from '#/network/AsyncStorageService';
import { supportChat } from '#/platform/supportChat';

type ChatEvent = (typeof constants.IntercomEvents)[keyof typeof constants.IntercomEvents];

export const IntercomService = {
  logEvent(event: { eventName: ChatEvent; data: object }) {
    supportChat.logEvent(event.eventName, event);
  },
};

/** Managers of other companies agreed with their contract; tenants and our own staff are asked first. */
export const hasImpliedConsent = (user: { userType?: number; email?: string } | null) =>
  user?.userType === constants.userType.MANAGER && !isQarvUser(user.email);

/** Tells the support staff what the user just did, if the user agreed to that. */
export async function LogIntercomEvent(eventName: ChatEvent, data: object = {}, employeesOnly = true) {
  const stored = await AsyncStorageService.getItem<string>('USER_DATA');
  const user = stored && JSON.parse(stored.data);
  if (!user?.isShowIntercom) return;
  if (employeesOnly && user.intercomUserType !== 'Employee') return;
  if (!hasImpliedConsent(user)) {
    const consent = await AsyncStorageService.getItem<boolean>('INTERCOM_CONTENT_ACCEPT');
    if (consent?.data !== true) return;
  }
  IntercomService.logEvent({ eventName, data });
}
