import { useState } from 'react';

/**
 * Returns the value, or the previous value if the value is null. With this hook, a sheet keeps its content during the
 * closing animation.
 */
export function useLastNonNull<T>(value: T | null): T | null {
  const [last, setLast] = useState(value);
  if (value !== null && value !== last) setLast(value);
  return value ?? last;
}
