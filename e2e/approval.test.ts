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

/** A shop asks for the customer's approval. */
const buy = (page: Page, details: Partial<Purchase> = {}, where: Where = 'front') =>
  send(page, 'push', { ...approvalMessage(details), where });

/** What the backend was told, as "id yes" or "id no". */
const decisions = () =>
  journal('s2pAuthorize').map(({ body }) => {
    const { tranId, result } = body as { tranId: string; result: boolean };
    return `${tranId} ${result ? 'yes' : 'no'}`;
  });

/** Everything that only a press of the customer may send. */
const changes = () =>
  ['s2pAuthorize', 'updateAuthControlsV4', 'velocityPutListV2', 'update_card_details'].flatMap((key) =>
    journal(key),
  );

journey('a purchase is approved with one swipe', 'asha', async (page) => {
  await signIn(page);
  await buy(page);
  await see(page, 'Blue Lantern Books');
  await swipe(page);
  await see(page, 'Transaction Verified!');
  assert.deepEqual(decisions(), ['acs-1 yes']);
  await press(page, 'Done');
  await page.getByText('Transaction Verified!').filter({ visible: true }).waitFor({ state: 'detached' });
  // The home below says what is left to spend.
  await page.getByLabel('₹ 1,36,265.00').waitFor();
});

journey(
  'an approval whose answer is lost leads to the transactions, not to a second payment',
  'asha',
  async (page) => {
    await signIn(page);
    await buy(page);
    planAnswer({ key: 's2pAuthorize', isLost: true });
    await swipe(page);
    // The browser repeats the request by itself, and is told that the purchase doesn't wait any more.
    await see(page, 'Check before you pay again');
    await press(page, 'See your transactions');
    await atHome(page);
    await see(page, 'Blue Lantern Books');
    const { transactions } = personNamed('asha');
    assert.equal(transactions.filter(({ merchant }) => merchant === 'Blue Lantern Books').length, 1);
  },
);

journey('a purchase that came before the sign-in is asked after it', 'asha', async (page) => {
  await see(page, 'Show Password');
  await buy(page, {}, 'notRunning');
  await enterPin(page);
  await swipe(page);
  await see(page, 'Transaction Verified!');
});

journey('blocked controls and a low limit are changed at the customer’s press', 'asha', async (page) => {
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
});

/** Waits until the home tab and UPI, which starts late, have all that they ask for: they would ask for a sign-in. */
async function quiet(page: Page): Promise<void> {
  await see(page, 'Total amount due');
  await see(page, 'Blue Lantern Cafe');
  let asked: number;
  do {
    asked = journal().length;
    await sleep(1500);
  } while (journal().length > asked);
}

journey('a session that expires in the middle costs one PIN', 'asha', async (page) => {
  await signIn(page);
  await quiet(page);
  endSessions();
  await buy(page);
  await see(page, 'Enter 4 digit Quorvel App PIN');
  await page.getByLabel('App PIN').pressSequentially(PIN);
  await see(page, 'Swipe to approve');
  assert.deepEqual(decisions(), []);
  await swipe(page);
  await see(page, 'Transaction Verified!');
});

journey('one PIN is enough, too, when the page below finds the session expired', 'asha', async (page) => {
  await signIn(page);
  await quiet(page);
  endSessions();
  await buy(page);
  await see(page, 'Enter 4 digit Quorvel App PIN');
  await open(page, 'MyControls');
  await press(page, 'Ok');
  await enterPin(page);
  await swipe(page);
  await see(page, 'Transaction Verified!');
});

journey('a purchase shows over an open sheet, and again after a new sign-in', 'asha', async (page) => {
  await signIn(page);
  await open(page, 'MyControls');
  await page.getByRole('switch', { name: 'Visa card' }).click();
  await see(page, 'Lock your Visa card?');
  await buy(page);
  await swipe(page, 0.5);
  await open(page, 'FirstScreen');
  await see(page, 'Show Password');
  assert.equal(await page.getByText('Swipe to approve').count(), 0);
  await enterPin(page);
  await swipe(page);
  await see(page, 'Transaction Verified!');
  assert.deepEqual(decisions(), ['acs-1 yes']);
});

journey('nothing is approved, opened or raised without a press for that purchase', 'asha', async (page) => {
  const asha = personNamed('asha');
  controlsOf(asha, asha.cards[0].cardToken).controls.international.allowEcom = false;
  await signIn(page);
  // Another question is already open, and stays unanswered below all that follows.
  await open(page, 'MyControls');
  await page.getByRole('switch', { name: 'Visa card' }).click();
  await see(page, 'Lock your Visa card?');

  // Answers that come late, about purchases that have been replaced, and messages that come again.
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

  // A short stroke, and one that ends when another purchase is already on the sheet.
  await swipe(page, 0.6);
  await drag(page);
  await buy(page, { acsTransactionId: 'second', merchantName: 'Second Shop' });
  await see(page, 'Second Shop');
  await see(page, 'Swipe to approve');
  await page.mouse.up();
  await page.waitForTimeout(300);
  assert.deepEqual(changes(), []);

  // One that is closed stays undecided, and can be asked about again.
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
  // The answer about the second one neither moved the sheet nor touched the controls.
  await see(page, 'Activate International Usage');
  assert.deepEqual(decisions(), ['second yes']);
  assert.equal(changes().length, 1);
  await page.keyboard.press('Escape');
  await page.getByText('Activate International Usage').waitFor({ state: 'detached' });
  await see(page, 'Lock your Visa card?');
});

journey('of two purchases that looked unusual the tapped one is asked about', 'asha', async (page) => {
  await signIn(page);
  const pressAction = { id: 'ApproveFailedTransaction' };
  for (const transactionId of ['first', 'second']) {
    const title = `Unusual: ${transactionId}`;
    const message = {
      messageId: transactionId,
      data: {
        notificationType: 'VELOCITY_DECLINE',
        notifee: JSON.stringify({ id: transactionId, title, body: 'Was it you?', android: { pressAction } }),
        transactionId,
        rrn: `rrn-${transactionId}`,
        redirectionType: 'SCREEN',
      },
    };
    await send(page, 'push', message);
    await press(page, `Notification: ${title}`);
    await see(page, 'Was this you?');
    await press(page, 'No, it wasn’t');
    await see(page, 'This purchase will stay declined');
  }
  const asked = journal('velocity_transaction').map(({ query }) => query.transactionToken);
  assert.deepEqual([asked, journal('velocity_decline').length], [['first', 'second'], 2]);
});
