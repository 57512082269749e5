import { useState } from 'react';

/** Milliseconds. A step can appear right under a finger that was meant for what stood there before. */
const TOO_SOON = 400;

/** Lets a press on a step through once the customer can have seen what it does. */
export function useMeantPress() {
  const [shownAt] = useState(Date.now);
  return (press: () => void) => () => {
    if (Date.now() - shownAt > TOO_SOON) press();
  };
}
