/*
 * Pays a part of the card bill with 500 reward points, by dragging in one test and with the
 * keyboard in the other, and checks that the points are spent once. Both tests start with
 * `openPoints`, and then compare the messages on the page with the redeem requests in the
 * backend's journal.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { journal } from '../sandbox/journal';
import { journey, open, press, see, signIn } from './phone';

/**
 * Covers requests for the customer's own points and for those of a family member, so a request of
 * the wrong kind is counted too.
 */
const spending = () =>
  journal()
    .filter(({ key }) => /^(redeem|familyRedeem)/.test(key))
    .map(({ body }) => body);

async function openPoints(page: Page) {
  await signIn(page);
  await open(page, 'RedeemableTransactions');
  await see(page, 'Long Press');
}

journey(
  'if a customer drags the reward points onto the bill twice in a row, the points are spent only once',
  'asha',
  async (page) => {
    await openPoints(page);
    // Both positions are measured before the first drag, so the second drag repeats the same
    // movement, whatever the page shows by then.
    const bubble = await page.getByRole('button', { name: /to pay ₹ 50.00 of the card bill$/ }).boundingBox();
    const card = await page.getByText('Your card bill').boundingBox();
    assert.ok(bubble && card);
    await see(page, '₹ 50.00 off your bill');
    const x = bubble.x + bubble.width / 2;
    const stroke = async () => {
      await page.mouse.move(x, bubble.y + bubble.height / 2);
      await page.mouse.down();
      await page.waitForTimeout(600);
      await page.mouse.move(x, card.y, { steps: 8 });
      await page.mouse.up();
    };
    await stroke();
    await stroke();
    await see(page, 'You paid ₹ 50.00 of the card bill with 500 points.');
    await press(page, 'Done');
    assert.deepEqual(spending(), [{ points: 500 }]);
    // One payment leaves 4,200 - 500 = 3,700 points. A second one would leave 3,200.
    await see(page, '3,700');
  },
);

journey(
  'the reward points of an add-on card holder can be spent with the keyboard alone',
  'asha',
  async (page) => {
    await openPoints(page);
    await page.getByRole('button', { name: /Tap to see another family member/ }).press('Enter');
    await page.getByRole('radio', { name: /Ravi/ }).press('Space');
    await page.getByRole('radio', { name: /Ravi/ }).waitFor({ state: 'detached' });
    await see(page, 'Ravi’s points');
    const entry = page.getByRole('button', { name: /to pay ₹ 50.00 of the card bill$/ });
    // The customer picks up the points and cancels, which must not spend them.
    await entry.press('Enter');
    await see(page, 'Drop Now');
    await page.keyboard.press('Escape');
    await see(page, 'Long Press');
    await entry.press('Enter');
    await page.getByRole('button', { name: 'Drop Now' }).press('Enter');
    await see(page, 'You paid ₹ 50.00 of the card bill with 500 points.');
    assert.equal(spending().length, 1);
    await press(page, 'Done');
    await see(page, '400');
  },
);
