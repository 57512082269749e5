import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { atHome, enterPin, journey, press, see, send, signIn, waitForRoute } from './phone';

journey(
  'the RuPay card is activated from the card tab and is shown beside the other card',
  'ishita',
  async (page) => {
    await signIn(page);
    await page.getByRole('tab', { name: 'Service' }).click();
    // Waits for the card tab first, because the home tab has a banner with the same name and is still visible for a
    // moment.
    await waitForRoute(page, 'PrimaryControls');
    const banner = page.getByRole('button', { name: 'Activate RuPay credit card for UPI' });
    await banner.click();
    await press(page, 'Activate RuPay card');
    await press(page, 'Agree');
    await see(page, 'Your RuPay card is active');
    // Online payments with the new card are switched off until the customer allows them.
    const atHome = page.getByRole('checkbox', { name: 'Domestic Online Transactions' });
    assert.equal(await atHome.isChecked(), false);
    await press(page, 'Activate');
    await page.getByRole('checkbox', { name: 'Domestic Online Transactions', checked: true }).waitFor();
    await press(page, 'Done');
    await page.getByRole('radio', { name: 'RuPay card' }).waitFor();
    await banner.waitFor({ state: 'detached' });
  },
);

const startsSdk = (page: Page, isStarted: boolean) =>
  page.evaluate((starts) => {
    if (window.sandbox) window.sandbox.phone.upiSdkStarts = starts;
  }, isStarted);

journey(
  'if a permission for UPI is refused or UPI fails to start, the customer can try again',
  'tara',
  async (page) => {
    // The payment SDK starts during the login. This start fails.
    await startsSdk(page, false);
    await enterPin(page);
    await atHome(page);
    const data = { redirectionType: 'UPI', redirectionValue: 'LINK_RUPAY' };
    const notification = { id: 'upi', title: 'Link your RuPay card', data };
    await send(page, 'notification', { notification });
    for (const answer of ['Don’t allow', 'Allow', 'Allow']) await press(page, answer);
    await see(page, 'Permissions Required');
    await press(page, 'Grant Permissions');
    await press(page, 'Allow');
    await see(page, 'Something went wrong');
    await startsSdk(page, true);
    await press(page, 'Retry');
    await waitForRoute(page, 'UPI');
  },
);
