import { create } from 'zustand';
import { EventLogger } from '../../../core/logging/EventLogger';
import { callState } from '../../../platform/callState';
import type { Unsubscribe } from '../../../platform/Unsubscribe';

/**
 * `isVisible` is true during a phone call, because the app then shows a warning. The launch screen updates this store
 * as long as the app runs.
 */
export const useCallStateStore = create<{ isVisible: boolean }>()(() => ({ isVisible: false }));

const inCall = ['Call_Already_Connected', 'Call_Connected'];

export function processCallDetection(): Unsubscribe {
  const stop = callState.onChange((state) => {
    useCallStateStore.setState({ isVisible: inCall.includes(state) });
    EventLogger.actionEvent({ action: state, pageName: 'FirstScreen' });
  });
  callState.checkAndSendInitialCallStatus();
  return stop;
}
