import { links } from '../../platform/links';
import { toast } from '../../platform/toast';
import { schemeOf } from './addresses';

/** These run code or show what lies on the phone, and nothing of ours is reached by them. */
const refused = ['javascript', 'data', 'file', 'content', 'blob'];

/** Pages name an app of Android's by "intent://pay?am=1#Intent;scheme=upi;…;end", which only browsers understand. */
function withoutIntent(url: string): string {
  const [, rest, scheme] = url.match(/^intent:\/\/([^#]*)#Intent;(?:.*;)?scheme=([^;]+);/i) ?? [];
  return scheme ? `${scheme}://${rest}` : url;
}

/**
 * Opens an address outside the app: the browser, or the app that its scheme belongs to. Phones tell of few schemes
 * whether they can be opened, and open the others all the same.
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
