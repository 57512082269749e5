/*
 * Maps the backend's status codes to the texts of the result page and chooses the page that
 * follows. The texts are fixed, while `getNextStep` reads the session and the remote configuration
 * at the time of the call, so the customer's flags must be in the session by then.
 */
import { remoteConfigValues } from '../../../core/config/remoteConfigValues';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';

interface SimStatus {
  title: string;
  subtitle: string;
  isSuccess?: boolean;
}

const tryAgain =
  'Please try again. SIM verification is essential to secure your device and access your card details.';
/**
 * Replaces the subtitle of a failed status if the backend allows no further attempt.
 */
export const attemptsExhausted =
  'You have exceeded the maximum number of attempts. Please try again after 24 hours';

/**
 * Keys are in upper case, so callers must convert the status first. An unknown status gives
 * undefined, which callers have to handle.
 */
export const simStatuses: Readonly<Record<string, SimStatus | undefined>> = {
  SUCCESS: {
    title: 'SIM Verification successful',
    subtitle: 'Your SIM card is successfully linked to your application',
    isSuccess: true,
  },
  FAILED: { title: 'SIM Verification Failed!', subtitle: tryAgain },
  EXPIRED: { title: 'SIM verification timed out', subtitle: tryAgain },
  PHONENUMBERMISMATCH: {
    title: 'SIM verification failed due to phone number mismatch',
    subtitle: tryAgain,
  },
  APP_TOGGLED: {
    title: 'SIM verification failed!',
    subtitle:
      "We couldn't complete SIM binding because the app was not active. Please keep the app open on your screen and try again.",
  },
  DEVICE_VERIFICATION_FAILED: { title: 'SIM verification failed!', subtitle: tryAgain },
};

/** Returns the page that opens after the SIM verification. */
export function getNextStep(): 'EmailSignIn' | 'DirectWelcome' | 'MobileNumberAppLock' {
  const { eligible, family } = GLOBAL_DATA;
  // `eligible` is null if the backend doesn't know whether the customer is eligible. `!eligible` would treat null like
  // false.
  if (eligible === true || (family === true && eligible === false)) return 'EmailSignIn';
  // An unset flag counts as closed, because only `true` opens the direct flow.
  return remoteConfigValues.isDirectFlowOpen === true ? 'DirectWelcome' : 'MobileNumberAppLock';
}
