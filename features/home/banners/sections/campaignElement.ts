import { checkForKey } from '../../../../core/helpers/lookups';
import { textAt } from '../../../../core/helpers/textAt';

/** The details of one element of a campaign page, as the backend sent them. */
export interface CampaignElementProps {
  compDetails?: unknown;
}

export interface LinkedBanner {
  bannerURL?: string;
  /** As it came: the redirection checks it. */
  redirectType?: unknown;
  redirectValue?: unknown;
}

const listAt = (name: string, details: unknown): unknown[] => {
  const list = checkForKey(name, details, true);
  return Array.isArray(list) ? list : [];
};

export const bannerUrlsOf = (details: unknown): string[] =>
  listAt('bannerURLs', details).filter((url) => typeof url === 'string');

export const linkedBannersOf = (details: unknown): LinkedBanner[] =>
  listAt('banners', details)
    .filter((banner) => typeof banner === 'object' && banner !== null)
    .map((banner) => ({
      bannerURL: textAt('bannerURL', banner),
      redirectType: checkForKey('redirectType', banner, true),
      redirectValue: checkForKey('redirectValue', banner, true),
    }));
