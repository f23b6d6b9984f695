import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen';

/** Keeps the start picture until the app has something to show. Called before the first drawing. */
export const keepSplash = (): Promise<boolean> => preventAutoHideAsync().catch(() => false);

export const hideSplash = (): Promise<void> => hideAsync().catch(() => {});
