import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { EventLogger } from '../../../core/logging/EventLogger';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { makeChange } from '../../../core/requests/makeChange';
import { analytics } from '../../../platform/analytics';
import { toast } from '../../../platform/toast';
import { visibleCampaigns } from '../../../shared/campaigns/visibleCampaigns';

function log(action: string, screen = 'OffersScreen'): void {
  EventLogger.actionEvent({ action, pageName: 'OffersScreen' });
  amplitudeLogEvent(amplitudeEvents.CAMPAIGN_JOURNEY, { Screen_Name: screen, Action_Name: action });
}

/** Takes the customer into a campaign, and shows it unless they have gone elsewhere meanwhile. */
export async function postCampaignOptIn(
  navigation: Pick<ScreenNavigation, 'navigate' | 'isFocused'>,
  campaignUUId: string,
): Promise<void> {
  log('OptInInitiated', 'FifaIndex');
  const address = `${API_URLS.getVynEngageCampaignOptIn}?campaign=${encodeURIComponent(campaignUUId)}`;
  const hasJoined = async () => {
    const campaigns = await visibleCampaigns.readAgain();
    return campaigns.some((each) => each.campaignUUId === campaignUUId && each.customerStatus.optIn);
  };
  const outcome = await makeChange(
    () => new APIService(address, { method: 'POST' }).sendRequest(),
    hasJoined,
  );
  if (outcome.is === 'refused' && isSessionExpired(outcome.error)) return;
  if (outcome.is === 'refused' || (outcome.is === 'unknown' && !outcome.holds)) {
    log('OptInFailed');
    toast.show('Service Unavailable', 'long');
    const error = outcome.is === 'refused' ? outcome.error : 'no answer';
    sendErrorToFirebase(`Error in postCampaignOptIn at OffersScreen, ${error}`);
    return;
  }
  analytics.event('Action_EngageOptInSuccess');
  log('OptInSuccessFull');
  visibleCampaigns.markOld();
  if (navigation.isFocused()) navigation.navigate('FifaLanding');
  else visibleCampaigns.refresh();
}
