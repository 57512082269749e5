/*
 * Turns the state of the SIM verification store into one of four views: a loader, a success
 * message, a failure with a retry, or a failure that only leads out. It starts nothing when it
 * mounts, so another component has to make the first call of `startVerification`. A retry calls
 * that same action, which resets the store and reads the SIMs again before the sheets open.
 */
import { EventLogger } from '../../../core/logging/EventLogger';
import { Loader } from '../setup/Loader';
import { StepFailed } from '../setup/StepFailed';
import { Success } from '../setup/Success';
import { useSimVerification } from './useSimVerification';

interface SimProgressProps {
  /** Called when the customer closes the message "Number of Attempts Exhausted". */
  onExhausted: () => void;
}

/** Shows the progress of the SIM verification. Empty until the SMS is sent. */
export function SimProgress({ onExhausted }: SimProgressProps) {
  const { uiState, errorMessage, startVerification } = useSimVerification();
  const retry = () => {
    EventLogger.actionEvent({ pageName: 'SimVerificationModal', action: 'UPI_SIM_BIND_RETRY' });
    startVerification();
  };
  switch (uiState) {
    case 'LOADING':
      return (
        <Loader
          title="Verifying SMS"
          subTitle="We are verifying your registered number. Keep your Quorvel app open during registration and don't switch apps."
        />
      );
    case 'SUCCESS':
      return (
        <Success
          title="SIM Verification Successful"
          subTitle="Your SIM card is successfully linked to your app."
        />
      );
    // Closing the sheet about the SMS sets only `uiState`, so `errorMessage` then still holds the
    // default text that `startVerification` put back.
    case 'ERROR':
      return (
        <StepFailed
          title="SIM Verification Failed"
          subTitle={errorMessage}
          actionButton={{ text: 'Retry Verification', onPress: retry }}
        />
      );
    case 'SIM_BINDING_EXHAUSTED':
      return (
        <StepFailed
          title="Number of Attempts Exhausted"
          subTitle={
            'You have exhausted the maximum number of attempts for SIM verification.\nPlease wait for 24 hours before attempting again.'
          }
          actionButton={{ text: 'Okay', onPress: onExhausted }}
        />
      );
    default:
      return null;
  }
}
