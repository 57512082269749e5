import { isSessionExpired } from '../../core/errors/isSessionExpired';
import { EventLogger } from '../../core/logging/EventLogger';
import { sendErrorToFirebase } from '../../core/logging/sendErrorToFirebase';
import { toast } from '../../platform/toast';
import { prizeCampaigns } from '../rewards/exclusives/prizeCampaigns';
import { openPrizeCampaign } from '../rewards/openPrizeCampaign';
import type { RedirectNavigation } from './RedirectNavigation';

const sayLater = () => toast.show('Please try after some time', 'long');

/** Opens the reward campaign or the game with the id `uid`. */
export async function openExclusiveCampaign(navigation: RedirectNavigation, uid: string): Promise<void> {
  // If the customer opens another page while the campaign is loading, the campaign doesn't open.
  const { currentRouteName: askedFrom } = navigation;
  try {
    const chosen = (await prizeCampaigns.fetch()).filter((each) => each.uid === uid);
    if (chosen.length === 0) return sayLater();
    if (navigation.currentRouteName !== askedFrom) return;
    for (const { entry } of chosen) openPrizeCampaign(navigation, entry);
  } catch (error) {
    if (isSessionExpired(error)) return;
    sayLater();
    EventLogger.errorEvent({ pageName: 'Banner', methodName: 'getCampaignData', error });
    sendErrorToFirebase(`Error in getCampaignData at BannerComponent, ${error}`);
  }
}
