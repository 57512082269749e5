/*
 * Pays the card bill in full, at the minimum and in part, and sets up and pauses automatic
 * payment. Each test starts with `openBill`, which waits for the pay button, and then chooses a
 * result on the simulated payment page. The tests mostly check what the customer sees. The first
 * one also checks the journal and the outstanding amount, to rule out a second payment.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { journal, planAnswer } from '../sandbox/journal';
import { personNamed } from '../sandbox/state';
import { atHome, journey, open, press, pressInSheet, see, signIn, waitForRoute } from './phone';

const payButton = (page: Page) => page.getByRole('button', { name: /^Pay ₹/ });

async function openBill(page: Page): Promise<void> {
  await signIn(page);
  await page.getByRole('button', { name: 'Pay now' }).first().click();
  await payButton(page).waitFor();
}

journey(
  'a bill is paid only once, even if the customer double-taps the pay button and leaves the page',
  'asha',
  async (page) => {
    await openBill(page);
    // The delays must be planned before the double tap. The first keeps the request open while the
    // second tap arrives, and the other keeps the payment unconfirmed long enough for the customer
    // to leave the page.
    planAnswer({ key: 'jusPayProcessPayment', delayMs: 1500 });
    planAnswer({ key: 'jusPayConfirmPayment', delayMs: 3000 });
    await payButton(page).dblclick();
    await press(page, 'Pay, known in 5 seconds');
    await see(page, 'We’re confirming your payment');

    // The customer leaves while the payment is pending. The page shows this payment again afterwards.
    await press(page, 'Back');
    await atHome(page);
    await open(page, 'ConfirmAmount');
    await see(page, 'We’re confirming your payment');
    await see(page, 'The payment is successfully credited to your Quorvel');
    await see(page, 'You have no bill to pay now');

    // Exactly one request over the full bill of 12,500.50 may exist. A second tap that got through
    // would add another amount to this list.
    assert.deepEqual(
      journal('jusPayProcessPayment').map(({ body }) => (body as { amount: number }).amount),
      [12500.5],
    );
    assert.equal(personNamed('asha').outstanding, 0);
    await press(page, 'Back');
    await see(page, 'Bill paid');
  },
);

journey(
  'while the bank hasn’t confirmed the payment of a bill, the bill payment page shows the payment as pending',
  'asha',
  async (page) => {
    await openBill(page);
    await page.getByRole('radio', { name: /Minimum/ }).click();
    await press(page, 'Pay ₹ 625.00');
    await press(page, 'Pay, known in a minute');
    await see(page, 'We will notify you about your payment soon');
    await waitForRoute(page, 'ConfirmAmount');
    await page.getByRole('button', { name: /^Your payment of ₹ 625.00/ }).waitFor();
  },
);

journey(
  'a customer pays only a part of the bill, and the home tab and card tab show the rest',
  'asha',
  async (page) => {
    await openBill(page);
    await page.getByRole('radio', { name: /Custom/ }).click();
    // 9 is just below the minimum of 10, so the app must show the message instead of the payment
    // page.
    await page.getByLabel('Paying Amount').fill('9');
    await press(page, 'Pay Now');
    await see(page, 'Minimum amount to pay is ₹10');
    await page.getByLabel('Paying Amount').fill('2,500.50');
    await press(page, 'Pay Now');
    await press(page, 'Pay by UPI');
    await see(page, 'Payment received');
    await press(page, 'Done');
    // 12,500.50 - 2,500.50 = 10,000.00. The amount is found by its label, and the card tab below
    // must show the same rest.
    await page.getByLabel('₹ 10,000.00').first().waitFor();
    await open(page, 'PrimaryControls');
    await page.getByLabel('₹ 10,000.00').first().waitFor();
  },
);

journey('AutoPay pays the bills until the customer pauses it', 'asha', async (page) => {
  await openBill(page);
  await press(page, 'Introducing UPI AutoPay AutoPay Setup in 2 simple clicks!');
  await press(page, 'Set Up Auto-Pay Now');
  await page.getByRole('radio', { name: /Net Banking/ }).click();
  await press(page, 'Confirm');
  await press(page, 'Approve');
  await see(page, 'Auto-Pay is set up');
  await press(page, 'Back');
  await page.getByRole('button', { name: /Automatic bill payment enabled/ }).click();
  await press(page, 'Pause Auto-Pay');
  await see(page, 'Do you want to Pause Auto-Pay?');
  // The page below the sheet has a button with the same name, which was pressed to open the sheet,
  // so the search is limited to the sheet.
  await pressInSheet(page, 'Pause Auto-Pay');
  await see(page, 'Automatic bill payment paused');
});
