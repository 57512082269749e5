import { useEffect, useRef } from 'react';
import { shell } from '../../platform/shell';

/** Calls each time the app comes back from behind another one, such as the system's settings. */
export function useOnForeground(onReturn: () => void): void {
  const newest = useRef(onReturn);
  useEffect(() => {
    newest.current = onReturn;
  });
  useEffect(() => {
    let before: string | undefined;
    return shell.onAppState((state) => {
      // iOS passes "inactive" on the way.
      if (state === 'inactive') return;
      if (before === 'background' && state === 'active') newest.current();
      before = state;
    });
  }, []);
}
