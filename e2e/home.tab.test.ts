import assert from 'node:assert/strict';
import { journey, see, signIn, standsOn } from './phone';

journey('what is owed shows first, and one press leads to paying it', 'asha', async (page) => {
  await signIn(page);
  await page.getByLabel('₹ 12,500.50').waitFor();
  await page.getByRole('button', { name: 'Pay Now' }).first().click();
  await standsOn(page, 'ConfirmAmount');
});

journey('the tabs open one after the other, and the bar follows', 'asha', async (page) => {
  await signIn(page);
  await see(page, 'Hello, Asha');
  for (const name of ['Service', 'Rewards', 'Home']) {
    await page.getByRole('tab', { name }).click();
    await page.getByRole('tab', { name, selected: true }).waitFor();
  }
  await standsOn(page, 'DashBoardHome');
});

journey('a bill is paid in parts; Escape closes the sheet from its field', 'zoya', async (page) => {
  await signIn(page);
  const offer = page.getByRole('button', { name: 'Convert this bill to EMIs' });
  await offer.click();
  await page.getByLabel('Amount').fill('5000');
  await page.keyboard.press('Escape');
  await page.getByLabel('Amount').waitFor({ state: 'detached' });
  await offer.click();
  assert.equal(await page.getByLabel('Amount').inputValue(), '₹ 30,500');
});
