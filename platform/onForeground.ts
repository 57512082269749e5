import { shell } from './shell';
import type { Unsubscribe } from './Unsubscribe';

/** Calls `fn` each time the app returns from the background, for example from the phone's settings. */
export function onForeground(fn: () => void): Unsubscribe {
  let before: string | undefined;
  return shell.onAppState((state) => {
    // iOS reports "inactive" between "background" and "active".
    if (state === 'inactive') return;
    if (before === 'background' && state === 'active') fn();
    before = state;
  });
}
