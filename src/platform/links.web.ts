/** Opens a web page in a new tab. Any other kind of address is refused: it may come from a message. */
export async function openURL(url?: string | null): Promise<void> {
  if (url && /^https?:\/\//i.test(url)) window.open(url, '_blank', 'noopener');
}

export const openInBrowser = openURL;

/** The tab opens at the tap: a browser blocks one that comes seconds later. */
export async function openWhenKnown(
  find: () => Promise<string | null | undefined>,
  _isOutside = false,
): Promise<boolean> {
  const tab = window.open('', '_blank');
  const url = await find().catch((error) => {
    tab?.close();
    throw error;
  });
  if (tab && url && /^https?:\/\//i.test(url)) {
    // The page gets no hold on this one.
    tab.opener = null;
    tab.location.href = url;
  } else tab?.close();
  return !!url;
}

/** Opens the app's page in the phone's store, which a browser does not have. */
export async function openStorePage(_url: string): Promise<void> {}

/** Apart from this page, which takes no press as long as its browser asks which app makes the call. */
export async function callPhoneNumber(number: string): Promise<void> {
  window.open(`tel:${encodeURIComponent(number).replace('%2B', '+')}`, '_blank', 'noopener');
}

/** Apart from this page too: it would ask whether to leave what was typed. */
export async function mailTo(address: string): Promise<void> {
  window.open(`mailto:${encodeURIComponent(address).replace('%40', '@')}`, '_blank', 'noopener');
}

/** A browser keeps its permissions in its own address bar. */
export async function openAppSettings(): Promise<void> {}

/** The address of the page, which is the link that opened it. */
export const getInitialLink = async (): Promise<string | null> => window.location.href;

/** A link opens a new page, so none arrives while this one runs. */
export const subscribeToLinks =
  (_listener: (url: string) => void): (() => void) =>
  () => {};
