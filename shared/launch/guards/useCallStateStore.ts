import { create } from 'zustand';
import { EventLogger } from '../../../core/logging/EventLogger';
import { callState } from '../../../platform/callState';
import type { Unsubscribe } from '../../../platform/Unsubscribe';

/** Whether the phone is in a call; the launch screen keeps it up to date for as long as the app runs. */
export const useCallStateStore = create<{ isVisible: boolean }>()(() => ({ isVisible: false }));

const inCall = ['Call_Already_Connected', 'Call_Connected'];

/** Follows the phone; returns how to stop. */
export function processCallDetection(): Unsubscribe {
  const stop = callState.onChange((state) => {
    useCallStateStore.setState({ isVisible: inCall.includes(state) });
    EventLogger.actionEvent({ action: state, pageName: 'FirstScreen' });
  });
  callState.checkAndSendInitialCallStatus();
  return stop;
}
