import { links } from '../../platform/links';
import { toast } from '../../platform/toast';
import { schemeOf } from './addresses';

/** URL schemes that the app never opens, because they can run code or show files of the phone. */
const refused = ['javascript', 'data', 'file', 'content', 'blob'];

/**
 * Converts an Android intent URL, such as "intent://pay?am=1#Intent;scheme=upi;…;end", to a normal URL. Only browsers
 * understand intent URLs.
 */
function withoutIntent(url: string): string {
  const [, rest, scheme] = url.match(/^intent:\/\/([^#]*)#Intent;(?:.*;)?scheme=([^;]+);/i) ?? [];
  return scheme ? `${scheme}://${rest}` : url;
}

/**
 * Opens a URL in the browser, or in the app that handles its scheme. Doesn't check first if the URL can be opened,
 * because phones allow this check only for a few schemes.
 */
export async function openLink(url: string, refusal = 'Can not open the page'): Promise<void> {
  const address = withoutIntent(url);
  try {
    if (refused.includes(schemeOf(address))) throw new Error('Refused');
    await links.open(address);
  } catch {
    toast.show(refusal, 'long');
  }
}
