import { useState } from 'react';

/** Returns the current `value`. While `isHeld` is true, returns the value from before `isHeld` became true. */
export function useHeld<Value>(value: Value, isHeld: boolean): Value {
  const [held, setHeld] = useState(value);
  if (!isHeld && !Object.is(held, value)) setHeld(value);
  return isHeld ? held : value;
}
