import { keyValueStore } from '../../../platform/keyValueStore';

const KEY = 'notifyEmiReason';

/** Remembers on the phone that the customer wants a notification when the bill can be converted to EMIs. */
export const notifyEmiReason = {
  isAskedFor: async (): Promise<boolean> => (await keyValueStore.get(KEY)) !== null,
  askFor: () => keyValueStore.set(KEY, 'true'),
  forget: () => void keyValueStore.remove(KEY).catch(() => {}),
};
