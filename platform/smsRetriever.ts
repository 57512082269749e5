import { onDeviceEvent, requireNativeModule } from './optionalNativeModule';
import type { Unsubscribe } from './Unsubscribe';

/** Receives the next SMS that is addressed to the app, on Android. This needs no SMS permission. */
export interface SmsRetriever {
  /** Waits for one SMS. Rejects if the phone or this build doesn't have the service. */
  start(): Promise<void>;
  onMessage(fn: (message: string) => void): Unsubscribe;
}

const MODULE = 'SmsRetriever';

export const smsRetriever: SmsRetriever = {
  start: async () => requireNativeModule<Pick<SmsRetriever, 'start'>>(MODULE).start(),
  onMessage: (fn) => onDeviceEvent(MODULE, 'SmsRetrieved', fn),
};
