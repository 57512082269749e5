import { keyValueStore } from '../../../platform/keyValueStore';

const KEY = 'sim-permission';

/**
 * Stores whether the customer has allowed the app to read the SIM cards. Call this function after each successful SIM
 * verification.
 */
export const keepSimPermission = (isGranted: boolean): Promise<void> =>
  keyValueStore.set(KEY, isGranted ? 'granted' : 'refused');

export const wasSimBoundUnseen = async (): Promise<boolean> => (await keyValueStore.get(KEY)) === 'refused';
