import type { KeyboardEvent } from 'react';
import type { spaceKey as contract } from './spaceKey';

// By itself the space key presses only buttons here, and scrolls the page on everything else.
export const spaceKey: typeof contract = (press) => ({
  onKeyDown(event: KeyboardEvent) {
    if (event.key !== ' ' || event.target !== event.currentTarget) return;
    event.preventDefault();
    if (!event.repeat) press?.();
  },
});
