/*
 * Plays a payment started by a link and then a gift card checkout, and checks what assistive
 * technology gets from them: the announcement in a live region, the focused heading after a page
 * change, and the headings that remain accessible.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { journey, open, press, see, send, signIn } from './phone';

/** Waits until the app announces a text to screen reader users. */
const waitForAnnouncement = (page: Page, text: string) =>
  page.locator('[aria-live]').getByText(text).waitFor({ state: 'attached' });

journey(
  'screen reader users hear the result of a payment, and can’t reach the page below the checkout',
  'asha',
  async (page) => {
    await signIn(page);
    await send(page, 'link', { url: 'upi://pay?pa=fruits@arbor&pn=Fresh%20Fruit%20Mart&am=350' });
    await press(page, 'Pay ₹ 350');
    await see(page, 'Enter UPI PIN to pay');
    await press(page, 'Pay');
    await waitForAnnouncement(page, 'Paid ₹ 350 to Fresh Fruit Mart');
    await press(page, 'Done');

    await open(page, 'GalleryPayments');
    await page.locator('h1:focus', { hasText: 'Payments' }).waitFor();
    await press(page, 'A gift card');
    await page.locator('h1:focus', { hasText: 'Checkout' }).waitFor();
    // By default, getByRole leaves out elements hidden from the accessibility tree, so a page
    // below that was still reachable would add its own heading to this list.
    assert.deepEqual(await page.getByRole('heading').allTextContents(), ['Checkout']);
  },
);
