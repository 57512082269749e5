/*
 * Plays purchases in the store up to the finished order: a gift card, a product that needs a
 * delivery address, a home service plan, and a gift card whose payment page closes before the
 * payment is settled. The payment page is in an iframe, so its links are pressed through a frame
 * locator. Several journeys then read the orders from the sandbox, which reveals a duplicate order
 * that the pages might not show.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { addressesOf } from '../sandbox/answers/storeAddresses';
import { ordersOf, settleOrder } from '../sandbox/answers/storeOrders';
import { planAnswer } from '../sandbox/journal';
import { personNamed } from '../sandbox/state';
import { journey, open, press, pressInSheet, see, signIn, type, waitForRoute } from './phone';

const toStore = (page: Page) => page.getByRole('tab', { name: 'Store' }).click();
const pay = (page: Page) =>
  page.frameLocator('iframe').getByRole('link', { name: 'Pay', exact: true }).click();
/**
 * Drops hidden matches before taking the first, because Playwright would otherwise wait for a
 * hidden button that comes earlier in the document.
 */
const pressFirst = (page: Page, name: RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true }).first().click();
/**
 * Takes the last visible button, which relies on the page on top coming last in the document.
 */
const goBack = (page: Page) =>
  page.getByRole('button', { name: 'Back' }).filter({ visible: true }).last().click();

journey('the customer finds a gift card in the store and buys it', 'asha', async (page) => {
  await signIn(page);
  await toStore(page);
  await page
    .getByRole('button', { name: /^Search for/ })
    .last()
    .click();
  // Types without pressing the search field first, because the field gets the focus automatically.
  await page.locator('input:focus').waitFor();
  await page.keyboard.type('raga');
  await see(page, '1 Coupon');
  await pressFirst(page, /Raga Music/);
  await type(page, 'Gift card amount', '1,500');
  // The delay keeps the first press unanswered while the second click of the double click arrives,
  // so the app has to ignore that click by itself.
  planAnswer({ key: 'storeItem', delayMs: 300 });
  await page.getByRole('button', { name: 'Buy Now', exact: true }).dblclick();
  // A customer who returns from the payment page can still buy the gift card.
  await see(page, 'Pay Full Amount');
  await goBack(page);
  await press(page, 'Buy Now');
  await pressFirst(page, /^Buy For ₹ 1,500/);
  await pay(page);
  await see(page, 'Raga Music Gift Card');
  await see(page, 'Redeem Now');
  // A single order shows that neither the double click nor the return from the payment page led to
  // a second one. The typed "1,500" must arrive as the number 1500.
  assert.deepEqual(
    ordersOf(personNamed('asha')).map(({ itemNo, netAmount }) => [itemNo, netAmount]),
    [['102', 1500]],
  );
  await press(page, 'Explore More');
  await waitForRoute(page, 'VynStoreVouchers');
  // Going back must lead to the store and not to the order that was just completed.
  await goBack(page);
  await waitForRoute(page, 'Store');
});

journey(
  'a customer without a saved address enters a delivery address and orders a product',
  'pooja',
  async (page) => {
    await signIn(page);
    await toStore(page);
    await press(page, 'Shop');
    await pressFirst(page, /^Notebook/);
    await press(page, 'Buy Now');
    await press(page, '+ Add New Address');
    await type(page, 'Full name', 'Pooja Shah');
    await type(page, 'Mobile number', '9876543210');
    await type(page, 'Pin code', '411004');
    // The pattern accepts only the complete label, so a longer label that contains "Address"
    // doesn't match.
    await type(page, /^Address$/, '7 River Lane');
    await type(page, 'State', 'Maharashtra');
    await press(page, 'Continue');
    // The city wasn't typed in any field, so the app has to add "Pune" itself.
    await see(page, '7 River Lane, Pune, Maharashtra 411004');
    await pressFirst(page, /^Buy For/);
    await pay(page);
    await waitForRoute(page, 'VoucherOrderDetails');
    const person = personNamed('pooja');
    assert.equal(addressesOf(person)[0].shippingAddress, true);
    assert.equal(ordersOf(person).length, 1);
  },
);

journey(
  'a customer buys a home service plan after entering a postal code where the service is available',
  'asha',
  async (page) => {
    await signIn(page);
    await toStore(page);
    await press(page, 'Home Services');
    await see(page, 'Home appliance not working?');
    for (const turn of ['Next', 'Next', 'Continue']) {
      await press(page, turn);
      // Without the pause, the second press on "Next" could still hit the step that is just
      // leaving.
      await page.waitForTimeout(500);
    }
    await press(page, 'Buy For ₹ 1,499.00');
    await type(page, 'Enter 6 digit pincode', '110001');
    await pressInSheet(page, 'Continue');
    await see(page, 'Please enter another pincode');
    // The sheet stays open after the refusal, and its button is now called "Retry".
    await page.getByLabel('Enter 6 digit pincode').fill('411001');
    await pressInSheet(page, 'Retry');
    await pay(page);
    await waitForRoute(page, 'FacilitiesOrderStatus');
    await open(page, 'Store');
    // The same button showed the offer before. Now that a plan has been bought, it must lead to
    // the orders.
    await press(page, 'Home Services');
    await waitForRoute(page, 'FacilitiesOrderHistory');
    await see(page, 'Home Shield');
  },
);

journey(
  'if a link closes the payment page of the store, the app still shows the result of the payment',
  'asha',
  async (page) => {
    await signIn(page);
    await open(page, 'VynStoreProduct', { type: 'VOUCHER', itemNo: '101' });
    await type(page, 'Gift card amount', '500');
    await press(page, 'Buy Now');
    await pressFirst(page, /^Buy For ₹ 500/);
    // Once this link is visible, the order exists in the sandbox. Reading the orders earlier could
    // give an empty list, and taking orderNo from it would throw.
    await page.frameLocator('iframe').getByRole('link', { name: 'Pay with a UPI app' }).waitFor();
    const [{ orderNo }] = ordersOf(personNamed('asha'));
    // Settles the payment in the backend without a press on the payment page, so the app can't
    // learn the result from that page.
    settleOrder(orderNo, 'paid', 'bank');
    await open(page, 'Store');
    await see(page, 'Your gift card of ₹ 500: paid');
    await open(page, 'OrderHistory');
    await see(page, 'Order Success');
    assert.equal(ordersOf(personNamed('asha')).length, 1);
  },
);
