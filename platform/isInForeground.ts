import { os } from './os';
import { shell } from './shell';
import type { Unsubscribe } from './Unsubscribe';

/**
 * Returns true if the customer sees the app. On iOS, this includes the state "inactive", because the app is still
 * visible behind the Control Centre or Face ID.
 */
export function isInForeground(): boolean {
  const state = shell.appState();
  return state === 'active' || (os.name === 'ios' && state === 'inactive');
}

/**
 * Calls `fn` once: immediately if the app is in the foreground, otherwise when it returns to the foreground. Use this
 * function to show a biometric prompt, because a prompt that is requested in the background never appears and its
 * promise never settles.
 */
export function onceInForeground(fn: () => void): Unsubscribe {
  let isDone = false;
  const callOnce = () => {
    if (isDone || !isInForeground()) return;
    isDone = true;
    fn();
  };
  callOnce();
  return shell.onAppState(callOnce);
}
