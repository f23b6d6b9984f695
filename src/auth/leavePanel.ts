import type { Dispatch } from '@reduxjs/toolkit';
import { NavigationManager } from '#/frame/NavigationManager';
import { setCrashUser } from '#/platform/crashReports';
import { clearNotifications } from '#/platform/push';
import { supportChat } from '#/platform/supportChat';
import { authActions } from './authSlice';

/** Shows the login screen. Whoever has ended the login, nothing on the screen or beside the app remembers its user. */
export function leavePanel(dispatch: Dispatch) {
  NavigationManager.pushToLogin(dispatch);
  dispatch(authActions.resetApp());
  setCrashUser(null);
  supportChat.logout();
  clearNotifications();
}
