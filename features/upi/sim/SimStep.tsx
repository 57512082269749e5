/*
 * Runs the SIM verification as a step of the setup and moves on by itself once it has succeeded.
 * `SimVerification` starts the process, `SimProgress` shows how it goes, and this component
 * watches the same store for SUCCESS.
 */
import { useEffect } from 'react';
import { getVpaAccounts } from '../../../shared/upi/bridge/linkedAccounts';
import { useQuorvelUpi } from '../../../shared/upi/useQuorvelUpi';
import { usePinSet } from '../setup/usePinSet';
import { SimProgress } from './SimProgress';
import { SimVerification } from './SimVerification';
import { useSimVerification } from './useSimVerification';

const SUCCESS_MS = 3000;

function openNextStep(): void {
  // Read when the timer fires. With a restored account, the PIN step is finished with the first
  // account's UPI ID and the setup jumps to PIN_SET. Otherwise, it goes on to ACCOUNT_LINKING.
  const { isReactivated } = useSimVerification.getState();
  if (isReactivated) usePinSet.getState().finish({ vpa: getVpaAccounts()[0]?.vpa });
  useQuorvelUpi.getState().changeState({ setupUiState: isReactivated ? 'PIN_SET' : 'ACCOUNT_LINKING' });
}

/** Verifies the SIM with the registered number. This is the first step of the setup. */
export function SimStep({ leave }: { leave: () => void }) {
  const isVerified = useSimVerification((state) => state.uiState === 'SUCCESS');
  useEffect(() => {
    if (!isVerified) return;
    const timer = setTimeout(openNextStep, SUCCESS_MS);
    // Stops the step change if the page closes or a new verification starts within the 3000 ms.
    return () => clearTimeout(timer);
  }, [isVerified]);
  return (
    <>
      <SimProgress onExhausted={leave} />
      <SimVerification />
    </>
  );
}
