/*
 * Pays an electricity bill and a mobile recharge through the payment gateway, which is a frame
 * inside the page. Each journey presses the pay button first, then `payAt` finishes or cancels at
 * the gateway, and `paid` reads the resulting orders from the sandbox. Earlier pages can remain in
 * the document below the current one, so the helpers look for the last visible match.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { ordersOf } from '../sandbox/answers/storeOrders';
import { planAnswer } from '../sandbox/journal';
import { personNamed } from '../sandbox/state';
import { journey, open, press, see, send, signIn, waitForRoute } from './phone';

/**
 * Call this after the pay button was pressed. If no sheet is open, the first wait ends at once.
 * `button` is the link that leaves the gateway, "Pay" or "Cancel" in these journeys.
 */
const payAt = async (page: Page, button: string) => {
  // Waits until the sheet has closed, because it still covers the page during its closing animation.
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  const gateway = page.frameLocator('iframe');
  await gateway.getByRole('link', { name: 'Continue', exact: true }).click();
  await gateway.getByRole('link', { name: button, exact: true }).click();
};

const goBack = (page: Page) =>
  page.getByRole('button', { name: 'Back' }).filter({ visible: true }).last().click();

/** Types into a field of the topmost page, after the page's opening animation. */
async function fill(page: Page, label: string, text: string): Promise<void> {
  const field = page.getByLabel(label, { exact: true }).filter({ visible: true }).last();
  await page.waitForTimeout(500);
  await field.click();
  // Selects the old text, so that typing replaces it. The keys go to whatever has the focus, so
  // the check below also fails if the text landed in another field.
  await page.keyboard.press('Control+A');
  await page.keyboard.type(text);
  assert.equal(await field.inputValue(), text);
}

/** Returns the paid bills, each with the biller, the customer number and the amount. */
const paid = (name: string) =>
  ordersOf(personNamed(name)).map(({ way, payeeAmount, body }) => {
    // Cancelled payments are returned too, with "failed" as `way`. An order without `bbps` would
    // throw here, so the person may have only bill orders.
    const { billerId, customerParams } = (body.bbps as { bill: Record<string, unknown> }).bill;
    return [way, billerId, customerParams, payeeAmount];
  });

journey(
  'a customer who switches between two bills pays only the bill that is displayed',
  'asha',
  async (page) => {
    await signIn(page);
    await open(page, 'BBPSEntry');
    await press(page, 'Electricity');
    await press(page, 'City Power');
    await fill(page, 'Consumer Number', '111111111111');
    // The next biller's form has a field with the same name, which must be empty.
    await goBack(page);
    await press(page, 'Hill Power');
    assert.equal(await page.getByLabel('Consumer Number').filter({ visible: true }).last().inputValue(), '');
    await fill(page, 'Consumer Number', '222222222222');
    // This bill arrives late, after the customer has already opened another bill.
    planAnswer({ key: 'fetchBill', delayMs: 1500 });
    await press(page, 'Continue');
    await goBack(page);
    await page
      .getByRole('button', { name: /City Power.*123456789012.*Pay again/ })
      .filter({ visible: true })
      .click();
    await see(page, 'Consumer Number: 123456789012');
    // The delay of 1500 ms began when "Continue" was pressed, so the late bill has arrived after
    // these 1600 ms and had its chance to replace the open one.
    await page.waitForTimeout(1600);
    await see(page, 'City Power');
    // The second click must not start another payment: the check below expects exactly one order.
    await page.getByRole('button', { name: 'Pay ₹ 1,499.00' }).dblclick();
    await payAt(page, 'Pay');
    await see(page, 'Bill paid');
    // The bill of 1499 for 123456789012 is the only order. Neither of the typed numbers,
    // 111111111111 and 222222222222, may appear.
    assert.deepEqual(paid('asha'), [['paid', 'bl-city', { 'Consumer Number': '123456789012' }, 1499]]);

    await press(page, 'View Details');
    await see(page, 'BB001001');
    // Starts to wait for the new window before the press, because the window could open before a
    // later wait begins.
    const [receipt] = await Promise.all([
      page.context().waitForEvent('page'),
      press(page, 'Download Receipt'),
    ]);
    await receipt.getByText('Receipt for ORD-1001').waitFor();
    await receipt.close();
    await goBack(page);
    // The customer has paid this bill meanwhile.
    await page
      .getByRole('button', { name: /City Power.*123456789012.*Pay again/ })
      .first()
      .click();
    await see(page, 'Bill already paid');
  },
);

journey(
  'a customer chooses a friend from the phone’s contacts and recharges the friend’s mobile number',
  'asha',
  async (page) => {
    await signIn(page);
    const data = { deep_link_sub1: 'VYNSTORE_BBPS', deep_link_value: 'MOBILE_PREPAID' };
    // Simulates a link that opened the app. Its `deep_link_value` must lead to the recharge page
    // without any press.
    await send(page, 'sdk', { event: 'attributionLink', payload: { deepLinkStatus: 'FOUND', data } });
    await see(page, 'Mobile Recharge');
    await press(page, 'Choose a number from contacts');
    await press(page, 'Grant Permission');
    await press(page, 'Allow');
    await page.getByLabel('Search name or mobile number').fill('priya');
    // The number is never typed, so 9876500222 in the orders below proves that it came from this
    // contact.
    await page.getByRole('button', { name: /Priya Rao/ }).click();
    await page.getByRole('button', { name: /^₹ 299/ }).click();
    await see(page, 'Recharge Amount');
    await press(page, 'Pay ₹ 299.00');
    await payAt(page, 'Cancel');
    await see(page, 'Nothing was paid.');
    await press(page, 'Close');
    // The plan is chosen again after the cancelled payment. This attempt creates a second order,
    // and the first one stays in the list as "failed".
    await page.getByRole('button', { name: /^₹ 299/ }).click();
    await press(page, 'Pay ₹ 299.00');
    await payAt(page, 'Pay');
    await see(page, 'Recharge successful');
    assert.deepEqual(
      paid('asha').map(([way, , params]) => [way, params]),
      [
        ['failed', { 'Mobile Number': '9876500222' }],
        ['paid', { 'Mobile Number': '9876500222' }],
      ],
    );
    await press(page, 'View Details');
    await waitForRoute(page, 'VoucherOrderDetails');
    await goBack(page);
    await page.getByRole('button', { name: /9876500222.*Pay again/ }).waitFor();
  },
);
