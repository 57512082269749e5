import { links } from './links';
import { thirdPartyConfig } from './thirdPartyConfig';
import type { Unsubscribe } from './Unsubscribe';

export interface DynamicLinkParams {
  link: string;
  domainUriPrefix: string;
  android?: { packageName?: string; minimumVersion?: string };
  ios?: { bundleId?: string; appStoreId?: string; minimumVersion?: string };
  social?: { title?: string; descriptionText?: string; imageUrl?: string };
}

/**
 * Handles links whose host belongs to this app. The query of most links contains the URL of the page to open. Short
 * links contain the page's name instead.
 */
interface DynamicLinks {
  /**
   * Returns the link that started the app, or null. If the link's query contains a URL, returns that URL instead of the
   * link.
   */
  initial(): Promise<{ url: string } | null>;
  /** Calls `fn` for each link that opens while the app runs. If the link's query contains a URL, `fn` gets that URL. */
  onLink(fn: (link: { url: string }) => void): Unsubscribe;
  isOwn(url: string): boolean;
  /**
   * Returns the URL that the query of a dynamic link contains. Rejects if there is no URL, or if the link's host
   * doesn't belong to this app.
   */
  resolve(url: string): Promise<{ url: string }>;
  buildLink(params: DynamicLinkParams): Promise<string>;
  buildShortLink(params: DynamicLinkParams): Promise<string>;
}

function isOwn(url: string): boolean {
  const host = thirdPartyConfig.dynamicLinkHost;
  return Boolean(host) && url.startsWith(`https://${host}/`);
}

const linkWithin = (url: string) => (isOwn(url) ? new URL(url).searchParams.get('link') : null);

/** Returns the link that the app should open, or null for links of other hosts. */
const toFollow = (url: string | null) => (url && isOwn(url) ? { url: linkWithin(url) || url } : null);

export const dynamicLinks: DynamicLinks = {
  initial: async () => toFollow(await links.launchUrl()),
  onLink: (fn) =>
    links.onUrl(({ url }) => {
      const link = toFollow(url);
      if (link) fn(link);
    }),
  isOwn,
  async resolve(url) {
    const link = linkWithin(url);
    if (!link) throw new Error('The dynamic link contains no other link');
    return { url: link };
  },
  async buildLink({ link, domainUriPrefix, android, ios, social }) {
    const query = {
      link,
      apn: android?.packageName,
      amv: android?.minimumVersion,
      ibi: ios?.bundleId,
      isi: ios?.appStoreId,
      imv: ios?.minimumVersion,
      st: social?.title,
      sd: social?.descriptionText,
      si: social?.imageUrl,
    };
    const fields = Object.entries(query).flatMap(([name, value]) =>
      value === undefined ? [] : [`${name}=${encodeURIComponent(value)}`],
    );
    return `${domainUriPrefix}/?${fields.join('&')}`;
  },
  // Returns the long link, because the app uses no service that shortens links.
  buildShortLink: (params) => dynamicLinks.buildLink(params),
};
