import { keyValueStore } from '../../platform/keyValueStore';

/** Returns a text from the phone's storage. Null if the text is missing or can't be read. */
export async function getStoredValue(key: string): Promise<string | null> {
  try {
    return (await keyValueStore.get(key)) || null;
  } catch {
    return null;
  }
}

/** Stores a text on the phone. Returns false if the key or the text is empty, or if storing failed. */
export async function setStoredValue(key: string, value: string): Promise<boolean> {
  if (!key || !value) return false;
  try {
    await keyValueStore.set(key, value);
    return true;
  } catch {
    return false;
  }
}
