/*
 * Refreshes the shared reissuance data when a component mounts and returns it only if it is a
 * metal card upgrade. The returned value comes from the shared data and not from the request, so
 * changes made elsewhere show up too.
 */
import { useEffect } from 'react';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { EventLogger } from '../../../core/logging/EventLogger';
import { type Reissuance, reissuance } from '../../../shared/fd/metalCard/reissuanceRequests';

/**
 * The type alone is enough, whatever the deficit. With another type, a deficit of 5000 passes if
 * `isMetalUpgrade` is true, while a missing deficit counts as 0 and fails.
 */
const isUpgrade = ({ type, deficitAmount = 0, isMetalUpgrade }: Reissuance) =>
  type === 'FD_METAL_UPGRADE' || (deficitAmount > 0 && isMetalUpgrade === true);

async function read(): Promise<void> {
  const log = { showMessage: false, funcName: 'getReissuance' };
  const { errorLog, errorTypes } = EventLogger;
  try {
    const offered = await reissuance.refetch();
    if (!offered || !isUpgrade(offered))
      errorLog({ ...log, type: errorTypes.API, respStatus: 200, fileName: 'getReissuance' });
  } catch (error) {
    if (!isSessionExpired(error))
      errorLog({ ...log, type: errorTypes.CATCH, error, fileName: 'MetalUpgrade' });
  }
}

/** Returns the metal card upgrade that is available to the customer, or undefined if there is none. */
export function useReissuance(): Reissuance | undefined {
  const offered = reissuance.useData(({ data }) => data);
  // `void` discards the promise, which React would otherwise take for a cleanup function.
  useEffect(() => void read(), []);
  return offered && isUpgrade(offered) ? offered : undefined;
}
