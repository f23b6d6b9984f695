import * as SecureStore from 'expo-secure-store';

const KEY = 'INSTALLATION';
const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

/** A text that outlives the app in an iPhone's keychain, and that no backup brings to another phone. */
export const deviceMark = {
  get: (): Promise<string | null> => SecureStore.getItemAsync(KEY, options),
  set: (mark: string): Promise<void> => SecureStore.setItemAsync(KEY, mark, options),
};
