/*
 * Checks what happens when a customer taps a notification while the app is in front, in the
 * background or not running. A push is first delivered with receive or send, then tapped on the
 * page or through a notification event, and the route shows where the tap led. The bill journey
 * needs no push of its own, because closing the month brings the notification.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { personNamed } from '../sandbox/state';
import { getMoney } from '../ui/money/getMoney';
import { atHome, enterPin, journey, open, press, see, send, signIn, waitForRoute } from './phone';

const tap = (page: Page, title: string) =>
  page.getByRole('button', { name: `Notification: ${title}` }).click();

/**
 * The values in data are strings, so the redirect parameters and the notifee content are packed as
 * JSON. The transaction ID in them decides which purchase opens.
 */
const purchase = {
  messageId: 'm1',
  data: {
    notificationType: 'purchase',
    redirectionType: 'SCREEN',
    redirectionValue: 'TransactionsDetails',
    redirectParam: '{"transactionId":"412300000001"}',
    currency: 'INR',
    notifee: JSON.stringify({
      id: 'n1',
      title: 'Card used',
      body: '₹ 250.50 at Blue Lantern Cafe. If this wasn’t you, tell us at once.',
      android: {
        channelId: 'transactional',
        pressAction: { id: 'screenNameHere' },
        actions: [
          { title: 'Dispute', pressAction: { id: 'dispute' } },
          { title: 'Read', pressAction: { id: 'read' } },
        ],
      },
    }),
  },
};
type Where = 'front' | 'background' | 'notRunning';
const receive = (page: Page, where: Where) => send(page, 'push', { ...purchase, where });

journey(
  'while the app is open, tapping a notification about a purchase opens the purchase, and "Read" closes the notification',
  'asha',
  async (page) => {
    await signIn(page);
    await receive(page, 'front');
    await tap(page, 'Card used');
    await waitForRoute(page, 'TransactionsDetails');
    assert.equal(await page.getByText('Card used').count(), 0);

    // A new message ID makes this a second message, although the notification inside it is still
    // n1.
    await send(page, 'push', { ...purchase, messageId: 'm2' });
    await press(page, 'Read');
    await page.getByText('Card used').waitFor({ state: 'detached' });
    // The route must still be the same, because "Read" only closes the notification and opens
    // nothing.
    await waitForRoute(page, 'TransactionsDetails');
  },
);

journey(
  'a notification about a purchase opens the purchase if the customer taps it while the app is in the background',
  'asha',
  async (page) => {
    await signIn(page);
    await receive(page, 'background');
    // The ID has to match the one inside the notifee content, since it tells which notification is
    // tapped.
    await send(page, 'notification', { id: 'n1', where: 'background' });
    await waitForRoute(page, 'TransactionsDetails');
  },
);

journey(
  'if the customer starts the app by tapping a notification about a purchase, the purchase opens after the login',
  'asha',
  async (page) => {
    await see(page, 'Show PIN');
    await receive(page, 'notRunning');
    await send(page, 'notification', { id: 'n1', where: 'notRunning' });
    await enterPin(page);
    await waitForRoute(page, 'TransactionsDetails');
    await open(page, 'HomeScreen');
    await atHome(page);
    // Waits and checks the home tab again, to catch a purchase page that opens a second time with
    // a delay.
    await page.waitForTimeout(300);
    await atHome(page);
  },
);

journey(
  'a notification about the monthly bill opens the bill, and the home tab shows the new amount',
  'asha',
  async (page) => {
    await signIn(page);
    await see(page, '₹ 12,500.50');
    await page.evaluate(() => void window.sandbox?.closeMonth('asha'));
    await tap(page, 'Your bill is ready');
    await waitForRoute(page, 'QuorvelStatement');
    // A sheet explains that this bill contains an unpaid amount of the previous bill.
    await see(page, '₹ 12,500.50 of this bill is left over from your last one.');
    await page.keyboard.press('Escape');
    await press(page, 'Back');
    const { tad } = personNamed('asha').bill;
    // Without this check, the next line could pass with the old amount of 12,500.50 still on the
    // page.
    assert.notEqual(tad, 12500.5);
    await see(page, getMoney(tad));
  },
);
