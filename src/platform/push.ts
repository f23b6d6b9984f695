import * as Notifications from 'expo-notifications';
import { Platform } from 'react-native';
import { supportChat } from './supportChat';

// On screen the app shows no notification: a tap on one opens its ticket only when the app comes back.
Notifications.setNotificationHandler(null);

/** The data record of a push message; every value is a text. */
export type PushData = Record<string, string>;

/** On iPhones the fields stand at the top of the message, beside the system's own. */
function dataOf({ request: { content, trigger } }: Notifications.Notification): PushData {
  const payload = trigger && 'payload' in trigger ? trigger.payload : null;
  return (payload ?? content.data ?? {}) as PushData;
}

/** True when the user wants push messages; asks when that was never decided. */
export async function requestPushPermission(): Promise<boolean> {
  // Android asks only once the app has a channel. An older one doesn't ask, but shows messages by it too.
  if (Platform.OS === 'android')
    await Notifications.setNotificationChannelAsync('default', {
      name: 'Tovarin',
      importance: Notifications.AndroidImportance.HIGH,
    });
  return (await Notifications.requestPermissionsAsync()).granted;
}

function shareWithChat({ data }: Notifications.DevicePushToken): string {
  supportChat.receivePushAt(data);
  return data;
}

/** The address of this phone for push messages; null in a build without the push service. */
export const getPushToken = (): Promise<string | null> =>
  Notifications.getDevicePushTokenAsync().then(shareWithChat, () => null);

/** Takes away the notifications that stand on the screen. */
export const clearNotifications = (): Promise<void> =>
  Notifications.dismissAllNotificationsAsync().catch(() => {});

/** Tells every new token. This and the next two give the function that ends them. */
export function subscribeToPushToken(listener: (token: string) => void): () => void {
  const subscription = Notifications.addPushTokenListener((token) => listener(shareWithChat(token)));
  return () => subscription.remove();
}

/** Tells the taps on a notification while the app runs. */
export function subscribeToPushOpened(listener: (data: PushData) => void): () => void {
  const subscription = Notifications.addNotificationResponseReceivedListener(({ notification }) => {
    // Else it opens its ticket again, should Android draw the app anew.
    Notifications.clearLastNotificationResponse();
    listener(dataOf(notification));
  });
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
