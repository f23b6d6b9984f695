import { secureStore } from './secureStore';

const mockKeychain = new Map<string, string>();
jest.mock('expo-secure-store', () => ({
  getItemAsync: async (key: string) => mockKeychain.get(key) ?? null,
  deleteItemAsync: async (key: string) => void mockKeychain.delete(key),
  setItemAsync: async (key: string, value: string) => {
    if (value.length > 2048) throw new Error('too long');
    mockKeychain.set(key, value);
  },
}));

test('long secrets come back whole, also while they are replaced, and leave nothing behind', async () => {
  const [first, second] = ['a'.repeat(5000), 'b'.repeat(2001)];
  await secureStore.set('TOKEN', first);
  const [before, , after] = await Promise.all([
    secureStore.get('TOKEN'),
    secureStore.set('TOKEN', second),
    secureStore.get('TOKEN'),
  ]);
  expect([before, after]).toEqual([first, second]);
  await secureStore.remove('TOKEN');
  expect(await secureStore.get('TOKEN')).toBeNull();
  expect(mockKeychain.size).toBe(0);
});
