import { type ComponentType, useLayoutEffect, useState } from 'react';
import type { ScreenLoader } from '../core/navigation/Routes';

/**
 * Creates a component for a page whose code is loaded when the page opens for the first time. Doesn't use `React.lazy`,
 * because `React.lazy` can delay loaded content by up to 300 ms to avoid flickering placeholders.
 */
export function lazyScreen(load: ScreenLoader): ComponentType {
  let Screen: ComponentType | undefined;

  return function LazyScreen() {
    const [, redraw] = useState({});
    // Unlike `useEffect`, a layout effect starts to load the code before the first paint.
    useLayoutEffect(() => {
      if (Screen) return;
      let isOpen = true;
      load().then(
        (module) => {
          Screen = module.default;
          if (isOpen) redraw({});
        },
        (error) => {
          // `fail` throws the error while React renders, because `ScreenBoundary` doesn't catch errors of promises.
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
