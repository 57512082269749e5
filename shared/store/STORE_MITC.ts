/*
 * Builds the addresses of the store's legal pages from the configured web URL and opens a page by
 * its short key.
 */
import { openLink } from '../../core/links/openLink';
import { settings } from '../../core/settings';

const links = {
  BBPS: { MobileRecharge: { legal: `${settings.webUrl}/legal/store/mobile-recharge` } },
  Tokenization: { termsAndCond: `${settings.webUrl}/tokenisation-terms-and-conditions/` },
} as const;

/**
 * `openStoreLink` accepts just these keys, so a page added to `links` needs an entry here too.
 */
const byKey = {
  legal: links.BBPS.MobileRecharge.legal,
  termsAndCond: links.Tokenization.termsAndCond,
} as const;

export const STORE_MITC = {
  links,
  openStoreLink: (key: keyof typeof byKey): Promise<void> => openLink(byKey[key]),
};
