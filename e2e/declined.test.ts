import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { journal, planAnswer } from '../sandbox/journal';
import { controlsOf, limitsOf } from '../sandbox/records/cardControl';
import { personNamed } from '../sandbox/state';
import { atHome, enterPin, journey, open, press, see, send, signIn } from './phone';

let messages = 0;
/**
 * Sends a push notification about a declined payment. The payment was declined because of the customer's own card
 * settings.
 */
const decline = (page: Page, declineReason: string, merchant = 'Kyoto Gardens') => {
  const payment = { currency: 'JPY', amount: '4800', merchant, declineReason, cardNetwork: 'VISA' };
  const message = {
    messageId: `declined-${++messages}`,
    notification: { title: `Declined: ${merchant}`, body: 'See what you can do' },
    data: {
      notificationType: declineReason,
      notifee: JSON.stringify({ id: merchant, title: 'Declined', body: 'See what you can do' }),
      additionalParams: JSON.stringify(payment),
      redirectionType: 'SCREEN',
      redirectionValue: 'InternationalTransDeclined',
      redirectParam: JSON.stringify(payment),
    },
  };
  return send(page, 'push', message);
};
const tap = (page: Page, merchant = 'Kyoto Gardens') => press(page, `Notification: Declined: ${merchant}`);
const tick = (page: Page, name: string) => page.getByRole('checkbox', { name, exact: true });

/**
 * Returns all requests that change a limit or control of the card. The app may send them only after the customer has
 * pressed a button.
 */
const changes = () => ['updateAuthControlsV4', 'velocityPutListV2'].flatMap((key) => journal(key));

journey(
  'the notification about a declined international payment opens a page where the customer can allow these payments and increase the limit',
  'asha',
  async (page) => {
    const asha = personNamed('asha');
    const { international } = controlsOf(asha, asha.cards[0].cardToken).controls;
    international.allowEcom = false;
    await signIn(page);
    await decline(page, 'INTER_ECOM_DISABLED');
    await tap(page);
    await see(page, 'international transactions are disabled');
    await tick(page, 'Online').click();
    await press(page, 'Save Changes');
    await see(page, 'Your card controls for international payments are saved');
    assert.equal(international.allowEcom, true);

    await press(page, 'Review Limits');
    await press(page, 'Change limit: Per Transaction Limit');
    await page.getByRole('textbox', { name: 'Set Per Transaction Limit' }).fill('1,00,000');
    await press(page, 'Save');
    await see(page, '₹ 1,00,000.00');
    assert.equal(limitsOf(asha).amountLimit, 50_000);
    // After a failed request, the entered limit stays in the field.
    planAnswer({ key: 'velocityPutListV2', status: 409 });
    await press(page, 'Save Changes');
    await press(page, 'Retry Now');
    await see(page, 'Your limits for international payments are saved');
    assert.equal(limitsOf(asha).amountLimit, 100_000);
    await press(page, 'Ok');
    await atHome(page);
  },
);

journey(
  'if a customer taps a notification about a declined payment before the login, the notification opens after the login',
  'asha',
  async (page) => {
    await see(page, 'Show PIN');
    await decline(page, 'DOM_LIMIT_EXCEEDED');
    await tap(page);
    await enterPin(page);
    await see(page, 'domestic transaction limit');
    await page.keyboard.press('Escape');
    await atHome(page);

    // The back button returns to the page that was open before the notification.
    await open(page, 'LockCard');
    await decline(page, 'DOM_LIMIT_EXCEEDED');
    await tap(page);
    await see(page, 'domestic transaction limit');
    await page.keyboard.press('Escape');
    await see(page, 'Why do you want to lock your card?');
  },
);

journey(
  'after a declined payment, the card controls stay unchanged until the customer confirms a change',
  'asha',
  async (page) => {
    const asha = personNamed('asha');
    const { domestic, international } = controlsOf(asha, asha.cards[0].cardToken).controls;
    Object.assign(international, { allowEcom: false });
    Object.assign(domestic, { allowEcom: false });
    await signIn(page);
    planAnswer({ key: 'cardAuthControlsList', delayMs: 900 });
    await decline(page, 'INTER_ECOM_DISABLED');
    await tap(page);
    await decline(page, 'DOM_ECOM_DISABLED', 'Annapurna Stores');
    await tap(page, 'Annapurna Stores');
    await see(page, 'Enable domestic transaction controls');
    await tick(page, 'Online').click();

    // Two things happen before this change is saved: a late response for the payment abroad, and another notification.
    await page.waitForTimeout(900);
    await see(page, 'Enable domestic transaction controls');
    await decline(page, 'INTER_ECOM_DISABLED', 'Kyoto Books');
    await tap(page, 'Kyoto Books');
    await see(page, 'Enable international transaction controls');
    await page.getByRole('checkbox', { name: 'Online', checked: false }).waitFor();
    assert.deepEqual(changes(), []);

    // The change for one payment is saved after the next payment was opened. Its response must not be shown for the
    // next payment.
    planAnswer({ key: 'updateAuthControlsV4', delayMs: 3000 });
    await tick(page, 'Online').click();
    await press(page, 'Save Changes');
    await decline(page, 'DOM_LIMIT_EXCEEDED', 'Annapurna Stores');
    await tap(page, 'Annapurna Stores');
    await see(page, 'Update transaction limits');
    await page.waitForTimeout(3200);
    assert.equal(await page.getByText(/are saved/).count(), 0);
    assert.deepEqual([international.allowEcom, domestic.allowEcom, changes().length], [true, false, 1]);
  },
);
