import { useState } from 'react';

/**
 * Returns the value, or the last value that wasn't null. Sheets use this to keep their content during the closing
 * animation.
 */
export function useLastNonNull<T>(value: T | null): T | null {
  const [last, setLast] = useState(value);
  if (value !== null && value !== last) setLast(value);
  return value ?? last;
}
