/*
 * Tests how redeeming a gift card copies its PIN or code, and when the copy and its notification
 * disappear again. The tests act on a simulated `phone` and read the results from its clipboard,
 * notifications and opened links. Fake timers let minutes pass at once, so the order of the time
 * steps matters in each test.
 */
import { endSession } from '../../../core/session/endSession';
import { keyValueStore } from '../../../platform/keyValueStore';
import { os } from '../../../platform/os';
import { toast } from '../../../platform/toast';
import { phone, signInAs } from '../../../sandbox/testing';
import { copyCardDetail } from '../../../shared/home/copyCardDetail';
import { copySecret } from './copySecret';
import { redeemNow } from './redeemNow';

const [CODE, PIN] = ['SHOP-1111', '4321'];
const cardWith = (voucher: object) => ({
  orderNo: 'ORD-1',
  itemName: 'Sahyadri Books',
  voucher: { redemptionLink: 'https://shop.example/redeem', ...voucher },
});
const whole = cardWith({ redemptionCode: CODE, redemptionPin: PIN });
const say = jest.spyOn(toast, 'show');
const said = () => say.mock.calls.map(([text]) => text);

// Resetting the spy also forgets earlier messages, so `said()` starts empty. Signing in happens
// before the fake timers are installed, and therefore runs on real ones.
beforeEach(async () => {
  say.mockReset().mockReturnValue();
  await signInAs('asha');
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

test.each([
  [
    'a code and a PIN',
    { redemptionCode: CODE, redemptionPin: PIN },
    PIN,
    'PIN copied to Clipboard',
    [CODE, PIN],
  ],
  ['only a code', { redemptionCode: CODE }, CODE, 'Code copied to Clipboard', [CODE]],
  ['only a PIN', { redemptionPin: PIN }, PIN, 'PIN copied to Clipboard', [PIN]],
])(
  'redeeming a gift card with %s copies the PIN, or the code if there is no PIN, and opens the merchant’s page',
  async (_, voucher, copied, text, shown) => {
    await redeemNow(cardWith(voucher));
    expect(phone.clipboard).toBe(copied);
    expect(said()).toEqual([text]);
    const [{ title, body = '' }] = phone.shownNotifications;
    expect(title).toBe('Sahyadri Books');
    // The clipboard holds only one of the two secrets, but the notification must show both if the
    // card has both.
    for (const each of shown) expect(body).toContain(each);
    expect(body).not.toContain('undefined');
    await jest.advanceTimersByTimeAsync(0);
    expect(phone.openedLinks).toEqual(['https://shop.example/redeem']);
  },
);

test('if a gift card has neither a code nor a PIN, redeeming the gift card shows an error', async () => {
  await redeemNow(cardWith({}));
  expect(said()).toEqual(['Please try after some time!']);
  expect([phone.clipboard, phone.openedLinks, phone.shownNotifications]).toEqual(['', [], []]);
});

test('logging out removes a copied gift card code from the clipboard, and closes the notification about the code', async () => {
  await redeemNow(whole);
  endSession();
  await jest.advanceTimersByTimeAsync(0);
  expect([phone.clipboard, phone.shownNotifications]).toEqual(['', []]);
  phone.clipboard = 'the next customer’s';
  // The timer from the copy still fires here, but must leave the next customer's text alone.
  await jest.advanceTimersByTimeAsync(60_000);
  expect(phone.clipboard).toBe('the next customer’s');
});

// The first code is due at 60 s and the PIN, copied at 40 s, at 100 s. At 80 s the first timer has
// fired without touching the PIN or its notification. At 120 s the second timer has removed the
// notification, but not the card number copied at 80 s.
test('the timer that removes a gift card code from the clipboard doesn’t remove a card number copied after the code', async () => {
  await copySecret('code', 'FIRST-1');
  await jest.advanceTimersByTimeAsync(40_000);
  await redeemNow(whole);
  await jest.advanceTimersByTimeAsync(40_000);
  expect([phone.clipboard, phone.shownNotifications.length]).toEqual([PIN, 1]);
  await copyCardDetail('4111111111114321');
  await jest.advanceTimersByTimeAsync(40_000);
  expect([phone.clipboard, phone.shownNotifications.length]).toEqual(['4111111111114321', 0]);
});

test('a copied gift card code is removed from the clipboard after a minute', async () => {
  const store = jest.spyOn(keyValueStore, 'set');
  await redeemNow(whole);
  // The timer clears the clipboard whatever it contains, because `isCopied` only tracks what the
  // app itself has copied.
  phone.clipboard = 'something else';
  await jest.advanceTimersByTimeAsync(59_000);
  expect(phone.shownNotifications).toHaveLength(1);
  await jest.advanceTimersByTimeAsync(1_000);
  expect([phone.clipboard, phone.shownNotifications]).toEqual(['', []]);
  expect(said().filter((text) => text === 'PIN removed from Clipboard')).toHaveLength(2);
  const kept = JSON.stringify([phone.reports, store.mock.calls]);
  for (const secret of [CODE, PIN]) expect(kept).not.toContain(secret);
});

// `setSystemTime` moves the clock without firing timers, as if the app were frozen, whereas the
// second way fires them while the app is in the background. In both cases the timer in
// `copySecret.ts` leaves the clipboard alone: it fires either too late or while the app isn't
// active. Clearing the PIN is then up to `backgroundProcess`.
describe.each([
  ['the phone has paused the app', () => jest.setSystemTime(Date.now() + 300_000)],
  ['the app has run in the background', () => jest.advanceTimersByTimeAsync(300_000)],
])('what happens to a copied gift card PIN after %s', (_, stayAway) => {
  test.each([
    ['clears the PIN from the clipboard', PIN, ''],
    ['keeps a text that was copied in another app', 'a line of a poem', 'a line of a poem'],
  ])(
    'if the customer returns to the app five minutes after redeeming a gift card, the app %s',
    async (_text, copied, left) => {
      os.name = 'ios';
      await redeemNow(whole);
      phone.appState = 'background';
      phone.clipboard = copied;
      await stayAway();
      expect(phone.clipboard).toBe(copied);
      phone.appState = 'active';
      await phone.send('appState', 'active');
      // After a pause, the timer still has its full minute to run. It removes the notification
      // even when it is too late to clear the clipboard.
      await jest.advanceTimersByTimeAsync(60_000);
      expect([phone.clipboard, phone.shownNotifications]).toEqual([left, []]);
    },
  );
});
