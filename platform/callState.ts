import { onDeviceEvent, optionalNativeModule } from './optionalNativeModule';
import type { Unsubscribe } from './Unsubscribe';

/** Reports the state of phone calls, on Android only. Without the native module, nothing is reported. */
export interface CallState {
  /** Sends the current call state to the listeners of `onChange`. */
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
