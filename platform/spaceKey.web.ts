import type { KeyboardEvent } from 'react';
import type { spaceKey as contract } from './spaceKey';

// Only for elements that aren't buttons, because browsers already press a focused button with the space key.
// `preventDefault` stops the space key from scrolling the page.
export const spaceKey: typeof contract = (press) => ({
  onKeyDown(event: KeyboardEvent) {
    if (event.key !== ' ' || event.target !== event.currentTarget) return;
    event.preventDefault();
    if (!event.repeat) press?.();
  },
});
