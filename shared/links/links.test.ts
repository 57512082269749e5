/*
 * Checks which addresses reach the phone when the app opens a link, a legal page or the dialler.
 * The tests read `phone.openedLinks`, which lists the opened URLs in order, and the mocked toast,
 * which carries the error message when nothing could be opened.
 */
import { openLegalLink } from '../../core/links/openLegalLink';
import { openLink } from '../../core/links/openLink';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { CallRedirection } from '../../features/home/suggestions/CallRedirection';
import { links } from '../../platform/links';
import { os } from '../../platform/os';
import { toast } from '../../platform/toast';
import { phone } from '../../sandbox/testing';

beforeEach(() => {
  jest.spyOn(toast, 'show').mockImplementation(() => {});
  // With `true` here, a dangerous URL can't be refused merely because the phone has no app for it.
  jest.spyOn(links, 'canOpen').mockResolvedValue(true);
});

test.each([
  'javascript:alert(1)',
  ' JavaScript:alert(1)',
  'java\nscript:alert(1)',
  '\u0001data:text/html,x',
  'file:///etc/hosts',
  'content://contacts',
  'blob:https://a.example/1',
  'intent://x#Intent;package=y;scheme=file;end',
])('`openLink` never opens dangerous URLs such as %p', async (url) => {
  await openLink(url);
  expect(phone.openedLinks).toEqual([]);
  expect(toast.show).toHaveBeenCalledWith('Can not open the page', 'long');
});

test('`openLink` opens websites and other apps, and shows an error if a URL can’t be opened', async () => {
  // Only the scheme counts, so `javascript:` inside the query doesn't block a website.
  await openLink('https://a.example/?next=javascript:1');
  await openLink('whatsapp://send');
  expect(phone.openedLinks).toEqual(['https://a.example/?next=javascript:1', 'whatsapp://send']);
  // `canOpen` returns false for schemes that the app doesn't declare, but the phone can still open them.
  jest.mocked(links.canOpen).mockResolvedValue(false);
  await openLink('somebank://pay?am=1');
  await openLink('intent://pay?am=1#Intent;scheme=bhim;package=x;end');
  expect(phone.openedLinks.slice(2)).toEqual(['somebank://pay?am=1', 'bhim://pay?am=1']);
  jest.spyOn(links, 'open').mockRejectedValueOnce(new Error('No app'));
  await openLink('nowhere://x');
  expect(toast.show).toHaveBeenLastCalledWith('Can not open the page', 'long');
});

test('a link to the privacy policy opens the policy of the customer’s bank', async () => {
  Object.assign(GLOBAL_DATA, { bankCode: 'SIB', product: 'QVL' });
  await openLegalLink('privacy');
  expect(phone.openedLinks).toEqual(['https://www.quorvel.example/legal/sib/secured/privacy']);
  GLOBAL_DATA.bankCode = 'NONE';
  await openLegalLink('privacy');
  // Still the one link from before, because the bank code `NONE` leads to no policy.
  expect(phone.openedLinks).toHaveLength(1);
  expect(toast.show).toHaveBeenLastCalledWith('Error Occurred', 'long');
});

test('`CallRedirection` dials the last ten digits of a phone number', async () => {
  await CallRedirection('+91 98765-43210');
  os.name = 'ios';
  // The digits are 919876543210, so keeping the last ten drops the country code 91.
  await CallRedirection('+91 98765-43210');
  expect(phone.openedLinks).toEqual(['tel:9876543210', 'telprompt:9876543210']);
});
