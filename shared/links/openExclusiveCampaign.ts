import { isSessionExpired } from '../../core/errors/isSessionExpired';
import { checkInNested, recordsAt } from '../../core/helpers/lookups';
import { EventLogger } from '../../core/logging/EventLogger';
import { sendErrorToFirebase } from '../../core/logging/sendErrorToFirebase';
import { CAMPAIGN_DATA } from '../../core/records/CAMPAIGN_DATA';
import { API_URLS } from '../../core/requests/API_URLS';
import { apiFetchInstance } from '../../core/requests/apiFetchInstance';
import { toast } from '../../platform/toast';
import { openFestival } from '../rewards/openFestival';
import type { RedirectNavigator } from './RedirectNavigator';

const sayLater = () => toast.show('Please try after sometime', 'long');

/** Opens the campaign, or the jackpot game, that has this id. */
export async function openExclusiveCampaign(navigation: RedirectNavigator, uid: string): Promise<void> {
  // A push or a banner that leads here has no page of its own.
  const { currentRouteName: askedFrom } = navigation;
  try {
    const { status, data } = await apiFetchInstance(API_URLS.festCampaign, 'GET');
    if (status !== 200) return sayLater();

    const entries = recordsAt('campaignList', data) ?? [];
    const chosen = entries.filter((entry) => checkInNested('campaign.uid', entry, true) === uid);
    if (chosen.length === 0) return sayLater();

    CAMPAIGN_DATA.exclusiveCamp = entries;
    if (navigation.currentRouteName !== askedFrom) return;
    for (const entry of chosen) openFestival(navigation, entry);
  } catch (error) {
    if (isSessionExpired(error)) return;
    sayLater();
    EventLogger.errorEvent({ pageName: 'Banner', methodName: 'getCampaignData', error });
    sendErrorToFirebase(`Error in getCampaignData at BannerComponent, ${error}`);
  }
}
