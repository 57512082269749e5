const DATABASE = 'quorvel';
const KEYS = 'keys';

const settled = <T>(request: IDBRequest<T>) =>
  new Promise<T>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

async function findOrMakeKey(): Promise<CryptoKey> {
  if (!globalThis.crypto?.subtle) throw new Error('Encryption needs localhost or HTTPS');
  const opening = indexedDB.open(DATABASE, 1);
  opening.onupgradeneeded = () => opening.result.createObjectStore(KEYS);
  const database = await settled(opening);
  try {
    // Creates the key before the IndexedDB transaction, because a transaction closes while the code awaits anything
    // else. If another browser tab has stored a key meanwhile, that key is used.
    const made = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
      'encrypt',
      'decrypt',
    ]);
    const keys = database.transaction(KEYS, 'readwrite').objectStore(KEYS);
    const known: CryptoKey | undefined = await settled(keys.get('secure'));
    if (known) return known;
    await settled(keys.put(made, 'secure'));
    return made;
  } finally {
    database.close();
  }
}

let key: Promise<CryptoKey> | undefined;

function theKey() {
  key ??= findOrMakeKey().catch((error) => {
    key = undefined;
    throw error;
  });
  return key;
}

const toText = (bytes: Uint8Array) => btoa(String.fromCharCode(...bytes));
const toBytes = (text: string) => Uint8Array.from(atob(text), (character) => character.charCodeAt(0));
const algorithm = (iv: Uint8Array<ArrayBuffer>, label: string) => ({
  name: 'AES-GCM',
  iv,
  additionalData: new TextEncoder().encode(label),
});

/**
 * Encrypts and decrypts texts with AES-GCM. The page can use the key but can't read it. `open` only decrypts a text
 * with the `label` that was used in `seal`, so an encrypted text can't be moved to another storage key.
 */
export const cipher = {
  async seal(text: string, label: string): Promise<string> {
    const iv = crypto.getRandomValues(new Uint8Array(12));
    const sealed = await crypto.subtle.encrypt(
      algorithm(iv, label),
      await theKey(),
      new TextEncoder().encode(text),
    );
    return `${toText(iv)}.${toText(new Uint8Array(sealed))}`;
  },
  async open(kept: string, label: string): Promise<string> {
    const [iv = '', sealed = ''] = kept.split('.');
    const text = await crypto.subtle.decrypt(algorithm(toBytes(iv), label), await theKey(), toBytes(sealed));
    return new TextDecoder().decode(text);
  },
};
