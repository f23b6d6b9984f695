import type { Dispatch } from '@reduxjs/toolkit';
import { AsyncStorageService } from '#/network/AsyncStorageService';
import { getRawAccessToken } from '#/network/credentials';
import { getPushToken, requestPushPermission } from '#/platform/push';
import { AuthService } from './AuthService';
import { authActions } from './authSlice';

/** Lets the server send push messages to this phone, if its user wants them. Nobody waits for it. */
export async function registerDevice(dispatch: Dispatch) {
  try {
    if (!(await requestPushPermission())) return;
    const token = await getPushToken();
    const accessToken = await getRawAccessToken();
    if (!token || !accessToken) return;
    dispatch(authActions.setNotificationToken(token));
    await AuthService.registerNotificationToken(token, accessToken);
    // The logout reads it there to end the messages.
    await AsyncStorageService.setItem('NOTIFICATION_TOKEN', token);
  } catch {
    // Without push messages the app still works.
  }
}
