import { crashReports } from '../../../../platform/crashReports';
import { fieldsOf } from '../../sendOpenRequest';
import { keepPhoneToken } from '../../setup/keepPhoneToken';
import type { SignIn } from '../signIn/SignIn';

export async function readAuthToken(response: Response): Promise<string | undefined> {
  const { authToken } = await fieldsOf(response);
  return typeof authToken === 'string' && authToken ? authToken : undefined;
}

/** Keeps the token with which the app PIN is set, and goes on to set it. */
export async function setAuthToken(signIn: SignIn, authToken: string): Promise<void> {
  try {
    await keepPhoneToken({ authToken });
  } catch (error) {
    signIn.stay('Service Error');
    crashReports.record(`Error in setAuthToken in EmailSignIn, ${error}`);
    return;
  }
  signIn.open('SetAppPin', { otpPhoneNumber: signIn.mobile, resetFlow: false });
}
