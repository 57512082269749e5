/*
 * Passes changes of the phone's call state on to the store and the event log until the returned
 * function is called.
 */
import { EventLogger } from '../../../core/logging/EventLogger';
import { callState } from '../../../platform/callState';
import type { Unsubscribe } from '../../../platform/Unsubscribe';
import { useCallStateStore } from '../guards/useCallStateStore';

const inCall = ['Call_Already_Connected', 'Call_Connected'];

/** Keeps the store of `CallWarning` up to date. */
export function processCallDetection(): Unsubscribe {
  const stop = callState.onChange((state) => {
    useCallStateStore.setState({ isVisible: inCall.includes(state) });
    EventLogger.actionEvent({ action: state, pageName: 'FirstScreen' });
  });
  // Comes after `onChange`, because a status sent earlier would find no listener.
  callState.checkAndSendInitialCallStatus();
  return stop;
}
