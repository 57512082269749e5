/*
 * Passes key presses in the window to `fn`, except those in input elements or with Ctrl, Meta or
 * Alt.
 */
import type { Keys } from './keys';

export const keys: Keys = {
  onKey(fn) {
    const tell = (event: KeyboardEvent) => {
      if (event.target instanceof HTMLInputElement || event.ctrlKey || event.metaKey || event.altKey) return;
      fn(event.key);
    };
    window.addEventListener('keydown', tell);
    return () => window.removeEventListener('keydown', tell);
  },
};
