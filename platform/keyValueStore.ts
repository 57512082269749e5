/** Plain storage that outlives the app's process. Nothing secret goes here. */
export interface KeyValueStore {
  get(key: string): Promise<string | null>;
  set(key: string, text: string): Promise<void>;
  remove(key: string): Promise<void>;
}

// Loaded when first asked: merely importing it throws where its native side isn't linked.
const load = async () => (await import('@react-native-async-storage/async-storage')).default;

export const keyValueStore: KeyValueStore = {
  get: async (key) => (await load()).getItem(key),
  set: async (key, text) => (await load()).setItem(key, text),
  remove: async (key) => (await load()).removeItem(key),
};
