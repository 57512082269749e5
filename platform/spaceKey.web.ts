import type { KeyboardEvent } from 'react';
import type { spaceKey as contract } from './spaceKey';

// Browsers press a focused button with the space key by themselves. On other elements, the space key would scroll the
// page.
export const spaceKey: typeof contract = (press) => ({
  onKeyDown(event: KeyboardEvent) {
    if (event.key !== ' ' || event.target !== event.currentTarget) return;
    event.preventDefault();
    if (!event.repeat) press?.();
  },
});
