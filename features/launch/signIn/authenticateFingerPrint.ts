import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { EventLogger } from '../../../core/logging/EventLogger';
import { BiometricsError } from '../../../platform/biometrics';
import { os } from '../../../platform/os';
import { toast } from '../../../platform/toast';
import { hasBiometrics } from '../../../shared/launch/signIn/hasBiometrics';
import { recogniseOwner } from '../../../shared/launch/signIn/recogniseOwner';

type PromptOutcome =
  | 'recognised'
  | 'notRecognised'
  /** The customer must log in with the PIN. `fingerPrintEnabled` is true if they can try biometrics again. */
  | { fingerPrintEnabled: boolean; message: string | null };

const pageName = 'FingerPrintLogin';

/** Shows the phone's biometrics prompt. `onAttempt` is called after each failed attempt on Android. */
export async function authenticateFingerPrint(onAttempt: (message: string) => void): Promise<PromptOutcome> {
  if (!hasBiometrics()) return { fingerPrintEnabled: false, message: null };
  const isAndroid = os.name === 'android';
  const reportAttempt = ({ message }: Error) => {
    onAttempt(message);
    toast.show('Attempt Failed', 'long');
  };
  try {
    const isRecognised = await recogniseOwner({
      description: 'Log in with biometrics',
      onAttempt: isAndroid ? reportAttempt : undefined,
    });
    if (isRecognised) return 'recognised';
    toast.show('Attempt Failed', 'long');
    return 'notRecognised';
  } catch (error) {
    const { name, message } = error instanceof Error ? error : { name: 'Error', message: String(error) };
    const methodName = isAndroid ? 'authCurrent' : 'authenticateFingerPrint';
    EventLogger.errorEvent({ pageName, methodName, error });
    if (isAndroid) return { fingerPrintEnabled: canTryAgain(error), message };
    const event = { pageName, methodName, errorName: name, errorMessage: message };
    amplitudeLogEvent(amplitudeEvents.ACTION_TAKEN, event);
    return { fingerPrintEnabled: true, message };
  }
}

/**
 * Returns true if the customer can try biometrics again, for example after cancelling the prompt. Returns false if the
 * sensor is locked or doesn't work.
 */
const canTryAgain = (error: unknown) => !(error instanceof BiometricsError) || error.kind === 'other';
