import { keyValueStore } from '../../../platform/keyValueStore';

const KEY = 'sim-permission';

/** Kept with each SIM card that was bound: whether its customer lets the app see the cards. */
export const keepSimPermission = (isGranted: boolean): Promise<void> =>
  keyValueStore.set(KEY, isGranted ? 'granted' : 'refused');

export const wasSimBoundUnseen = async (): Promise<boolean> => (await keyValueStore.get(KEY)) === 'refused';
