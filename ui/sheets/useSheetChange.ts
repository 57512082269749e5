import { useRef, useState } from 'react';

/**
 * Runs the request of a sheet that changes a setting. The customer can close the sheet while the request is running,
 * and start the next change without waiting.
 */
export function useSheetChange() {
  const awaited = useRef<object>(undefined);
  const [isBusy, setIsBusy] = useState(false);

  /** Call this function when the sheet closes. The request itself continues. */
  const forget = () => {
    awaited.current = undefined;
    setIsBusy(false);
  };

  /**
   * Runs a change, and returns true if the sheet is still open afterwards. A second press during the change is ignored.
   */
  async function run(change: () => Promise<unknown>): Promise<boolean> {
    if (awaited.current) return false;
    const own = {};
    awaited.current = own;
    setIsBusy(true);
    await change();
    if (awaited.current !== own) return false;
    forget();
    return true;
  }

  return { isBusy, run, forget };
}
