/*
 * Checks the order list in two situations where it stays open below other pages. A gift card
 * bought meanwhile must appear in it, and a long list must keep its position when the customer
 * returns from an order.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { journal } from '../sandbox/journal';
import { journey, open, press, see, signIn, waitForRoute } from './phone';

const goBack = (page: Page) =>
  page.getByRole('button', { name: 'Back' }).filter({ visible: true }).last().click();

journey(
  'a gift card that the customer has bought can be redeemed, and is shown in My Purchases',
  'asha',
  async (page) => {
    await signIn(page);
    await open(page, 'OrderHistory');
    await see(page, 'Running shoes');
    await open(page, 'GalleryPayments');
    await press(page, 'A large gift card');
    await page.getByRole('button', { name: /^Buy For/ }).click();
    await page.frameLocator('iframe').getByRole('link', { name: 'Pay', exact: true }).click();
    await page.getByRole('button', { name: /^PURCHASED SUCCESS/ }).click();
    await see(page, 'Malabar Furniture House and Garden Gift Card');
    // Both waits have to start before the press, or the new page and the brief message could be
    // missed. Promise.all gets its items in order, so the press comes last, and only the opened
    // page is kept.
    const [shop] = await Promise.all([
      page.context().waitForEvent('page'),
      see(page, 'PIN copied to Clipboard'),
      press(page, 'Redeem Now'),
    ]);
    await shop.close();

    // Closes the simulated clipboard, which shows the copied PIN above the page.
    await press(page, 'Clear');
    // The order list was open below the other pages the whole time, and must show the new order.
    await goBack(page);
    await goBack(page);
    await waitForRoute(page, 'OrderHistory');
    await page
      .getByRole('button', { name: /Malabar Furniture/ })
      .first()
      .click();
    await see(page, 'ORD-1001');
    const [receipt] = await Promise.all([
      page.context().waitForEvent('page'),
      press(page, 'Download Receipt'),
    ]);
    await receipt.getByText('Receipt for ORD-1001').waitFor();
  },
);

journey(
  'a customer with 300 orders can open the oldest order and return to the same position in the list',
  'sudha',
  async (page) => {
    await signIn(page);
    await open(page, 'OrderHistory', { isBillsSelected: false });
    await see(page, 'Running shoes');
    // Wheel events go to whatever is under the pointer, so it has to be over the list first.
    await page.mouse.move(180, 500);
    // A locator is looked up again at each use, so this means the last order in the document at
    // that moment. That makes the later comparison of its text a check of the list's position.
    const oldest = page.getByText('Purchased on').last();
    // Scrolls up to 60 × 1500 = 90,000 pixels, with short pauses that let further pages of the
    // list load.
    for (let turn = 0; turn < 60; turn++) {
      await page.mouse.wheel(0, 1500);
      await page.waitForTimeout(30);
    }
    const pages = () => journal('getOrderList').length;
    const before = pages();
    // The whole list has 8 pages. It doesn't contain all 300 orders, because My Purchases shows paid bills in a
    // separate list.
    assert.equal(before, 8);
    const text = await oldest.textContent();
    await oldest.click();
    await waitForRoute(page, 'VoucherOrderDetails');
    await goBack(page);
    await waitForRoute(page, 'OrderHistory');
    assert.equal(await oldest.textContent(), text);
    // Returning must reuse the loaded orders; a list that starts over would request its pages
    // again.
    assert.equal(pages(), before);
  },
);
