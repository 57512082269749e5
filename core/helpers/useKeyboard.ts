import { useEffect, useState } from 'react';
import { shell } from '../../platform/shell';

/** The height of the on-screen keyboard, 0 while it is hidden. */
export function useKeyboard(): number {
  const [height, setHeight] = useState(0);
  useEffect(() => shell.onKeyboard(setHeight), []);
  return height;
}
