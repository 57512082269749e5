import { useState } from 'react';

/**
 * Time in milliseconds during which a new step ignores presses, because the customer may have meant the previous step.
 */
const IGNORE_PRESSES_MS = 400;

/** Returns a wrapper for press handlers. The wrapped handler ignores presses right after the component has appeared. */
export function useMeantPress() {
  // Doesn't use `Date.now`, because the phone's clock may be set back meanwhile.
  const [shownAt] = useState(() => performance.now());
  return (press: () => void) => () => {
    if (performance.now() - shownAt > IGNORE_PRESSES_MS) press();
  };
}
