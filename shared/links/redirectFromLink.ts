import { isTrustedPage } from '../../core/links/addresses';
import { openLink } from '../../core/links/openLink';
import { sendErrorToFirebase } from '../../core/logging/sendErrorToFirebase';
import { paramsByLink } from '../../core/navigation/linkParams';
import type { RedirectNavigation } from './RedirectNavigation';
import { redirectTo, validateNotification } from './redirectTo';

const webTypes: readonly unknown[] = ['WEB', 'WEB_TRANSACTION', 'WEB_EXTERNAL'];

/**
 * Like `redirectTo`, but for links, which anyone can create. Pages receive only the parameters that their route accepts
 * from links. Only our own websites open in the app and receive the customer's id. Other websites open in the browser.
 */
export function redirectFromLink(
  navigation: RedirectNavigation,
  type: unknown,
  value: unknown,
  said: Record<string, unknown>,
): void {
  // The type "CLOSE_EXTERNAL_LINK" closes a page. Only the web page in the in-app browser may use this type, so links
  // with this type do nothing.
  if (type === 'CLOSE_EXTERNAL_LINK') return;
  if (webTypes.includes(type) && !isTrustedPage(value)) {
    if (typeof value === 'string' && validateNotification(type)) openLink(value);
    return;
  }
  const params = type === 'SCREEN' ? paramsByLink(String(value), said) : {};
  if (params) redirectTo(navigation, type, value, params);
  else sendErrorToFirebase(`Deep links can’t open ${value}`);
}
