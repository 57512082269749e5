import { keyValueStore } from '../../../platform/keyValueStore';

const KEY = 'notifyEmiReason';

/** The phone's note that its customer wants to hear when the bill can become EMIs. */
export const notifyEmiReason = {
  isAskedFor: async (): Promise<boolean> => (await keyValueStore.get(KEY)) !== null,
  askFor: () => keyValueStore.set(KEY, 'true'),
  forget: () => void keyValueStore.remove(KEY).catch(() => {}),
};
