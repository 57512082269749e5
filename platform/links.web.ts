import type { Links } from './links';
import { PlatformError } from './PlatformError';

/** In a browser, `?link=…` in the page's URL simulates a deep link that starts the app. */
export const links: Links = {
  launchUrl: async () => new URLSearchParams(globalThis.location?.search).get('link'),
  onUrl: () => () => {},
  canOpen: async (url) => /^(https?|mailto|tel|sms):/i.test(url),
  async open(url) {
    if (!(await links.canOpen(url))) throw new PlatformError('unsupported', 'No app can open this link');
    // Opens phone and email links in this window, because a new window would stay empty.
    if (/^https?:/i.test(url)) window.open(url, '_blank', 'noopener');
    else window.location.assign(url);
  },
  openAppSettings: () =>
    Promise.reject(new PlatformError('unsupported', 'A browser can’t open the app’s settings')),
};
