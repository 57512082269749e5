import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { sleep } from '../core/helpers/sleep';
import { journal, planAnswer } from '../sandbox/journal';
import { controlsOf } from '../sandbox/records/cardControl';
import { approvalMessage, type Purchase } from '../sandbox/records/purchase';
import { endSessions } from '../sandbox/sessions';
import { personNamed } from '../sandbox/state';
import { atHome, enterPin, journey, open, PIN, press, see, send, signIn } from './phone';
import { drag, swipe } from './swipe';

type Where = 'front' | 'background' | 'notRunning';

/** Simulates a purchase that the customer must approve in the app. */
const buy = (page: Page, details: Partial<Purchase> = {}, where: Where = 'front') =>
  send(page, 'push', { ...approvalMessage(details), where });

/** Returns the customer's decisions that the backend has received, as "<id> yes" or "<id> no". */
const decisions = () =>
  journal('s2pAuthorize').map(({ body }) => {
    const { tranId, result } = body as { tranId: string; result: boolean };
    return `${tranId} ${result ? 'yes' : 'no'}`;
  });

/**
 * Returns all requests that approve a purchase or change a limit or control of the card. The app may send them only
 * after the customer has pressed a button.
 */
const changes = () =>
  ['s2pAuthorize', 'updateAuthControlsV4', 'velocityPutListV2', 'update_card_details'].flatMap((key) =>
    journal(key),
  );

journey(
  'the customer approves an online card purchase by swiping a slider in the app',
  'asha',
  async (page) => {
    await signIn(page);
    await buy(page);
    await see(page, 'Blue Lantern Books');
    await swipe(page);
    await see(page, 'Transaction Verified!');
    assert.deepEqual(decisions(), ['acs-1 yes']);
    await press(page, 'Done');
    await page.getByText('Transaction Verified!').filter({ visible: true }).waitFor({ state: 'detached' });
    // The available limit on the home tab is lower after the purchase.
    await page.getByLabel('₹ 1,36,265.00').waitFor();
  },
);

journey(
  'if the response to the approval of a purchase is lost, the app asks the customer to check the transactions first',
  'asha',
  async (page) => {
    await signIn(page);
    await buy(page);
    planAnswer({ key: 's2pAuthorize', isLost: true });
    await swipe(page);
    // The browser repeats the lost request automatically. The backend responds that the purchase is no longer waiting
    // for approval.
    await see(page, 'Check before you pay again');
    await press(page, 'See your transactions');
    await atHome(page);
    await see(page, 'Blue Lantern Books');
    const { transactions } = personNamed('asha');
    assert.equal(transactions.filter(({ merchant }) => merchant === 'Blue Lantern Books').length, 1);
  },
);

journey(
  'if a purchase needs approval while the customer is logged out, the app shows the purchase after the login',
  'asha',
  async (page) => {
    await see(page, 'Show PIN');
    await buy(page, {}, 'notRunning');
    await enterPin(page);
    await swipe(page);
    await see(page, 'Transaction Verified!');
  },
);

journey(
  'to approve a purchase, the customer can switch on online payments and increase the limit for them',
  'asha',
  async (page) => {
    const asha = personNamed('asha');
    const { controls } = controlsOf(asha, asha.cards[0].cardToken);
    controls.domestic.allowEcom = false;
    await signIn(page);
    await buy(page, { amount: 45_678 });
    await see(page, 'Activate Online Transactions');
    await page.waitForTimeout(500);
    await press(page, 'Activate');
    await see(page, 'Increase your limit for online payments in India?');
    await page.getByLabel('New limit in rupees').fill('45000');
    await page.waitForTimeout(500);
    await press(page, 'Increase limit');
    await see(page, 'Amount should be greater than 45678.00');
    assert.equal(journal('velocityPutListV2').length, 0);
    await page.getByLabel('New limit in rupees').fill('46000');
    await press(page, 'Increase limit');
    await see(page, 'Swipe to approve');
    await swipe(page);
    await see(page, 'Transaction Verified!');
    assert.equal(controls.domestic.allowEcom, true);
  },
);

/**
 * Waits until the home tab and UPI have loaded all their data. Later requests would also report the expired session,
 * which this test doesn't expect.
 */
async function waitForLastRequest(page: Page): Promise<void> {
  await see(page, 'Total amount due');
  await see(page, 'Blue Lantern Cafe');
  let asked: number;
  do {
    asked = journal().length;
    await sleep(1500);
  } while (journal().length > asked);
}

journey(
  'if the session has expired when a purchase needs approval, the customer enters the app PIN once and then approves the purchase',
  'asha',
  async (page) => {
    await signIn(page);
    await waitForLastRequest(page);
    endSessions();
    await buy(page);
    await see(page, 'Enter 4 digit Quorvel App PIN');
    await page.getByLabel('App PIN').pressSequentially(PIN);
    await see(page, 'Swipe to approve');
    assert.deepEqual(decisions(), []);
    await swipe(page);
    await see(page, 'Transaction Verified!');
  },
);

journey(
  'if the session expires during the approval of a purchase, one login is enough for all open pages',
  'asha',
  async (page) => {
    await signIn(page);
    await waitForLastRequest(page);
    endSessions();
    await buy(page);
    await see(page, 'Enter 4 digit Quorvel App PIN');
    await open(page, 'MyControls');
    await press(page, 'Ok');
    await enterPin(page);
    await swipe(page);
    await see(page, 'Transaction Verified!');
  },
);

journey(
  'a purchase that waits for approval is shown again after the customer has logged in again',
  'asha',
  async (page) => {
    await signIn(page);
    await open(page, 'MyControls');
    await page.getByRole('switch', { name: 'Visa card' }).click();
    await see(page, 'Lock your Visa card?');
    await buy(page);
    await swipe(page, 0.5);
    await open(page, 'FirstScreen');
    await see(page, 'Show PIN');
    assert.equal(await page.getByText('Swipe to approve').count(), 0);
    await enterPin(page);
    await swipe(page);
    await see(page, 'Transaction Verified!');
    assert.deepEqual(decisions(), ['acs-1 yes']);
  },
);

journey(
  'a purchase is approved only if the customer swipes to approve exactly this purchase',
  'asha',
  async (page) => {
    const asha = personNamed('asha');
    controlsOf(asha, asha.cards[0].cardToken).controls.international.allowEcom = false;
    await signIn(page);
    // Opens another sheet first. It must stay open below the purchases.
    await open(page, 'MyControls');
    await page.getByRole('switch', { name: 'Visa card' }).click();
    await see(page, 'Lock your Visa card?');

    // Another purchase replaces the first one before its data is loaded, and push messages arrive twice.
    const abroad = { acsTransactionId: 'abroad', currency: 'USD', amount: 40 };
    planAnswer({ key: 'cardAuthControlsList', delayMs: 700 });
    planAnswer({ key: 's2pVelocityControls', delayMs: 500 });
    await buy(page, abroad);
    await buy(page, { acsTransactionId: 'first', merchantName: 'First Shop' });
    await buy(page, { acsTransactionId: 'first', merchantName: 'First Shop' });
    await see(page, 'First Shop');
    await see(page, 'Swipe to approve');
    await page.waitForTimeout(800);
    await see(page, 'First Shop');
    assert.deepEqual(changes(), []);

    // Swipes only a part of the way. Then another purchase replaces the first one during a swipe.
    await swipe(page, 0.6);
    await drag(page);
    await buy(page, { acsTransactionId: 'second', merchantName: 'Second Shop' });
    await see(page, 'Second Shop');
    await see(page, 'Swipe to approve');
    await page.mouse.up();
    await page.waitForTimeout(300);
    assert.deepEqual(changes(), []);

    // A purchase that the customer has closed is neither approved nor declined, and can be shown again.
    await page.keyboard.press('Escape');
    await page.getByText('Second Shop').waitFor({ state: 'detached' });
    await buy(page, { acsTransactionId: 'second', merchantName: 'Second Shop' });
    await see(page, 'Swipe to approve');
    assert.deepEqual(changes(), []);

    planAnswer({ key: 's2pAuthorize', delayMs: 2000 });
    await swipe(page);
    await buy(page, abroad);
    await see(page, 'Activate International Usage');
    await page.waitForTimeout(2200);
    // The late response for the second purchase must change neither the open sheet nor the card's controls.
    await see(page, 'Activate International Usage');
    assert.deepEqual(decisions(), ['second yes']);
    assert.equal(changes().length, 1);
    await page.keyboard.press('Escape');
    await page.getByText('Activate International Usage').waitFor({ state: 'detached' });
    await see(page, 'Lock your Visa card?');
  },
);

journey(
  'if a second notification about an unusual purchase is tapped, the app asks about the second purchase, not the first',
  'asha',
  async (page) => {
    await signIn(page);
    const pressAction = { id: 'ApproveFailedTransaction' };
    for (const transactionId of ['first', 'second']) {
      const title = `Unusual: ${transactionId}`;
      const message = {
        messageId: transactionId,
        data: {
          notificationType: 'VELOCITY_DECLINE',
          notifee: JSON.stringify({
            id: transactionId,
            title,
            body: 'Was it you?',
            android: { pressAction },
          }),
          transactionId,
          rrn: `rrn-${transactionId}`,
          redirectionType: 'SCREEN',
        },
      };
      await send(page, 'push', message);
      await press(page, `Notification: ${title}`);
      await see(page, 'Did you make this purchase?');
      await press(page, 'No, it wasn’t me');
      await see(page, 'We have stopped this purchase');
    }
    const asked = journal('velocity_transaction').map(({ query }) => query.transactionToken);
    assert.deepEqual([asked, journal('velocity_decline').length], [['first', 'second'], 2]);
  },
);
