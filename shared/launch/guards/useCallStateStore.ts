import { create } from 'zustand';
import { EventLogger } from '../../../core/logging/EventLogger';
import { callState } from '../../../platform/callState';
import type { Unsubscribe } from '../../../platform/Unsubscribe';

/** `isVisible` is true while the phone is in a call. The launch screen updates the store as long as the app runs. */
export const useCallStateStore = create<{ isVisible: boolean }>()(() => ({ isVisible: false }));

const inCall = ['Call_Already_Connected', 'Call_Connected'];

/** Listens to calls and returns a function that stops listening. */
export function processCallDetection(): Unsubscribe {
  const stop = callState.onChange((state) => {
    useCallStateStore.setState({ isVisible: inCall.includes(state) });
    EventLogger.actionEvent({ action: state, pageName: 'FirstScreen' });
  });
  callState.checkAndSendInitialCallStatus();
  return stop;
}
