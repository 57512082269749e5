import { checkForKey } from '../../../core/helpers/lookups';
import { NavigationService } from '../../../core/navigation/NavigationService';
import { authSession } from '../../../core/session/authSession';
import type { AttributionLink } from '../../../platform/attribution';
import { deeplinkNavigator } from './deeplinkNavigator';
import { redirectFromLink } from './redirectFromLink';

/** A link without a whole redirection may still name a screen as our short links do. */
function canRedirect(value: unknown) {
  return typeof value === 'string' && deeplinkNavigator(value);
}

/** Takes the customer where an attribution link says; false when it can't be now, or the link says nothing. */
export function redirectUser(link: AttributionLink): boolean {
  const navigation = new NavigationService();
  if (!navigation.canNavigate() || !authSession.sessionId) return false;

  const value = checkForKey('deep_link_value', link.data, true);
  const type = checkForKey('deep_link_sub1', link.data, true);
  if (link.data && value && type) {
    redirectFromLink(navigation, type, value, link.data);
    return true;
  }
  const route = canRedirect(value);
  if (route) navigation.navigate(route);
  return Boolean(route);
}
