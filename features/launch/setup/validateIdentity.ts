import { stringAt } from '../../../core/helpers/lookups';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { API_URLS } from '../../../core/requests/API_URLS';
import { authSession } from '../../../core/session/authSession';
import { requestStep } from '../../../shared/launch/requestStep';
import { logNoAnswer, logRefusal } from '../stepLogs';
import { SIGN_UP } from './SIGN_UP';

export const PAN_LENGTH = 10;

/** Format of a PAN. The fourth letter is the type of the owner, for example P for a person or C for a company. */
const PAN = /^[A-Z]{3}[ABCFGHLJPT][A-Z]\d{4}[A-Z]$/;
export const isPan = (entry: string) => PAN.test(entry.toUpperCase());

type IdentityOutcome =
  | 'proven'
  /** The PAN belongs to another mobile number. */
  | 'someoneElse'
  | 'sessionExpired'
  /** Error message below the PAN field. */
  | { error: string }
  | { message: string };

const step = { pageName: 'PanNumber', methodName: 'validateIdentity' };
const UNAVAILABLE = { message: 'Service Unavailable' };

/**
 * Checks whether the PAN belongs to the mobile number. If it does, stores the token that is needed to set the app PIN.
 */
export async function validateIdentity(pan: string, mobile: string): Promise<IdentityOutcome> {
  try {
    const { status, data } = await requestStep(API_URLS.validate_identity, {
      method: 'PUT',
      body: {
        identityType: 'PAN',
        identity: pan.toUpperCase(),
        mobile,
        instanceId: authSession.instanceId,
      },
    });
    if (status === 200) return 'someoneElse';
    if (status === 201) {
      const authToken = stringAt('authToken', data);
      if (!authToken) return UNAVAILABLE;
      SIGN_UP.authToken = authToken;
      return 'proven';
    }
    logRefusal(step, { responseStatus: status });
    if (status === 401) return { error: 'Please enter your valid PAN number' };
    if (status === 409) return 'sessionExpired';
    return status === 500 ? { message: 'Please try after some time' } : UNAVAILABLE;
  } catch (error) {
    logNoAnswer(step, error);
    sendErrorToFirebase(`Error in validateIdentity in Enter Pan, ${error}`);
    return UNAVAILABLE;
  }
}
