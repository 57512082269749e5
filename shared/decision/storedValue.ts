import { keyValueStore } from '../../platform/keyValueStore';

/** A text that the phone keeps, or null where there is none. */
export async function getStoredValue(key: string): Promise<string | null> {
  try {
    return (await keyValueStore.get(key)) || null;
  } catch {
    return null;
  }
}

/** False where nothing was stored: the phone can't, or there is nothing to store. */
export async function setStoredValue(key: string, value: string): Promise<boolean> {
  if (!key || !value) return false;
  try {
    await keyValueStore.set(key, value);
    return true;
  } catch {
    return false;
  }
}
