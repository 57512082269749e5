import { UrlHelper } from '../../core/requests/UrlHelper';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { deeplinkNavigator } from './deeplinkNavigator';
import type { RedirectNavigation } from './RedirectNavigation';
import { redirectFromLink } from './redirectFromLink';
import { withAccessCheck } from './withAccessCheck';

/**
 * Opens the page, product or offer of a dynamic link. A link that was stored before the login has priority over `link`.
 * If the stored link leads to no page, it stays stored for the card delivery page, which handles links to the support
 * chat.
 */
export function dynamicLinkhandler(link: { url: string } | null, navigation: RedirectNavigation): void {
  const waiting = GLOBAL_DATA.dynamicLink;
  if (waiting && follow(waiting, navigation)) GLOBAL_DATA.dynamicLink = null;
  else if (link) follow(link.url, navigation);
}

function follow(url: string, navigation: RedirectNavigation): boolean {
  const { redirectType, redirectValue, ...params } = new UrlHelper(url).getQueryParams();
  const route = deeplinkNavigator(url);
  if (redirectType) redirectFromLink(navigation, redirectType, redirectValue, params);
  else if (route) withAccessCheck(navigation).navigate(route);
  return Boolean(redirectType || route);
}
