/*
 * Starts the verification once on mount, then watches `uiState` to log the outcome and to tell the
 * parent about a success. The two dialogs take no props, because they work on the same store.
 */
import { useEffect } from 'react';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useStableCallback } from '../../../ui/forms/useStableCallback';
import { SimModal } from './SimModal';
import { SimVerificationInfo } from './SimVerificationInfo';
import { useSimVerification } from './useSimVerification';

/**
 * A state without an entry, such as LOADING, gives undefined, so the effect below logs nothing for
 * it.
 */
const ends: Readonly<Record<string, string>> = { SUCCESS: 'Success', ERROR: 'Failure' };

/** Starts the SIM verification and shows its dialogs. `SimProgress` shows the progress. */
export function SimVerification({ onSuccess }: { onSuccess?: () => void }) {
  const uiState = useSimVerification((state) => state.uiState);
  const tellSuccess = useStableCallback(onSuccess);
  useEffect(() => {
    useSimVerification.getState().startVerification();
  }, []);
  useEffect(() => {
    const status = ends[uiState];
    if (status)
      EventLogger.actionEvent({ pageName: 'SimVerificationModal', action: 'UPI_SIM_BIND_Status', status });
    if (uiState === 'SUCCESS') tellSuccess();
  }, [uiState, tellSuccess]);
  return (
    <>
      <SimModal />
      <SimVerificationInfo />
    </>
  );
}
