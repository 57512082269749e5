/*
 * Runs both browser stores with Node's real Web Crypto on simulated storage. The test writes
 * through the stores, then inspects the raw `localStorage` texts and the kept key.
 */
import { olderSecureStore, secureStore } from './secureStore.web';

/** Simulates the parts of IndexedDB and `localStorage` that the store uses. */
function installBrowserStorage() {
  const kept = new Map<string, unknown>();
  const request = (result?: unknown) => {
    const made: { result: unknown; onsuccess?: () => void } = { result };
    // Answers later, because the caller can set `onsuccess` only after it has received the
    // request.
    setTimeout(() => made.onsuccess?.());
    return made;
  };
  const keys = {
    get: (name: string) => request(kept.get(name)),
    put: (key: unknown, name: string) => request(kept.set(name, key)),
  };
  const database = { transaction: () => ({ objectStore: () => keys }), close() {} };
  const plain: Record<string, string> = {};
  const methods = {
    getItem: (name: string) => plain[name] ?? null,
    setItem: (name: string, text: string) => Object.assign(plain, { [name]: text }),
    removeItem: (name: string) => delete plain[name],
  };
  // Finds the methods by name, while `Object.keys` lists only the stored entries, as `clear`
  // needs.
  const localStorage = new Proxy(plain, {
    get: (_, name) => Reflect.get(methods, name) ?? Reflect.get(plain, name),
  });
  Object.assign(globalThis, { indexedDB: { open: () => request(database) }, localStorage });
  Object.defineProperty(globalThis, 'crypto', {
    value: require('node:crypto').webcrypto,
    configurable: true,
  });
  return { plain, kept };
}

test('in a browser, secrets are stored encrypted, and scripts can’t read the encryption key', async () => {
  const { plain, kept } = installBrowserStorage();
  await secureStore.setString('TOKEN_OBJECT', '{"authToken":"secret-1"}');
  await olderSecureStore.setString('TOKEN_OBJECT', 'older');

  expect(await secureStore.getString('TOKEN_OBJECT')).toBe('{"authToken":"secret-1"}');
  expect(await olderSecureStore.getString('TOKEN_OBJECT')).toBe('older');
  // The quote after `older` matters: the entry name `older-secure.TOKEN_OBJECT` may contain the
  // word, but no stored text may end with it.
  expect(JSON.stringify(plain)).not.toMatch(/secret|authToken|older"/);
  // Both stores share one key, so exactly one is kept.
  expect([...kept.values()]).toEqual([expect.objectContaining({ extractable: false })]);

  // A ciphertext can't be decrypted under another name.
  const [sealed = ''] = Object.values(plain);
  // Copies the first stored text, that of `secure.TOKEN_OBJECT`, to another name.
  plain['secure.APP_PIN_SET'] = sealed;
  await expect(secureStore.getString('APP_PIN_SET')).rejects.toThrow();

  await secureStore.clear();
  expect(await secureStore.exists('TOKEN_OBJECT')).toBe(false);
  // `older-secure.TOKEN_OBJECT` doesn't start with `secure.`, so it survives.
  expect(await olderSecureStore.exists('TOKEN_OBJECT')).toBe(true);
});
