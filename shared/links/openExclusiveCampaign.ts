import { isSessionExpired } from '../../core/errors/isSessionExpired';
import { EventLogger } from '../../core/logging/EventLogger';
import { sendErrorToFirebase } from '../../core/logging/sendErrorToFirebase';
import { toast } from '../../platform/toast';
import { festivals } from '../rewards/exclusives/festivals';
import { openFestival } from '../rewards/openFestival';
import type { RedirectNavigation } from './RedirectNavigation';

const sayLater = () => toast.show('Please try after sometime', 'long');

/** Opens the campaign or game with this id. */
export async function openExclusiveCampaign(navigation: RedirectNavigation, uid: string): Promise<void> {
  // Doesn't open the campaign if the customer has left the current page before it is loaded.
  const { currentRouteName: askedFrom } = navigation;
  try {
    const chosen = (await festivals.fetch()).filter((festival) => festival.uid === uid);
    if (chosen.length === 0) return sayLater();
    if (navigation.currentRouteName !== askedFrom) return;
    for (const { entry } of chosen) openFestival(navigation, entry);
  } catch (error) {
    if (isSessionExpired(error)) return;
    sayLater();
    EventLogger.errorEvent({ pageName: 'Banner', methodName: 'getCampaignData', error });
    sendErrorToFirebase(`Error in getCampaignData at BannerComponent, ${error}`);
  }
}
