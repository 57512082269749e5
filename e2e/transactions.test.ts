/*
 * Covers the pages around card transactions: repaying a purchase with points, using the list with
 * a keyboard, transferring a refund and reading the bills of an old card. Each journey signs in,
 * opens its page directly with `open`, and then acts as the customer would. Three of them also
 * look behind the screen, at the customer's record through personNamed or at the recorded requests
 * through journal.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { journal } from '../sandbox/journal';
import { personNamed } from '../sandbox/state';
import { journey, open, press, see, signIn, waitForRoute } from './phone';

/**
 * Drags a transaction to the right. Waits for the text `under` first. It appears below the row when the reward points
 * are loaded, and the row can't be dragged before.
 */
async function dragRight(page: Page, text: string, under: string): Promise<void> {
  await see(page, under);
  // Waits for the page's opening animation.
  await page.waitForTimeout(1000);
  // The box is a snapshot of the position. If the row were still moving, the mouse would press
  // beside it. The result is null if the row isn't visible, which the assertion below turns into a
  // failure.
  const row = await page.getByRole('button', { name: text }).first().boundingBox();
  assert(row);
  const y = row.y + row.height / 2;
  await page.mouse.move(row.x + 40, y);
  await page.mouse.down();
  // The mouse travels 250 pixels, from 40 to 290 right of the row's edge, in 12 moves of about 21
  // pixels. The app thus receives a gradual movement and not one jump.
  await page.mouse.move(row.x + 290, y, { steps: 12 });
  await page.mouse.up();
}

journey(
  'the customer can repay a purchase with reward points by dragging the purchase to the right',
  'asha',
  async (page) => {
    await signIn(page);
    await open(page, 'TransactionSearch', { searchText: 'o' });
    await see(page, 'Sahyadri Books');
    // The row can be dragged even if the points don't suffice. The drag then has to explain how
    // many are needed.
    await dragRight(page, 'Sahyadri Books', 'Inadequate points.');
    await see(page, 'You need 13,490 points');
    await press(page, 'Got It');

    await open(page, 'TransactionSearch', { searchText: 'cafe' });
    await see(page, 'Blue Lantern Cafe');
    await dragRight(page, 'Blue Lantern Cafe', 'Repay now with');
    await press(page, 'Redeem Now');
    await see(page, 'of the card bill with');
    await press(page, 'Done');
    await page.getByRole('button', { name: 'Blue Lantern Cafe' }).click();
    await see(page, 'Paid with Points');
    // Reads the points left in the backend's record, so the deduction itself is checked and not
    // just the text on the page.
    assert.deepEqual(personNamed('asha').rewardPoints, 1695);

    await open(page, 'HomeScreen');
    // The label uses Indian digit grouping: 137,750 is written as 1,37,750.
    await page.getByLabel('₹ 1,37,750.00').first().waitFor();
  },
);

journey(
  'customers can use a hardware keyboard to press a transaction and the info button beside it',
  'sudha',
  async (page) => {
    await signIn(page);
    await open(page, 'TransactionSearch', { searchText: 'lotus' });
    const row = page.getByRole('button', { name: 'Lotus Garden Hotel' });
    // After a page has opened, the app moves the focus to its title.
    await page.locator('h1:focus', { hasText: 'Transactions' }).waitFor();
    // If the row got the focus before that move, the title would take it away, and Tab would start
    // from the title.
    await row.focus();
    await page.keyboard.press('Tab');
    await page.keyboard.press('Enter');
    await see(page, 'What are DCC transactions?');
    await page.keyboard.press('Escape');
    await page.getByRole('dialog').waitFor({ state: 'detached' });
    await row.press('Enter');
    await waitForRoute(page, 'TransactionsDetails');
    assert.equal(await row.getByRole('button').count(), 0);
  },
);

/**
 * Both visits in the next journey use this object, so they open the same transaction.
 */
const refund = { transactionId: '412300024006' };

journey(
  'a customer transfers a refund to a bank account, and can’t transfer the same refund again',
  'sudha',
  async (page) => {
    await signIn(page);
    await open(page, 'TransactionsDetails', refund);
    await press(page, 'Transfer to bank');
    await page.getByRole('radio', { name: /State Bank/ }).click();
    await press(page, 'Confirm');
    await see(page, 'Transfer Request Received');
    await press(page, 'Continue');
    await open(page, 'TransactionsDetails', refund);
    await see(page, 'You can’t transfer any more money');
    // The first visit sent one request. The second visit must show the refusal without adding
    // another.
    assert.equal(journal('claimRefund').length, 1);
  },
);

journey(
  'after the customer has moved to a new card, the bills of the old card are still available',
  'manju',
  async (page) => {
    await signIn(page);
    await open(page, 'QuorvelStatement');
    await press(page, 'Old Quorvel Statement');
    await see(page, 'No transactions found');
    await press(page, 'Show Previous Statements');
    await page.getByRole('button', { name: /₹ 6,150/ }).click();
    await waitForRoute(page, 'PreviousStatement');
    // The wait starts before the press. If it started afterwards, the new page could already be
    // open and the wait would miss it.
    const opened = page.context().waitForEvent('page');
    await press(page, 'Download PDF');
    await opened;
    assert.equal(journal('downloadBillStatement')[0].headers['tenant-id'], '4');
  },
);
