import { checkForKey } from '../../../core/helpers/lookups';
import { isTrustedPage } from '../links/addresses';
import type { RedirectNavigator } from '../redirect/RedirectNavigator';
import { redirectTo } from '../redirect/redirectTo';

/** Does what a page of ours asks for: a redirection as JSON text. Other pages ask in vain. */
export function followPageMessage(navigation: RedirectNavigator, text: string, pageUrl: string): void {
  if (!isTrustedPage(pageUrl)) return;
  const message = recordIn(text);
  const field = (name: string) =>
    checkForKey(`redirection${name}`, message, true) ?? checkForKey(`redirect${name}`, message, true);
  const type = field('Type');
  if (type !== undefined)
    redirectTo(navigation, type, field('Value'), checkForKey('redirectParam', message, true));
}

/** Pages also say things to one another. */
function recordIn(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return null;
  }
}
