import type { SecureStoreOptions } from 'expo-secure-store';

/** Small secrets of this device: encrypted, never in a backup. */
export interface SecureStore {
  exists(key: string): Promise<boolean>;
  getString(key: string): Promise<string | null>;
  setString(key: string, text: string): Promise<void>;
  remove(key: string): Promise<void>;
  clear(): Promise<void>;
}

/** The system can't list what a store holds, so clearing needs the names. Add each new key here. */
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
];

const load = () => import('expo-secure-store');

function createStore(keychainService: string): SecureStore {
  // A message may start the app while the phone is locked.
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

/** Where earlier versions of the app kept the same keys. */
export const olderSecureStore = createStore('quorvel');
