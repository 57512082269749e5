import { shell } from './shell';
import type { Unsubscribe } from './Unsubscribe';

/**
 * Calls `fn` each time the app returns from the background, for example from the phone's settings. `awayMs` is the time
 * in the background, in milliseconds.
 */
export function onForeground(fn: (awayMs: number) => void): Unsubscribe {
  let before: string | undefined;
  let leftAt = 0;
  return shell.onAppState((state) => {
    // Skips "inactive", which iOS reports between "background" and "active".
    if (state === 'inactive') return;
    if (state === 'background') leftAt = Date.now();
    // Uses `Math.abs`, because the phone's clock may have been set back meanwhile. `performance.now` isn't used, because
    // it stands still while an Android phone sleeps.
    if (before === 'background' && state === 'active') fn(Math.abs(Date.now() - leftAt));
    before = state;
  });
}
