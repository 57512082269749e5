/** Unencrypted storage that stays when the app closes. Don't store secrets here. */
export interface KeyValueStore {
  get(key: string): Promise<string | null>;
  set(key: string, text: string): Promise<void>;
  remove(key: string): Promise<void>;
}

// Imports the library at the first call, because the import throws if the build doesn't contain the library's native
// module.
const load = async () => (await import('@react-native-async-storage/async-storage')).default;

export const keyValueStore: KeyValueStore = {
  get: async (key) => (await load()).getItem(key),
  set: async (key, text) => (await load()).setItem(key, text),
  remove: async (key) => (await load()).removeItem(key),
};
