import { links } from './links';
import { outsideServices } from './outsideServices';
import type { Unsubscribe } from './Unsubscribe';

export interface DynamicLinkParams {
  link: string;
  domainUriPrefix: string;
  android?: { packageName?: string; minimumVersion?: string };
  ios?: { bundleId?: string; appStoreId?: string; minimumVersion?: string };
  social?: { title?: string; descriptionText?: string; imageUrl?: string };
}

/** Links of the app's own link host, which carry the real link in their query. */
interface DynamicLinks {
  /** The one that started the app, unwrapped, or null. */
  initial(): Promise<{ url: string } | null>;
  onLink(fn: (link: { url: string }) => void): Unsubscribe;
  buildLink(params: DynamicLinkParams): Promise<string>;
  buildShortLink(params: DynamicLinkParams): Promise<string>;
}

function unwrap(url: string | null): { url: string } | null {
  const host = outsideServices.dynamicLinkHost;
  if (!url || !host || !url.startsWith(`https://${host}/`)) return null;
  const link = new URL(url).searchParams.get('link');
  return link ? { url: link } : null;
}

export const dynamicLinks: DynamicLinks = {
  initial: async () => unwrap(await links.launchUrl()),
  onLink: (fn) =>
    links.onUrl(({ url }) => {
      const link = unwrap(url);
      if (link) fn(link);
    }),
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
  // Nobody shortens links for us; the long one leads to the same place.
  buildShortLink: (params) => dynamicLinks.buildLink(params),
};
