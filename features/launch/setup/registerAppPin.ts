import { getRandomUUID } from '../../../core/helpers/getRandomUUID';
import { flagAt, textAt } from '../../../core/helpers/lookups';
import { postHogCapture } from '../../../core/logging/postHogCapture';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { API_URLS } from '../../../core/requests/API_URLS';
import { authSession } from '../../../core/session/authSession';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { SecuredStore } from '../../../core/storage/SecuredStore';
import { attribution } from '../../../platform/attribution';
import { os } from '../../../platform/os';
import { swipeSdk } from '../../../platform/swipeSdk';
import { requestStep } from '../requestStep';
import { keepCustomerNo } from '../signIn/keepCustomerNo';
import type { TokenObject } from '../signIn/TokenObject';
import { logNoAnswer, logRefusal, stepOf } from '../stepLogs';

export interface PinChoice {
  pin: string;
  mobile: string;
  /** The phone's token, which this sign-up brought. */
  authToken: string;
  useBiometrics: boolean;
  /** A card holder who signs up again is no new conversion. */
  resetFlow: boolean;
}

/** Where a step of the set-up ends: on another route, or here with a message to try again. */
type PinOutcome =
  { open: 'StatusScreen' | 'OpenDashboard' | 'MobileNumber' | 'ErrorScreen' } | { message: string };

const TRY_LATER: PinOutcome = { message: 'Please try after sometime' };
const UNAVAILABLE: PinOutcome = { message: 'Service Unavailable' };

/**
 * Registers the PIN and, where it is wanted, biometrics, and keeps what the next start signs in with.
 * "APP_PIN_SET" is written last: with it the phone counts as set up.
 */
export async function registerAppPin(choice: PinChoice): Promise<PinOutcome> {
  const step = stepOf('SetAppPin', 'setAppPin', API_URLS.set_app_pin);
  try {
    const { status, data, sessionId } = await requestStep(API_URLS.set_app_pin, {
      method: 'POST',
      body: secretOf('PIN', choice.pin, choice),
    });
    if (status === 201) {
      if (flagAt('pinSet', data) !== true) return TRY_LATER;
      authSession.sessionId = sessionId;
      return await finish(choice, textAt('customerNo', data));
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

async function finish(choice: PinChoice, customerNo: string | undefined): Promise<PinOutcome> {
  try {
    if (customerNo) {
      GLOBAL_DATA.customerNo[0] = customerNo;
      postHogCapture.updateUserProperties({ mobileNo: choice.mobile, customerNo });
      await keepCustomerNo(customerNo);
    }
    if (GLOBAL_DATA.eligible !== true && !choice.resetFlow) {
      attribution.event('Conversion_QVDApplicationStart');
    }
    if (choice.useBiometrics) return await registerBiometrics(choice);
    await keepLogin(choice.authToken, null);
  } catch (error) {
    sendErrorToFirebase(`Storing app pin in SetAppPin, ${error}`);
    return { open: 'ErrorScreen' };
  }
  return setAppPinInMemory('1');
}

/** A phone whose biometrics are refused signs in with the PIN; "TOKEN_OBJECT" stays as the sign-up wrote it. */
async function registerBiometrics(choice: PinChoice): Promise<PinOutcome> {
  const step = stepOf('SetAppPin', 'setFingerPrintBffCall', API_URLS.set_app_fingerprint);
  const secret = await getRandomUUID().catch(() => null);
  if (!secret) return setAppPinInMemory('1');

  let isSet: boolean;
  try {
    const { status, data } = await requestStep(API_URLS.set_app_fingerprint, {
      method: 'POST',
      isOpen: false,
      body: secretOf('FINGERPRINT', secret, choice),
    });
    if (status !== 201) logRefusal(step, { isResponseSuccess: status });
    if (status === 500) return UNAVAILABLE;
    if (status !== 201 && status !== 401) return TRY_LATER;
    isSet = status === 201 && flagAt('pinSet', data) === true;
  } catch (error) {
    logNoAnswer(step, error);
    sendErrorToFirebase(`Error in setFingerPrintBffCall in SetAppPin, ${error}`);
    return TRY_LATER;
  }
  if (!isSet) return setAppPinInMemory('1');

  try {
    await keepLogin(choice.authToken, secret);
  } catch (error) {
    sendErrorToFirebase(`Storing finger print pin in SetAppPin, ${error}`);
    return { open: 'ErrorScreen' };
  }
  return setAppPinInMemory('2');
}

const secretOf = (identifierType: 'PIN' | 'FINGERPRINT', pin: string, { mobile, authToken }: PinChoice) => ({
  appPin: { pin, identifierType, mobile, instanceId: authSession.instanceId, authToken },
});

async function keepLogin(authToken: string, fingerPrintPin: string | null): Promise<void> {
  // Swipe-to-pay may still belong to whoever used this phone before.
  if (os.name === 'android') await swipeSdk.logout().catch(() => {});
  await SecuredStore.set('TOKEN_OBJECT', { authToken, fingerPrintPin } satisfies TokenObject);
}

/** "1": the next start asks for the PIN; "2": for biometrics. */
async function setAppPinInMemory(login: '1' | '2'): Promise<PinOutcome> {
  try {
    await SecuredStore.set('APP_PIN_SET', login);
  } catch (error) {
    sendErrorToFirebase(`Error in setAppPinInMemory in SetAppPin ${error}`);
    return TRY_LATER;
  }
  return { open: GLOBAL_DATA.skipToUpi === 'APPROVED' ? 'OpenDashboard' : 'StatusScreen' };
}
