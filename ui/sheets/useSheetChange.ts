import { useRef, useState } from 'react';

/**
 * Runs the request of a sheet in which the customer changes a setting. The customer can close the sheet while the
 * request is running, open it again and change the setting again.
 */
export function useSheetChange() {
  const awaited = useRef<object>(undefined);
  const [isBusy, setIsBusy] = useState(false);

  /** Stops waiting for the running request, without cancelling it. Call this function when the sheet closes. */
  const forget = () => {
    awaited.current = undefined;
    setIsBusy(false);
  };

  /**
   * Runs the request of a change. Returns true if the sheet is still open afterwards. Does nothing if another request
   * is running.
   */
  async function run(change: () => Promise<unknown>): Promise<boolean> {
    if (awaited.current) return false;
    const own = {};
    awaited.current = own;
    setIsBusy(true);
    try {
      await change();
      return awaited.current === own;
    } finally {
      if (awaited.current === own) forget();
    }
  }

  return { isBusy, run, forget };
}
