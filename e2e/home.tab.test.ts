/*
 * Checks the home tab's own controls: the payment button, the tab bar and the sheet for converting
 * a bill.
 */
import assert from 'node:assert/strict';
import { journey, see, signIn, waitForRoute } from './phone';

journey('the button "Pay Now" on the home tab opens the page for paying the bill', 'asha', async (page) => {
  await signIn(page);
  // Waits for the amount of the bill, so that the button is pressed only after the bill has
  // loaded.
  await page.getByLabel('₹ 12,500.50').waitFor();
  await page.getByRole('button', { name: 'Pay Now' }).first().click();
  await waitForRoute(page, 'ConfirmAmount');
});

journey('pressing a tab in the app’s tab bar marks this tab as selected', 'asha', async (page) => {
  await signIn(page);
  await see(page, 'Hello, Asha');
  // Home comes last, so the loop ends on the tab whose route is checked below.
  for (const name of ['Service', 'Rewards', 'Home']) {
    await page.getByRole('tab', { name }).click();
    await page.getByRole('tab', { name, selected: true }).waitFor();
  }
  await waitForRoute(page, 'DashBoardHome');
});

journey(
  'Escape closes the sheet that converts a bill to EMIs, even while its text field has the focus',
  'zoya',
  async (page) => {
    await signIn(page);
    const offer = page.getByRole('button', { name: 'Convert this bill to EMIs' });
    await offer.click();
    await page.getByLabel('Amount').fill('5000');
    await page.keyboard.press('Escape');
    await page.getByLabel('Amount').waitFor({ state: 'detached' });
    await offer.click();
    // The sheet opens with ₹ 30,500 again, so the 5000 typed before Escape was discarded.
    assert.equal(await page.getByLabel('Amount').inputValue(), '₹ 30,500');
  },
);
