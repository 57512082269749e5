import { EventLogger } from '../../../../core/logging/EventLogger';
import { crashReports } from '../../../../platform/crashReports';
import { extraAuth, type ProvenAccount } from '../../../../platform/extraAuth';
import type { SignIn } from '../signIn/SignIn';
import { verifyEmail } from '../verification/verifyEmail';
import { setProfilePic } from './setProfilePic';

export function microsoftSignIn(signIn: SignIn): Promise<void> {
  signIn.change({ loaderText: 'Verifying your email credentials' });
  return proveWith(signIn, 'microsoftSignIn', () => extraAuth.invokeMicrosoftAuth());
}

export const yahooSignIn = (signIn: SignIn): Promise<void> =>
  proveWith(signIn, 'yahooSignIn', () => extraAuth.invokeYahooAuth());

async function proveWith(
  signIn: SignIn,
  methodName: string,
  invoke: () => Promise<ProvenAccount>,
): Promise<void> {
  let account: ProvenAccount;
  try {
    account = await invoke();
  } catch (error) {
    signIn.change({ usedExtraAuthSignIn: false });
    signIn.stay('Please try after sometime');
    EventLogger.errorEvent({ pageName: 'EmailSignIn', methodName, error });
    crashReports.record(`Error in ${methodName} in EmailSignIn ${error}`);
    return;
  }
  const { email, uid } = account;
  if (email === null || uid === null) return signIn.stay();
  setProfilePic(null);
  signIn.change({
    userSignedInEmail: email,
    userIdentityUid: uid,
    usedExtraAuthSignIn: true,
    showLoader: true,
  });
  await verifyEmail(signIn);
}
