import { amplitudeEvents, amplitudeLogEvent } from '../../../../core/logging/amplitudeLogEvent';
import { postHogCapture } from '../../../../core/logging/postHogCapture';
import { GLOBAL_DATA } from '../../../../core/session/GLOBAL_DATA';
import { analytics } from '../../../../platform/analytics';
import { getUserStatus } from '../../../decision/getUserStatus';
import { checkIfPanIsValidated } from './checkIfPanIsValidated';
import { fetchMaskedEmail } from './fetchMaskedEmail';
import type { SignIn } from './SignIn';
import type { Visit } from './Visit';

const pageName = 'Page_ConfirmEmail';

/** Runs each time the screen gains focus; answers what to do when it loses it. */
export function onDF(signIn: SignIn): () => void {
  const visit: Visit = { isOver: false };
  const { eligible, existing, scoreUser } = GLOBAL_DATA;

  // Whoever comes back left with the loader on. A returning customer first sees which address is registered:
  // fetching it also signs out of Google, which must not happen in the middle of a sign-in.
  signIn.change({ showLoader: scoreUser === true, loaderText: '', showSessionExpiredModal: false });
  if (scoreUser === true) fetchMaskedEmail(signIn, visit);
  else signIn.change({ emailAdd: true });

  const userStatus = getUserStatus({ eligible, scoreUser, existing });
  analytics.event(pageName, { userStatus });
  amplitudeLogEvent(amplitudeEvents.SCREEN_VIEWED, { screen_name: pageName });
  postHogCapture.screen({ pageName, userStatus });

  checkIfPanIsValidated(signIn, visit);

  if (existing === false) analytics.event('Onboarding_Status', { page: 'ConfirmEmail', eligible });
  return () => {
    visit.isOver = true;
  };
}
