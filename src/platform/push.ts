import * as Notifications from 'expo-notifications';
import { defineTask } from 'expo-task-manager';
import { AppState, Platform } from 'react-native';

/** The data record of a push message; every value is a text. */
export type PushData = Record<string, string>;

const dataOf = ({ request }: Notifications.Notification) => (request.content.data ?? {}) as PushData;

export const isPushPermitted = async (): Promise<boolean> =>
  (await Notifications.getPermissionsAsync()).granted;

export async function requestPushPermission(): Promise<boolean> {
  // Android asks the user only once the app has a channel.
  if (Platform.OS === 'android')
    await Notifications.setNotificationChannelAsync('default', {
      name: 'Tovarin',
      importance: Notifications.AndroidImportance.HIGH,
    });
  return (await Notifications.requestPermissionsAsync()).granted;
}

/** The address of this phone for push messages; null in a build without the push service. */
export const getPushToken = (): Promise<string | null> =>
  Notifications.getDevicePushTokenAsync().then(
    ({ data }) => data,
    () => null,
  );

/** Tells every new token. This and the next two give the function that ends them. */
export function subscribeToPushToken(listener: (token: string) => void): () => void {
  const subscription = Notifications.addPushTokenListener(({ data }) => listener(data));
  return () => subscription.remove();
}

/** Tells the taps on a notification while the app runs. */
export function subscribeToPushOpened(listener: (data: PushData) => void): () => void {
  const subscription = Notifications.addNotificationResponseReceivedListener(({ notification }) =>
    listener(dataOf(notification)),
  );
  return () => subscription.remove();
}

/** Tells the messages that arrive while the app is on screen. */
export function subscribeToPushReceived(listener: (data: PushData) => void): () => void {
  const subscription = Notifications.addNotificationReceivedListener((message) => listener(dataOf(message)));
  return () => subscription.remove();
}

/** The notification whose tap started the app, given once; else null. */
export async function getLaunchPush(): Promise<PushData | null> {
  const response = await Notifications.getLastNotificationResponseAsync();
  await Notifications.clearLastNotificationResponseAsync();
  return response && dataOf(response.notification);
}

/**
 * On Android, hands over each message that arrives while the app is not on screen. The entry of the app calls it,
 * because the system starts nothing else for such a message.
 */
export function handleBackgroundPush(handler: (data: PushData) => Promise<void>): void {
  if (Platform.OS !== 'android') return;
  const task = 'push-in-background';
  defineTask<{ data?: PushData }>(task, async ({ data }) => {
    if (AppState.currentState !== 'active' && data?.data) await handler(data.data);
  });
  Notifications.registerTaskAsync(task).catch(() => {});
}
