import { useRef, useState } from 'react';

/**
 * For a sheet that sets something. It can be closed while that is on its way, and the next change doesn't wait for it.
 */
export function useSheetChange() {
  const awaited = useRef<object>(undefined);
  const [isBusy, setIsBusy] = useState(false);

  /** Comes when the sheet closes: the change itself goes on. */
  const forget = () => {
    awaited.current = undefined;
    setIsBusy(false);
  };

  /** Returns whether the sheet has waited for it. A second tap is none. */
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
