import * as SecureStore from 'expo-secure-store';
import { createTurns } from '#/core/inTurn';

/** iOS refuses longer entries, so that a long value is split over several. */
const partLength = 2000;

/** iOS may start the app for a message while the phone is locked: its login can be read then, too. */
const write = (key: string, value: string) =>
  SecureStore.setItemAsync(key, value, { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK });

/** One operation after the other: nobody reads a value of which only half is written. */
const inTurn = createTurns();

const countParts = async (key: string) => Number(await SecureStore.getItemAsync(key)) || 0;

async function removeParts(key: string) {
  const count = await countParts(key);
  await SecureStore.deleteItemAsync(key);
  for (let part = 0; part < count; part++) await SecureStore.deleteItemAsync(`${key}.${part}`);
}

/** Small secrets (tokens) in the phone's keychain. Keys are letters, digits, ".", "-" and "_". */
export const secureStore = {
  get: (key: string): Promise<string | null> =>
    inTurn(async () => {
      const count = await countParts(key);
      let value = '';
      for (let part = 0; part < count; part++) value += await SecureStore.getItemAsync(`${key}.${part}`);
      return count ? value : null;
    }),

  set: (key: string, value: string): Promise<void> =>
    inTurn(async () => {
      await removeParts(key);
      const count = Math.max(1, Math.ceil(value.length / partLength));
      for (let part = 0; part < count; part++)
        await write(`${key}.${part}`, value.slice(part * partLength, (part + 1) * partLength));
      // Last, so that a value cut short by the end of the app counts as missing.
      await write(key, String(count));
    }),

  remove: (key: string): Promise<void> => inTurn(() => removeParts(key)),
};
