import { useState } from 'react';

/** The value, or the last one that there was: a sheet shows it on its way out. */
export function useLastNonNull<T>(value: T | null): T | null {
  const [last, setLast] = useState(value);
  if (value !== null && value !== last) setLast(value);
  return value ?? last;
}
