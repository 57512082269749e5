/*
 * Sends the opt-in through `joinCampaign` and turns its outcome into logs, a toast or a
 * navigation. An unknown outcome ends without a message, a refusal is reported unless the session
 * has expired, and everything else counts as success.
 */
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { EventLogger } from '../../../core/logging/EventLogger';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { API_URLS } from '../../../core/requests/API_URLS';
import { analytics } from '../../../platform/analytics';
import { toast } from '../../../platform/toast';
import { joinCampaign } from '../../../shared/campaigns/joinCampaign';

/**
 * `screen` changes only the Amplitude event. The first step is therefore logged there as
 * "FifaIndex", but by `EventLogger` as "OffersScreen".
 */
function log(action: string, screen = 'OffersScreen'): void {
  EventLogger.actionEvent({ action, pageName: 'OffersScreen' });
  amplitudeLogEvent(amplitudeEvents.CAMPAIGN_JOURNEY, { Screen_Name: screen, Action_Name: action });
}

/**
 * Joins a league and opens the league's page. The page doesn't open if the customer has left the offers tab meanwhile.
 */
export async function postCampaignOptIn(
  navigation: Pick<ScreenNavigation, 'navigate' | 'isFocused'>,
  campuid: string,
): Promise<void> {
  log('OptInInitiated', 'FifaIndex');
  const joining = await joinCampaign(campuid, API_URLS.getVynEngageCampaignOptIn);
  if (joining.is === 'unknown') return;
  if (joining.is === 'refused') {
    // An expired session gets neither the toast nor an error report, and isn't logged as a failed
    // opt-in.
    if (isSessionExpired(joining.error)) return;
    log('OptInFailed');
    toast.show('Service Unavailable', 'long');
    sendErrorToFirebase(`Error in postCampaignOptIn at OffersScreen, ${joining.error}`);
    return;
  }
  analytics.event('Action_EngageOptInSuccess');
  log('OptInSuccessFull');
  // Focus is checked only after the request, because the customer can leave while it runs. The
  // success is logged in either case.
  if (navigation.isFocused()) navigation.navigate('FifaLanding', { campuid });
}
