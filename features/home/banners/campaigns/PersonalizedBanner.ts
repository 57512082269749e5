import { checkForKey, checkInNested } from '../../../../core/helpers/lookups';
import { textAt } from '../../../../core/helpers/textAt';
import { EventLogger } from '../../../../core/logging/EventLogger';

/** A campaign's picture on one screen, and where it leads. */
export interface PersonalizedBanner {
  uid: string;
  name: string;
  /** The route of the screen that it belongs to. */
  screenName: string;
  outerBannerUrl: string;
  /** As it came: the redirection checks it. */
  redirectType?: unknown;
  redirectValue?: unknown;
  redirectParam?: unknown;
}

const APP_DATA = 'campaign.additionalData.appAdditionalData';

function readBanner(entry: unknown): PersonalizedBanner | undefined {
  const uid = textAt('campaign.uid', entry);
  const screenName = textAt(`${APP_DATA}.screenName`, entry);
  if (!uid || !screenName) return undefined;
  const button = checkInNested(`${APP_DATA}.actionButton`, entry, true);
  return {
    uid,
    screenName,
    name: textAt('campaign.name', entry) ?? '',
    outerBannerUrl: textAt(`${APP_DATA}.outerBannerUrl`, entry)?.trim() ?? '',
    redirectType: checkForKey('redirectType', button, true),
    redirectValue: checkForKey('redirectValue', button, true),
    redirectParam: checkForKey('redirectParam', button, true),
  };
}

/** The banners of all screens in the backend's order; an entry that names no campaign or no screen is left out. */
export function readBanners(answer: unknown): PersonalizedBanner[] {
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
