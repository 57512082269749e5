import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { journal, planAnswer } from '../sandbox/journal';
import { enterPin, journey, press, see, waitForRoute } from './phone';

/** Pays in the UPI app and returns to this app. In the browser, the UPI app is a separate window. */
async function payInApp(page: Page, outcome: string): Promise<void> {
  const button = page.getByRole('button', { name: 'UPI Quick Verify' });
  const [app] = await Promise.all([page.waitForEvent('popup'), button.dblclick()]);
  await app.getByText(outcome).click();
  await app.getByText('Go back to the app').waitFor();
  await app.close();
  // Simulates the return from another app, because this browser never reports a tab as hidden.
  await page.evaluate(() => {
    for (const state of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', { value: state, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }
  });
}

journey(
  'if the payment of ₹ 1 that verifies a bank account fails, the customer can pay again and continue to the card',
  'naina',
  async (page) => {
    await enterPin(page);
    await payInApp(page, 'The bank refuses');
    await see(page, '2 attempts left for today.');
    await press(page, 'Try again');
    await waitForRoute(page, 'PennyDropDetails');
    await payInApp(page, 'Pay');
    await see(page, 'Bank Account Verified Successfully');
    await see(page, 'NAINA BEDI');
    // The app starts only one payment for each attempt, even if the customer presses the button twice.
    assert.equal(journal('reversePennyData').length, 2);
    await press(page, 'Continue');
    await waitForRoute(page, 'QuorvelReady');
  },
);

journey(
  'a customer who enters another person’s UPI ID can correct it and verify the bank account',
  'naina',
  async (page) => {
    await enterPin(page);
    const upiId = page.getByLabel('UPI ID');
    await upiId.fill('someone13@bank');
    await press(page, 'Verify');
    await press(page, 'Confirm');
    await press(page, 'Retry');
    await upiId.fill('naina@bank');
    await press(page, 'Verify');
    await see(page, 'NAINA BEDI');
    await press(page, 'Confirm');
    await see(page, 'Bank Account Verified Successfully');
    await press(page, 'Continue');
    await waitForRoute(page, 'QuorvelReady');
  },
);

journey(
  'if the response to a bank account’s verification is lost, the app doesn’t verify the account again',
  'naina',
  async (page) => {
    await enterPin(page);
    await page.getByLabel('UPI ID').fill('naina@bank');
    await press(page, 'Verify');
    // The browser repeats a request automatically after a broken connection, so all attempts must be lost.
    planAnswer({ key: 'startPennyVerification', isLost: true, times: 9 });
    await press(page, 'Confirm');
    await waitForRoute(page, 'QuorvelReady');
  },
);

journey(
  'if the verification of a bank account fails at the bank, the customer can start it again',
  'naina',
  async (page) => {
    await enterPin(page);
    await page.getByLabel('UPI ID').fill('naina@bank');
    await press(page, 'Verify');
    planAnswer({ key: 'startPennyVerification', status: 502 });
    await press(page, 'Confirm');
    // Waits for the second request for the ways to verify an account. The page that sends it may close too quickly to
    // be seen.
    while (journal('pennyDropChannels').length < 2) await page.waitForTimeout(20);
    await waitForRoute(page, 'PennyDropDetails');
    await press(page, 'Verify');
    await press(page, 'Confirm');
    await see(page, 'Bank Account Verified Successfully');
  },
);
