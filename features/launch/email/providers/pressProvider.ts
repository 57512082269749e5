/*
 * Reports which provider was pressed to three analytics services and then starts that provider's
 * login. Google, Microsoft and Yahoo share a loader that is switched on first; Apple branches
 * further on a remote setting and on a counter in GLOBAL_DATA.
 */
import { remoteConfigValues } from '../../../../core/config/remoteConfigValues';
import { amplitudeEvents, amplitudeLogEvent } from '../../../../core/logging/amplitudeLogEvent';
import { postHogCapture } from '../../../../core/logging/postHogCapture';
import { GLOBAL_DATA } from '../../../../core/session/GLOBAL_DATA';
import { analytics } from '../../../../platform/analytics';
import type { EmailSignInFlow } from '../EmailSignInFlow';
import { appleSignIn, appleSignInNew } from './appleSignIn';
import { microsoftSignIn, yahooSignIn } from './extraAuthSignIn';
import { googleSignIn } from './googleSignIn';

export type Provider = 'Google' | 'Apple' | 'Microsoft' | 'Yahoo';

export function pressProvider(signIn: EmailSignInFlow, provider: Provider): Promise<void> | void {
  const action = `Action_${provider}SignIn`;
  analytics.event(action);
  // Amplitude gets 'Outlook' for Microsoft, while the action name stays 'Action_MicrosoftSignIn'.
  amplitudeLogEvent(amplitudeEvents.ACTION_TAKEN, {
    email_client: provider === 'Microsoft' ? 'Outlook' : provider,
  });
  postHogCapture.tocuhEvent({ action, pageName: 'EmailSignIn' });

  // Apple's own dialog covers the page, so no loader is needed.
  if (provider === 'Apple') return startApple(signIn);
  signIn.change({ showLoader: true, loaderText: 'We are fetching your email details for verification' });
  if (provider === 'Google') return googleSignIn(signIn);
  return provider === 'Microsoft' ? microsoftSignIn(signIn) : yahooSignIn(signIn);
}

/**
 * The remote setting wins over the counter. Without it, null opens the sharing sheet, 2 opens the
 * steps page, and any other number, such as 0 or 3, starts the new login.
 */
function startApple(signIn: EmailSignInFlow): Promise<void> | void {
  if (remoteConfigValues.showOldAppleLogin) return appleSignIn(signIn);
  const { appleIdHiddenCount } = GLOBAL_DATA;
  if (appleIdHiddenCount === null) return signIn.change({ shareAppleEmailModal: true });
  if (appleIdHiddenCount !== 2) return appleSignInNew(signIn);
  // Moving from 2 to 3 makes the steps page open once: with 3 the next press goes to
  // appleSignInNew.
  GLOBAL_DATA.appleIdHiddenCount = 3;
  signIn.open('AppleIdUnhideSteps');
}
