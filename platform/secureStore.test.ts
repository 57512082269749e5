/*
 * Fills a simulated secure store with each name in `KEPT_PENDING`, then clears it. `clear` deletes
 * only the names listed in `secureStore.ts`, so a pending name missing there stays in `mockKept`
 * and fails the test.
 */
import { KEPT_PENDING } from '../core/requests/pendingItems';
import type { SecureStore } from './secureStore';

const mockKept = new Map<string, string>();
jest.mock('expo-secure-store', () => ({
  getItemAsync: async (key: string) => mockKept.get(key) ?? null,
  setItemAsync: async (key: string, text: string) => void mockKept.set(key, text),
  deleteItemAsync: async (key: string) => void mockKept.delete(key),
}));

test('`secureStore.clear` also deletes the pending payments of the previous customer', async () => {
  let own: SecureStore | undefined;
  // Loads the real module, because tests use the simulated phone otherwise.
  jest.isolateModules(() => {
    own = require('./secureStore').secureStore;
  });
  for (const name of KEPT_PENDING) await own?.setString(name, '{}');
  // Proves that the values were stored. Otherwise the empty list below would prove nothing.
  expect(mockKept.size).toBe(KEPT_PENDING.length);
  await own?.clear();
  expect([...mockKept.keys()]).toEqual([]);
});
