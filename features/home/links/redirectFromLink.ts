import { crashReports } from '../../../platform/crashReports';
import { openLink } from '../redirect/openLink';
import type { RedirectNavigator } from '../redirect/RedirectNavigator';
import { redirectTo, validateNotification } from '../redirect/redirectTo';
import { isTrustedPage } from './addresses';

const webTypes: readonly unknown[] = ['WEB', 'WEB_TRANSACTION', 'WEB_EXTERNAL'];
/** They show whatever page, or purchase, they are given. */
const closedScreens: readonly unknown[] = ['ExternalLink', 'WebRedirection', 'InternationalTransDeclined'];

/**
 * `redirectTo` for links, which anybody can write. Only our own sites open within the app and are told who the
 * customer is; other pages open outside, with their placeholders unfilled.
 */
export function redirectFromLink(
  navigation: RedirectNavigator,
  type: unknown,
  value: unknown,
  params: Record<string, unknown>,
): void {
  if (type === 'SCREEN' && closedScreens.includes(value)) {
    crashReports.record(`A link may not open ${value}`);
  } else if (webTypes.includes(type) && !isTrustedPage(value)) {
    if (typeof value === 'string' && validateNotification(type)) openLink(value);
  } else redirectTo(navigation, type, value, params);
}
