import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { journal, planAnswer } from '../sandbox/journal';
import { enterPin, journey, press, see, standsOn } from './phone';

/** Goes to the UPI app, which is a page of its own here, and comes back. */
async function payInApp(page: Page, outcome: string): Promise<void> {
  const button = page.getByRole('button', { name: 'UPI Quick Verify' });
  const [app] = await Promise.all([page.waitForEvent('popup'), button.dblclick()]);
  await app.getByText(outcome).click();
  await app.getByText('Go back to the app').waitFor();
  await app.close();
  // No tab of this browser is ever hidden.
  await page.evaluate(() => {
    for (const state of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', { value: state, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }
  });
}

journey('a rupee that fails is paid once more, and its account leads to the card', 'naina', async (page) => {
  await enterPin(page);
  await payInApp(page, 'fail');
  await see(page, '2 attempts left for today.');
  await press(page, 'Try again');
  await standsOn(page, 'PennyDropDetails');
  await payInApp(page, 'success');
  await see(page, 'Bank Account Verified Successfully');
  await see(page, 'NAINA BEDI');
  // Each visit has a payment of its own, however often the button is pressed.
  assert.equal(journal('reversePennyData').length, 2);
  await press(page, 'Continue');
  await standsOn(page, 'QuorvelReady');
});

journey(
  'who mistypes the account number finds the form again, and proves it in the end',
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
    await standsOn(page, 'QuorvelReady');
  },
);

journey(
  'an account that was proved while the answer got lost isn’t asked for again',
  'naina',
  async (page) => {
    await enterPin(page);
    await page.getByLabel('UPI ID').fill('naina@bank');
    await press(page, 'Verify');
    // A browser asks by itself again when the line breaks.
    planAnswer({ key: 'startPennyVerification', isLost: true, times: 9 });
    await press(page, 'Confirm');
    await standsOn(page, 'QuorvelReady');
  },
);

journey('a rupee that the bank knows nothing of is asked for again with one press', 'naina', async (page) => {
  await enterPin(page);
  await page.getByLabel('UPI ID').fill('naina@bank');
  await press(page, 'Verify');
  planAnswer({ key: 'startPennyVerification', status: 502 });
  await press(page, 'Confirm');
  // The router, which asks for the ways to prove an account, may have gone by before anybody sees it.
  while (journal('pennyDropChannels').length < 2) await page.waitForTimeout(20);
  await standsOn(page, 'PennyDropDetails');
  await press(page, 'Verify');
  await press(page, 'Confirm');
  await see(page, 'Bank Account Verified Successfully');
});
