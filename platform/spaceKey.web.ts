import type { KeyboardEvent } from 'react';
import type { spaceKey as contract } from './spaceKey';

// In a browser, the space key presses buttons without extra code. On other elements, it would scroll the page.
export const spaceKey: typeof contract = (press) => ({
  onKeyDown(event: KeyboardEvent) {
    if (event.key !== ' ' || event.target !== event.currentTarget) return;
    event.preventDefault();
    if (!event.repeat) press?.();
  },
});
