import { olderSecureStore, secureStore } from '../../platform/secureStore';

/**
 * Encrypted storage of the phone for JSON values. If an earlier version of the app has stored a value in the old
 * storage, the value is moved when it is first read.
 */
export const SecuredStore = {
  /** Returns null if the key doesn't exist. Rejects if the stored text isn't valid JSON. */
  async get<T = unknown>(key: string): Promise<T | null> {
    if (await secureStore.exists(key)) return parse(await secureStore.getString(key));
    if (!(await olderSecureStore.exists(key))) return null;
    const value = parse<T>(await olderSecureStore.getString(key));
    // Doesn't wait until the value is stored in the new storage, because the old storage still has it.
    SecuredStore.set(key, value).catch(() => {});
    return value;
  },

  set: (key: string, value: unknown): Promise<void> => secureStore.setString(key, JSON.stringify(value)),

  /**
   * Returns true if `secureStore` has a value for the key. A value that an earlier version of the app has stored in
   * `olderSecureStore` doesn't count until `get` has moved it.
   */
  exists: (key: string): Promise<boolean> => secureStore.exists(key),

  // Deletes the value from both storages, because `get` also reads the old storage.
  async remove(key: string): Promise<void> {
    await Promise.all([secureStore.remove(key), olderSecureStore.remove(key)]);
  },
  async clear(): Promise<void> {
    await Promise.all([secureStore.clear(), olderSecureStore.clear()]);
  },
};

const parse = <T>(text: string | null): T | null => (text === null ? null : JSON.parse(text));
