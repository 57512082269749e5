import type { Links } from './links';
import { PlatformError } from './PlatformError';

/** A page's address is no link into the app; `?link=…` plays one. */
export const links: Links = {
  launchUrl: async () => new URLSearchParams(globalThis.location?.search).get('link'),
  onUrl: () => () => {},
  canOpen: async (url) => /^(https?|mailto|tel|sms):/i.test(url),
  async open(url) {
    if (!(await links.canOpen(url))) throw new PlatformError('unsupported', 'No app for this kind of link');
    // Calls and mails must not leave an empty tab behind.
    if (/^https?:/i.test(url)) window.open(url, '_blank', 'noopener');
    else window.location.assign(url);
  },
  openAppSettings: () => Promise.reject(new PlatformError('unsupported', 'A browser has no app settings')),
};
