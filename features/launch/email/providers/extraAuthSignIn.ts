/*
 * Signs in with Microsoft or Yahoo through one shared path: `proveWith` runs the provider's
 * dialog, handles its failure and passes a complete account to `proceedWith`.
 */
import { EventLogger } from '../../../../core/logging/EventLogger';
import { sendErrorToFirebase } from '../../../../core/logging/sendErrorToFirebase';
import { extraAuth, type ProvenAccount } from '../../../../platform/extraAuth';
import type { EmailSignInFlow } from '../EmailSignInFlow';
import { proceedWith } from './proceedWith';

export function microsoftSignIn(signIn: EmailSignInFlow): Promise<void> {
  signIn.change({ loaderText: 'Verifying your email credentials' });
  return proveWith(signIn, 'microsoftSignIn', () => extraAuth.invokeMicrosoftAuth());
}

export const yahooSignIn = (signIn: EmailSignInFlow): Promise<void> =>
  proveWith(signIn, 'yahooSignIn', () => extraAuth.invokeYahooAuth());

/**
 * `invoke` is a function, so the provider starts inside the `try`. `methodName` just labels the
 * error reports.
 */
async function proveWith(
  signIn: EmailSignInFlow,
  methodName: string,
  invoke: () => Promise<ProvenAccount>,
): Promise<void> {
  let account: ProvenAccount;
  try {
    account = await invoke();
  } catch (error) {
    signIn.change({ usedExtraAuthSignIn: false });
    signIn.stay('Please try after some time');
    EventLogger.errorEvent({ pageName: 'EmailSignIn', methodName, error });
    sendErrorToFirebase(`Error in ${methodName} in EmailSignIn ${error}`);
    return;
  }
  const { email, uid } = account;
  // An account lacking its email or uid ends the attempt without a message. Past this line both
  // are known to be strings.
  if (email === null || uid === null) return signIn.stay();
  // Sits outside the `try`, so later errors aren't logged as provider failures.
  await proceedWith(signIn, { email, uid, photoURL: null }, { usedExtraAuthSignIn: true });
}
