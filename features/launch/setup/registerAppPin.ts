import { getRandomUUID } from '../../../core/helpers/getRandomUUID';
import { booleanAt, stringAt } from '../../../core/helpers/lookups';
import { postHogCapture } from '../../../core/logging/postHogCapture';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { API_URLS } from '../../../core/requests/API_URLS';
import { authSession } from '../../../core/session/authSession';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { SecuredStore } from '../../../core/storage/SecuredStore';
import { attribution } from '../../../platform/attribution';
import { os } from '../../../platform/os';
import { swipeSdk } from '../../../platform/swipeSdk';
import { toast } from '../../../platform/toast';
import { requestStep } from '../../../shared/launch/requestStep';
import { PHONE_IS_FULL, phoneTokens } from '../../../shared/launch/signIn/phoneTokens';
import { trustFingerprints } from '../../../shared/launch/signIn/recogniseOwner';
import { skipToUpiOf } from '../signIn/skipToUpiOf';
import { logNoAnswer, logRefusal, stepOf } from '../stepLogs';
import { keepCustomer } from './keepCustomer';

export interface PinChoice {
  pin: string;
  mobile: string;
  /** Token that the backend has sent to this phone during the current sign-up. */
  authToken: string;
  useBiometrics: boolean;
  /** True if an existing card holder sets a new PIN. Analytics doesn't count this as a new customer. */
  resetFlow: boolean;
}

/** The page to open next, or an error message if the customer can try again. */
type PinOutcome =
  { open: 'StatusScreen' | 'OpenDashboard' | 'MobileNumber' | 'ErrorScreen' } | { message: string };

const TRY_LATER = { message: 'Please try after some time' };
const UNAVAILABLE = { message: 'Service Unavailable' };

/**
 * Registers the app PIN, and biometrics if the customer has chosen them. Then stores the data for the next login.
 * "APP_PIN_SET" must be stored last, because it means that the sign-up is finished.
 */
export async function registerAppPin(choice: PinChoice): Promise<PinOutcome> {
  const step = stepOf('SetAppPin', 'setAppPin', API_URLS.set_app_pin);
  try {
    const { status, data, sessionId } = await requestStep(API_URLS.set_app_pin, {
      method: 'POST',
      body: secretOf('PIN', choice.pin, choice),
    });
    if (status === 201) {
      if (booleanAt('pinSet', data) !== true) return TRY_LATER;
      authSession.sessionId = sessionId;
      GLOBAL_DATA.skipToUpi = skipToUpiOf(data);
      // Uses the customer number from the SIM verification if the response doesn't contain one.
      return await finish(choice, stringAt('customerNo', data) ?? GLOBAL_DATA.customerNo[0]);
    }
    logRefusal(step, { responseStatus: status });
    if (status === 401) return { open: 'MobileNumber' };
    return status === 500 ? UNAVAILABLE : TRY_LATER;
  } catch (error) {
    logNoAnswer(step, error);
    sendErrorToFirebase(`Error in setAppPin in SetAppPin, ${error}`);
    return TRY_LATER;
  }
}

async function finish(choice: PinChoice, customerNo: string | null): Promise<PinOutcome> {
  const { authToken, mobile, useBiometrics, resetFlow } = choice;
  let stored = 'app pin';
  try {
    // Logs the previous customer of this phone out of the SDK for Swipe to Pay.
    if (os.name === 'android') await swipeSdk.logout().catch(() => {});
    await keepCustomer(customerNo, authToken);
    GLOBAL_DATA.customerNo[0] = customerNo;
    if (customerNo) postHogCapture.updateUserProperties({ mobileNo: mobile, customerNo });
    if (GLOBAL_DATA.eligible !== true && !resetFlow) attribution.event('Conversion_QVDApplicationStart');

    const biometrics = useBiometrics ? await registerBiometrics(choice) : null;
    if (!biometrics) return setAppPinInMemory('1');
    if ('message' in biometrics) return biometrics;
    stored = 'finger print pin';
    await phoneTokens.write({ authToken, fingerPrintPin: biometrics.secret });
    trustFingerprints();
  } catch (error) {
    sendErrorToFirebase(`Storing ${stored} in SetAppPin, ${error}`);
    toast.show(PHONE_IS_FULL, 'long');
    return { open: 'ErrorScreen' };
  }
  return setAppPinInMemory('2');
}

/**
 * Registers a secret for logins with biometrics. Returns null if biometrics don't work on this phone. The customer then
 * logs in with the PIN.
 */
async function registerBiometrics(
  choice: PinChoice,
): Promise<{ secret: string } | { message: string } | null> {
  const step = stepOf('SetAppPin', 'setFingerPrintBffCall', API_URLS.set_app_fingerprint);
  const secret = await getRandomUUID().catch(() => null);
  if (!secret) return null;
  try {
    const { status, data } = await requestStep(API_URLS.set_app_fingerprint, {
      method: 'POST',
      isOpen: false,
      body: secretOf('FINGERPRINT', secret, choice),
    });
    if (status !== 201) logRefusal(step, { isResponseSuccess: status });
    if (status === 500) return UNAVAILABLE;
    if (status !== 201 && status !== 401) return TRY_LATER;
    return status === 201 && booleanAt('pinSet', data) === true ? { secret } : null;
  } catch (error) {
    logNoAnswer(step, error);
    sendErrorToFirebase(`Error in setFingerPrintBffCall in SetAppPin, ${error}`);
    return TRY_LATER;
  }
}

const secretOf = (identifierType: 'PIN' | 'FINGERPRINT', pin: string, { mobile, authToken }: PinChoice) => ({
  appPin: { pin, identifierType, mobile, instanceId: authSession.instanceId, authToken },
});

/** Stores the login method for the next start of the app: "1" for the PIN, "2" for biometrics. */
async function setAppPinInMemory(login: '1' | '2'): Promise<PinOutcome> {
  try {
    await SecuredStore.set('APP_PIN_SET', login);
  } catch (error) {
    sendErrorToFirebase(`Error in setAppPinInMemory in SetAppPin ${error}`);
    return TRY_LATER;
  }
  return { open: GLOBAL_DATA.skipToUpi === 'APPROVED' ? 'OpenDashboard' : 'StatusScreen' };
}
