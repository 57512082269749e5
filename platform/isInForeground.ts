import { os } from './os';
import { shell } from './shell';
import type { Unsubscribe } from './Unsubscribe';

/** Whether the customer has the app before them. An iPhone calls it "inactive" below the Control Centre or Face ID. */
export function isInForeground(): boolean {
  const state = shell.appState();
  return state === 'active' || (os.name === 'ios' && state === 'inactive');
}

/**
 * Calls `fn` once: now, or when the app next comes to the foreground. Use it to show a biometric prompt, because the
 * system never shows nor ends a prompt of an app in the background.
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
