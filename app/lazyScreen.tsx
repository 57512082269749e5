import { type ComponentType, useLayoutEffect, useState } from 'react';
import type { ScreenLoader } from '../core/navigation/Routes';

/**
 * A screen whose code loads when it is first opened. React's own `lazy` holds what has loaded back for up to
 * 300 ms, so that placeholders don't flicker; a screen has none, and each one on the way would take that long.
 */
export function lazyScreen(load: ScreenLoader): ComponentType {
  let Screen: ComponentType | undefined;

  return function LazyScreen() {
    const [, redraw] = useState({});
    // Asked for before anything is painted: until it is there, there is nothing to see.
    useLayoutEffect(() => {
      if (Screen) return;
      let isOpen = true;
      load().then(
        (module) => {
          Screen = module.default;
          if (isOpen) redraw({});
        },
        (error) => {
          // Thrown while drawing, it reaches the screen's boundary.
          const fail = () => {
            throw error;
          };
          if (isOpen) redraw(fail);
        },
      );
      return () => {
        isOpen = false;
      };
    }, []);
    return Screen ? <Screen /> : null;
  };
}
