import { olderSecureStore, secureStore } from '../../platform/secureStore';

/**
 * What must outlive the process and be read by nobody else, as JSON in the phone's secure store. A value that
 * an earlier version left in the older store moves over when it is first read.
 */
export const SecuredStore = {
  /** Null when neither store holds the key; fails when the stored text is no JSON. */
  async get<T = unknown>(key: string): Promise<T | null> {
    if (await secureStore.exists(key)) return parse(await secureStore.getString(key));
    if (!(await olderSecureStore.exists(key))) return null;
    const value = parse<T>(await olderSecureStore.getString(key));
    // Not awaited: until it is written the older store answers the same.
    SecuredStore.set(key, value).catch(() => {});
    return value;
  },

  set: (key: string, value: unknown): Promise<void> => secureStore.setString(key, JSON.stringify(value)),

  /** Knows nothing of the older store; `get` does. */
  exists: (key: string): Promise<boolean> => secureStore.exists(key),

  // Both stores, or the next read would bring the older copy back.
  async remove(key: string): Promise<void> {
    await Promise.all([secureStore.remove(key), olderSecureStore.remove(key)]);
  },
  async clear(): Promise<void> {
    await Promise.all([secureStore.clear(), olderSecureStore.clear()]);
  },
};

const parse = <T>(text: string | null): T | null => (text === null ? null : JSON.parse(text));
