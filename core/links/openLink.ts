import { links } from '../../platform/links';
import { toast } from '../../platform/toast';
import { schemeOf } from './addresses';

/** These run code or show what lies on the phone, and nothing of ours is reached by them. */
const refused = ['javascript', 'data', 'file', 'content', 'blob'];

/** Opens an address outside the app: the browser, or the app that its scheme belongs to. */
export async function openLink(url: string, refusal = 'Can not open the page'): Promise<void> {
  try {
    const mayOpen = !refused.includes(schemeOf(url)) && (await links.canOpen(url));
    if (mayOpen) await links.open(url);
    else toast.show(refusal, 'long');
  } catch {
    toast.show('Error Occurred', 'long');
  }
}
