import { openBrowserAsync } from 'expo-web-browser';
import { Linking, Platform } from 'react-native';

/** Opens a web page, on iOS inside the app. Any other kind of address is refused: it may come from a message. */
export async function openURL(url?: string | null): Promise<void> {
  if (!url || !/^https?:\/\//i.test(url)) return;
  await (Platform.OS === 'ios'
    ? openBrowserAsync(url).catch(() => Linking.openURL(url))
    : Linking.openURL(url));
}

/** Opens a web page in the phone's own browser, where the user stays longer: a quote or an application. */
export async function openInBrowser(url?: string | null): Promise<void> {
  if (url && /^https?:\/\//i.test(url)) await Linking.openURL(url);
}

/** Opens a web page whose address must be asked for first, inside the app or outside. Gives whether there was one. */
export async function openWhenKnown(
  find: () => Promise<string | null | undefined>,
  isOutside = false,
): Promise<boolean> {
  const url = await find();
  await (isOutside ? openInBrowser : openURL)(url);
  return !!url;
}

/** Opens the app's page in the phone's store. */
export async function openStorePage(url: string): Promise<void> {
  if (/^(market|itms-apps|https):/i.test(url)) await Linking.openURL(url);
}

export async function callPhoneNumber(number: string): Promise<void> {
  await Linking.openURL(`tel://${encodeURIComponent(number).replace('%2B', '+')}`);
}

export async function mailTo(address: string): Promise<void> {
  await Linking.openURL(`mailto:${encodeURIComponent(address).replace('%40', '@')}`);
}

/** The app's page in the phone's settings, where a refused permission can be given. */
export const openAppSettings = (): Promise<void> => Linking.openSettings();

/** The link that started the app, or null. */
export const getInitialLink = (): Promise<string | null | undefined> => Linking.getInitialURL();

/** Tells the links that are opened while the app runs; gives the function that ends it. */
export function subscribeToLinks(listener: (url: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}
