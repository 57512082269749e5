/*
 * Runs the SIM verification and shows its loading, success, failure or exhausted view. The state
 * lives in useSimVerification; mounting starts the verification and an effect reacts to its
 * outcome. In the full setup a success stays visible for a while and then opens the next step,
 * whereas with onlySimVerification the parent takes over through onSuccess.
 */
import { useEffect } from 'react';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNewest } from '../../../ui/forms/useNewest';
import { getVpaAccounts } from '../bridge/linkedAccounts';
import { useQuorvelUpi } from '../useQuorvelUpi';
import { Loader } from './Loader';
import { SimModal } from './SimModal';
import { SimVerificationInfo } from './SimVerificationInfo';
import { StepFailed } from './StepFailed';
import { Success } from './Success';
import { usePinSet } from './usePinSet';
import { useSimVerification } from './useSimVerification';

interface SimVerificationProps {
  /**
   * Called as soon as the verification succeeds, before the success view has been shown for its
   * full time.
   */
  onSuccess?: () => void;
  /** No attempt is left. */
  onError?: () => void;
  /** Without the rest of the set-up: whoever shows it goes on by itself. */
  onlySimVerification?: boolean;
}

const pageName = 'SimVerificationModal';
const SUCCESS_MS = 3000;

function openNextStep(): void {
  const { isReactivated } = useSimVerification.getState();
  // A reactivated UPI ID needs no account linking. Its result is stored before the step changes,
  // so that PinSet finds it on mount. Without linked accounts the vpa is undefined.
  if (isReactivated) usePinSet.getState().finish({ vpa: getVpaAccounts()[0]?.vpa });
  useQuorvelUpi.getState().changeState({ setupUiState: isReactivated ? 'PIN_SET' : 'ACCOUNT_LINKING' });
}

/** Binds this phone to the customer's registered number. */
export function SimVerification({ onSuccess, onError, onlySimVerification = false }: SimVerificationProps) {
  const uiState = useSimVerification((state) => state.uiState);
  // The effect below depends on this function, so its identity must stay the same between renders.
  // Otherwise each render would log the status again and restart the timer.
  const tellSuccess = useNewest(onSuccess);
  useEffect(() => {
    useSimVerification.getState().startVerification();
  }, []);
  useEffect(() => {
    // Only these two states are logged as results; LOADING and SIM_BINDING_EXHAUSTED find no entry
    // and send no event.
    const end = { SUCCESS: 'Success', ERROR: 'Failure' }[uiState as string];
    if (end) EventLogger.actionEvent({ pageName, action: 'UPI_SIM_BIND_Status', status: end });
    if (uiState !== 'SUCCESS') return;
    tellSuccess();
    if (onlySimVerification) return;
    const timer = setTimeout(openNextStep, SUCCESS_MS);
    // Leaving within the three seconds cancels the timer, so the setup step does not change behind
    // the customer's back.
    return () => clearTimeout(timer);
  }, [uiState, tellSuccess, onlySimVerification]);

  return (
    <>
      {uiState === 'LOADING' && (
        <Loader
          title="Verifying SMS"
          subTitle="We are verifying your registered number. Keep your Quorvel app open during registration and don't switch apps."
        />
      )}
      {uiState === 'SUCCESS' && !onlySimVerification && (
        <Success
          title="SIM Verification Successful"
          subTitle="Your SIM card is successfully linked to your app."
        />
      )}
      {uiState === 'ERROR' && <Failed />}
      {uiState === 'SIM_BINDING_EXHAUSTED' && (
        <StepFailed
          title="Number of Attempts Exhausted"
          subTitle={
            'You have exhausted the maximum number of attempts for SIM verification.\nPlease wait for 24 hours before attempting again.'
          }
          actionButton={{ text: 'Okay', onPress: onError }}
        />
      )}
      <SimModal />
      <SimVerificationInfo />
    </>
  );
}

function Failed() {
  const { errorMessage, startVerification } = useSimVerification();
  // Logs the retry and then calls the same action as the mount, so a new attempt takes the same
  // path through the states as the first.
  const retry = () => {
    EventLogger.actionEvent({ pageName, action: 'UPI_SIM_BIND_RETRY' });
    startVerification();
  };
  return (
    <StepFailed
      title="SIM Verification Failed"
      subTitle={errorMessage}
      actionButton={{ text: 'Retry Verification', onPress: retry }}
    />
  );
}
