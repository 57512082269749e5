import { openLink } from '../../core/links/openLink';
import type { AppNavigation } from '../../core/navigation/AppNavigation';
import { thirdPartyConfig } from '../../platform/thirdPartyConfig';
import { WEB_REDIRECTION_DATA } from './WEB_REDIRECTION_DATA';

/** Where an offer is used: a link of the app's own opens in the app that it names, all others in a page of this one. */
export function openRedemptionLink(navigation: Pick<AppNavigation, 'navigate'>, link: string): void {
  const { dynamicLinkHost } = thirdPartyConfig;
  if (dynamicLinkHost && link.startsWith(`https://${dynamicLinkHost}/`)) {
    openLink(link);
    return;
  }
  WEB_REDIRECTION_DATA.url = link;
  navigation.navigate('ExternalLink');
}
