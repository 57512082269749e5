import type { SecureStoreOptions } from 'expo-secure-store';

/** Encrypted storage for small secrets. Backups of the phone don't contain the stored values. */
export interface SecureStore {
  exists(key: string): Promise<boolean>;
  getString(key: string): Promise<string | null>;
  setString(key: string, text: string): Promise<void>;
  remove(key: string): Promise<void>;
  clear(): Promise<void>;
}

/** Names of all stored values. Add each new key here, because `clear` can only delete values by name. */
const secureKeys = [
  ...[
    'TOKEN_OBJECT',
    'APP_PIN_SET',
    'custNo',
    'ownerSeal',
    'customerProduct',
    'iosInstanceId',
    'UPI',
    'UPI_STATUS',
  ],
  ...['applicationDrafts', 'pendingOrders', 'pendingRents', 'pendingLoans', 'pendingDeposits'],
  ...['pendingRepayments', 'pendingUpiPayments', 'pendingOlderUpiPayments'],
  ...['unlockedVISA', 'unlockedMASTER_CARD', 'unlockedRUPAY'],
];

const load = () => import('expo-secure-store');

function createStore(keychainService: string): SecureStore {
  // Values can be read while the phone is locked, because a push message may start the app at that time.
  const options = async (): Promise<SecureStoreOptions> => ({
    keychainService,
    keychainAccessible: (await load()).AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
  });
  const store: SecureStore = {
    exists: async (key) => (await store.getString(key)) !== null,
    getString: async (key) => (await load()).getItemAsync(key, await options()),
    setString: async (key, text) => (await load()).setItemAsync(key, text, await options()),
    remove: async (key) => (await load()).deleteItemAsync(key, await options()),
    async clear() {
      await Promise.all(secureKeys.map(store.remove));
    },
  };
  return store;
}

export const secureStore = createStore('quorvel.secure');

/** Secure storage that earlier versions of the app used. */
export const olderSecureStore = createStore('quorvel');
