/*
 * Implements both storage interfaces with maps in memory, which are emptied whenever the phone is
 * reset.
 */
import type { KeyValueStore } from '../../platform/keyValueStore';
import type { SecureStore } from '../../platform/secureStore';
import { whenReset } from './phone';

function memory(): Map<string, string> {
  const values = new Map<string, string>();
  // The map is emptied and not replaced, because the functions of the store hold on to this one.
  whenReset(() => values.clear());
  return values;
}

export function memoryKeyValueStore(): KeyValueStore {
  const values = memory();
  return {
    // Null stands for a missing key only; a stored empty text comes back as it is.
    get: async (key) => values.get(key) ?? null,
    set: async (key, text) => void values.set(key, text),
    remove: async (key) => void values.delete(key),
  };
}

export function memorySecureStore(): SecureStore {
  const values = memory();
  return {
    exists: async (key) => values.has(key),
    getString: async (key) => values.get(key) ?? null,
    setString: async (key, text) => void values.set(key, text),
    remove: async (key) => void values.delete(key),
    clear: async () => values.clear(),
  };
}
