import { cipher } from './cipher.web';
import type { SecureStore } from './secureStore';

/** The browser has no secure store: the page keeps ciphertext, under a key that can't leave the browser. */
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
      for (const key of Object.keys(localStorage)) if (key.startsWith(prefix)) localStorage.removeItem(key);
    },
  };
}

export const secureStore = createStore('secure');
export const olderSecureStore = createStore('older-secure');
