import { useState } from 'react';

/**
 * Time in milliseconds during which a new step ignores presses, because they may have been meant for the previous step.
 */
const IGNORE_PRESSES_MS = 400;

/** Returns a wrapper for press handlers that ignores presses right after the component has appeared. */
export function useMeantPress() {
  const [shownAt] = useState(Date.now);
  return (press: () => void) => () => {
    if (Date.now() - shownAt > IGNORE_PRESSES_MS) press();
  };
}
