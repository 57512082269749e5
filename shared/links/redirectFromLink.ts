import { isTrustedPage } from '../../core/links/addresses';
import { openLink } from '../../core/links/openLink';
import { sendErrorToFirebase } from '../../core/logging/sendErrorToFirebase';
import { paramsByLink } from '../../core/navigation/linkParams';
import type { RedirectNavigation } from './RedirectNavigation';
import { redirectTo, validateNotification } from './redirectTo';

const webTypes: readonly unknown[] = ['WEB', 'WEB_TRANSACTION', 'WEB_EXTERNAL'];

/**
 * `redirectTo` for links, which anybody can write. A screen gets only what its route takes from links. Only our own
 * sites open within the app and are told who the customer is; other pages open outside, with their placeholders
 * unfilled.
 */
export function redirectFromLink(
  navigation: RedirectNavigation,
  type: unknown,
  value: unknown,
  said: Record<string, unknown>,
): void {
  // This one closes pages, and is for the web page that is open.
  if (type === 'CLOSE_EXTERNAL_LINK') return;
  if (webTypes.includes(type) && !isTrustedPage(value)) {
    if (typeof value === 'string' && validateNotification(type)) openLink(value);
    return;
  }
  const params = type === 'SCREEN' ? paramsByLink(String(value), said) : {};
  if (params) redirectTo(navigation, type, value, params);
  else sendErrorToFirebase(`A link may not open ${value}`);
}
