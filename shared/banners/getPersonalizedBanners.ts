import { isSessionExpired } from '../../core/errors/isSessionExpired';
import { checkForKey, checkInNested, stringAt } from '../../core/helpers/lookups';
import { EventLogger } from '../../core/logging/EventLogger';
import { sendErrorToFirebase } from '../../core/logging/sendErrorToFirebase';
import { fetchCampaigns } from '../rewards/exclusives/prizeCampaigns';

export interface PersonalizedBanner {
  uid: string;
  name: string;
  /** Route name of the page that shows this banner, not of the page that it opens. */
  screenName: string;
  outerBannerUrl: string;
  /** Type of the page or link that a press opens. The type isn't validated here, because `redirectTo` validates it. */
  redirectType?: unknown;
  redirectValue?: unknown;
  redirectParam?: unknown;
}

/** Fetches the campaign banners for a page. Returns an empty list if the request fails. */
export async function getPersonalizedBanners(screenName: string): Promise<PersonalizedBanner[]> {
  try {
    const banners = await fetchCampaigns(readBanners, 'B');
    return banners.filter((banner) => banner.screenName === screenName);
  } catch (error) {
    if (isSessionExpired(error)) return [];
    EventLogger.errorEvent({ pageName: 'Banner', methodName: 'getPersonalizedBanners', error });
    sendErrorToFirebase(`Error in getPersonalizedBanners in BannerComponent ${error}`);
    return [];
  }
}

/** Parses the banners in the response. Banners without an id or a page are left out, and an error is logged. */
function readBanners(answer: unknown): PersonalizedBanner[] {
  const list = checkForKey('campaignList', answer, true);
  if (!Array.isArray(list)) return [];
  const banners = list.map(readBanner).filter((banner) => banner !== undefined);
  if (banners.length < list.length) {
    EventLogger.errorLog({
      showMessage: false,
      type: EventLogger.errorTypes.LOGIC,
      error: `${list.length - banners.length} campaigns without an id or a screen`,
      funcName: 'readBanners',
      fileName: 'BannerComponent',
    });
  }
  return banners;
}

function readBanner(entry: unknown): PersonalizedBanner | undefined {
  const appData = checkInNested('campaign.additionalData.appAdditionalData', entry, true);
  const uid = stringAt('campaign.uid', entry);
  const screenName = stringAt('screenName', appData);
  if (!uid || !screenName) return undefined;
  const button = checkForKey('actionButton', appData, true);
  return {
    uid,
    screenName,
    name: stringAt('campaign.name', entry) ?? '',
    outerBannerUrl: stringAt('outerBannerUrl', appData)?.trim() ?? '',
    redirectType: checkForKey('redirectType', button, true),
    redirectValue: checkForKey('redirectValue', button, true),
    redirectParam: checkForKey('redirectParam', button, true),
  };
}
