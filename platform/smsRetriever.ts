import { onDeviceEvent, requireNativeModule } from './optionalNativeModule';
import type { Unsubscribe } from './Unsubscribe';

/** Receives the next SMS with this app's hash, on Android only. This needs no SMS permission. */
export interface SmsRetriever {
  /** Starts listening for one SMS. Rejects if the phone or this build doesn't support this. */
  start(): Promise<void>;
  onMessage(fn: (message: string) => void): Unsubscribe;
}

const MODULE = 'SmsRetriever';

export const smsRetriever: SmsRetriever = {
  start: async () => requireNativeModule<Pick<SmsRetriever, 'start'>>(MODULE).start(),
  onMessage: (fn) => onDeviceEvent(MODULE, 'SmsRetrieved', fn),
};
