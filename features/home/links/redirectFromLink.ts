import { crashReports } from '../../../platform/crashReports';
import { openLink } from '../redirect/openLink';
import type { RedirectNavigator } from '../redirect/RedirectNavigator';
import { redirectTo } from '../redirect/redirectTo';
import { validateNotification } from '../redirect/validateNotification';
import { isTrustedPage } from './addresses';

const webTypes: readonly unknown[] = ['WEB', 'WEB_TRANSACTION', 'WEB_EXTERNAL'];
/** They show whatever page they are given. */
const webScreens: readonly unknown[] = ['ExternalLink', 'WebRedirection'];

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
  if (type === 'SCREEN' && webScreens.includes(value)) {
    crashReports.record(`A link may not open ${value}`);
  } else if (webTypes.includes(type) && !isTrustedPage(value)) {
    if (typeof value === 'string' && validateNotification(type)) openLink(value);
  } else redirectTo(navigation, type, value, params);
}
