import { useContext, useEffect, useState } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { os } from '../../platform/os';
import { shell } from '../../platform/shell';

/** Returns the height of the on-screen keyboard without the bottom safe area, or 0 while the keyboard is hidden. */
export function useKeyboard(): number {
  const [height, setHeight] = useState(0);
  const bar = useContext(SafeAreaInsetsContext)?.bottom ?? 0;
  useEffect(() => shell.onKeyboard(setHeight), []);
  // On Android, the reported height already excludes the navigation bar.
  return os.name === 'ios' ? Math.max(height - bar, 0) : height;
}
