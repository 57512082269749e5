import { useContext, useEffect, useState } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { os } from '../../platform/os';
import { shell } from '../../platform/shell';

/**
 * How far the on-screen keyboard reaches above the phone's own bar, 0 while it is hidden. What keeps clear of that bar
 * does so with the keyboard too.
 */
export function useKeyboard(): number {
  const [height, setHeight] = useState(0);
  const bar = useContext(SafeAreaInsetsContext)?.bottom ?? 0;
  useEffect(() => shell.onKeyboard(setHeight), []);
  // Android leaves its bar out already.
  return os.name === 'ios' ? Math.max(height - bar, 0) : height;
}
