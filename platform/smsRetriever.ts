import { onDeviceEvent, requireNativeModule } from './optionalNativeModule';
import type { Unsubscribe } from './Unsubscribe';

/** Android hands the app the next SMS that is meant for it, without a permission for all the others. */
export interface SmsRetriever {
  /** Waits for one message. Rejects where the phone or the build has no such service. */
  start(): Promise<void>;
  onMessage(fn: (message: string) => void): Unsubscribe;
}

const MODULE = 'SmsRetriever';

export const smsRetriever: SmsRetriever = {
  start: async () => requireNativeModule<Pick<SmsRetriever, 'start'>>(MODULE).start(),
  onMessage: (fn) => onDeviceEvent(MODULE, 'SmsRetrieved', fn),
};
