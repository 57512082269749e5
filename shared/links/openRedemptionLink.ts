import { openLink } from '../../core/links/openLink';
import type { AppNavigation } from '../../core/navigation/AppNavigation';
import { thirdPartyConfig } from '../../platform/thirdPartyConfig';
import { WEB_REDIRECTION_DATA } from './WEB_REDIRECTION_DATA';

/**
 * Opens the web page on which an offer is redeemed. The phone opens links of the app's own host (`dynamicLinkHost`),
 * and the in-app browser opens all others.
 */
export function openRedemptionLink(navigation: Pick<AppNavigation, 'navigate'>, link: string): void {
  const { dynamicLinkHost } = thirdPartyConfig;
  if (dynamicLinkHost && link.startsWith(`https://${dynamicLinkHost}/`)) {
    openLink(link);
    return;
  }
  WEB_REDIRECTION_DATA.url = link;
  navigation.navigate('ExternalLink');
}
