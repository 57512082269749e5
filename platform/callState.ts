import { onDeviceEvent, optionalNativeModule } from './optionalNativeModule';
import type { Unsubscribe } from './Unsubscribe';

/** Android: tells when the customer is on a phone call. A build without the module tells nothing. */
export interface CallState {
  /** Has the present state told to the listeners. */
  checkAndSendInitialCallStatus(): void;
  onChange(fn: (state: string) => void): Unsubscribe;
}

const MODULE = 'CallDetect';

export const callState: CallState = {
  checkAndSendInitialCallStatus: () =>
    optionalNativeModule<Pick<CallState, 'checkAndSendInitialCallStatus'>>(
      MODULE,
    )?.checkAndSendInitialCallStatus(),
  onChange: (fn) => onDeviceEvent(MODULE, 'CallDetect', fn),
};
