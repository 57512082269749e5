import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { EventLogger } from '../../../core/logging/EventLogger';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import type { AppNavigator } from '../../../core/navigation/AppNavigator';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { analytics } from '../../../platform/analytics';
import { toast } from '../../../platform/toast';
import { visibleCampaigns } from '../../campaigns/visibleCampaigns';

function log(action: string, screen = 'OffersScreen'): void {
  EventLogger.actionEvent({ action, pageName: 'OffersScreen' });
  amplitudeLogEvent(amplitudeEvents.CAMPAIGN_JOURNEY, { Screen_Name: screen, Action_Name: action });
}

/** Takes the customer into a campaign. */
export async function postCampaignOptIn(
  navigation: Pick<AppNavigator, 'navigate'>,
  campaignUUId: string,
): Promise<void> {
  log('OptInInitiated', 'FifaIndex');
  try {
    const address = `${API_URLS.getVynEngageCampaignOptIn}?campaign=${encodeURIComponent(campaignUUId)}`;
    await new APIService(address, { method: 'POST' }).sendRequest();
  } catch (error) {
    if (isSessionExpired(error)) return;
    log('OptInFailed');
    toast.show('Service Unavailable', 'long');
    sendErrorToFirebase(`Error in postCampaignOptIn at OffersScreen, ${error}`);
    return;
  }
  analytics.event('Action_EngageOptInSuccess');
  log('OptInSuccessFull');
  visibleCampaigns.markOld();
  navigation.navigate('FifaLanding');
}
