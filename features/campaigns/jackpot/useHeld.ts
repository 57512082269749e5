import { useState } from 'react';

/** The value as it was when `isHeld` began, and as it is otherwise. */
export function useHeld<Value>(value: Value, isHeld: boolean): Value {
  const [held, setHeld] = useState(value);
  if (!isHeld && !Object.is(held, value)) setHeld(value);
  return isHeld ? held : value;
}
