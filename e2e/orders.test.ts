import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { journal } from '../sandbox/journal';
import { journey, open, press, see, signIn, standsOn } from './phone';

/** By the arrow of the page on top. */
const goBack = (page: Page) =>
  page.getByRole('button', { name: 'Back' }).filter({ visible: true }).last().click();

journey('a gift card that was bought is used, and found again in My Purchases', 'asha', async (page) => {
  await signIn(page);
  await open(page, 'OrderHistory');
  await see(page, 'Running shoes');
  await open(page, 'GalleryPayments');
  await press(page, 'A large gift card');
  await page.getByRole('button', { name: /^Buy For/ }).click();
  await page.frameLocator('iframe').getByRole('link', { name: 'Pay', exact: true }).click();
  await page.getByRole('button', { name: /^PURCHASED SUCCESS/ }).click();
  await see(page, 'Malabar Furniture House and Garden Gift Card');
  const [shop] = await Promise.all([page.context().waitForEvent('page'), press(page, 'Redeem Now')]);
  await shop.close();
  await see(page, 'Pin Copied on Clipboard');

  // The phone shows the PIN over the page.
  await press(page, 'Clear');
  // The list was open all the while.
  await goBack(page);
  await goBack(page);
  await standsOn(page, 'OrderHistory');
  await page
    .getByRole('button', { name: /Malabar Furniture/ })
    .first()
    .click();
  await see(page, 'ORD-1001');
  const [receipt] = await Promise.all([page.context().waitForEvent('page'), press(page, 'Download Receipt')]);
  await receipt.getByText('Receipt for ORD-1001').waitFor();
});

journey('whoever has 300 orders gets to the first one, and keeps the place', 'sudha', async (page) => {
  await signIn(page);
  await open(page, 'OrderHistory', { isBillsSelected: false });
  await see(page, 'Running shoes');
  await page.mouse.move(180, 500);
  const oldest = page.getByText('Purchased on').last();
  for (let turn = 0; turn < 60; turn++) {
    await page.mouse.wheel(0, 1500);
    await page.waitForTimeout(30);
  }
  const pages = () => journal('getOrderList').length;
  const before = pages();
  // The bills among them have a list of their own.
  assert.equal(before, 8);
  const text = await oldest.textContent();
  await oldest.click();
  await standsOn(page, 'VoucherOrderDetails');
  await goBack(page);
  await standsOn(page, 'OrderHistory');
  assert.equal(await oldest.textContent(), text);
  assert.equal(pages(), before);
});
