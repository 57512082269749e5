/*
 * Keeps two separate stores in one `localStorage` by giving each a name prefix. The full entry
 * name also goes to `cipher`, so sealing and opening must use the same one.
 */
import { cipher } from './cipher.web';
import type { SecureStore } from './secureStore';

/**
 * Stores encrypted texts in `localStorage`, because browsers have no secure storage. Scripts can't read the encryption
 * key.
 */
function createStore(name: string): SecureStore {
  const prefix = `${name}.`;
  return {
    exists: async (key) => localStorage.getItem(prefix + key) !== null,
    async getString(key) {
      const kept = localStorage.getItem(prefix + key);
      return kept === null ? null : cipher.open(kept, prefix + key);
    },
    setString: async (key, text) => localStorage.setItem(prefix + key, await cipher.seal(text, prefix + key)),
    remove: async (key) => localStorage.removeItem(prefix + key),
    async clear() {
      // `Object.keys` returns a fixed list, so removing entries during the loop skips none.
      for (const key of Object.keys(localStorage)) if (key.startsWith(prefix)) localStorage.removeItem(key);
    },
  };
}

export const secureStore = createStore('secure');
export const olderSecureStore = createStore('older-secure');
