/*
 * Covers approving, cancelling and buying subscriptions as the customer asha. The journeys act on
 * the pages and then compare the result with the sandbox's journal, mandates and orders. This
 * shows whether the app and the backend still agree after a double click, a lost response or a
 * cancelled payment.
 */
import assert from 'node:assert/strict';
import { ordersOf } from '../sandbox/answers/storeOrders';
import { journal, planAnswer } from '../sandbox/journal';
import { personNamed } from '../sandbox/state';
import { journey, open, press, see, signIn } from './phone';

journey(
  'the customer approves one subscription payment and cancels another subscription',
  'asha',
  async (page) => {
    await signIn(page);
    await open(page, 'SubscriptionDashboard');
    await press(page, 'Skip');
    await page.getByRole('button', { name: 'Approve the payment to Harbour Life Insurance' }).dblclick();
    await see(page, 'You approved this payment');
    // The two clicks above must have led to a single approval.
    assert.equal(journal('optInSubscription').length, 1);

    await page.getByRole('button', { name: /^Renews in 3 days Raga Music/ }).click();
    await press(page, 'Deactivate Subscription');
    // The response is lost, and the browser repeats the request. The backend refuses the second request, because the
    // subscription has already ended.
    planAnswer({ key: 'cancelSubscription', isLost: true });
    await press(page, 'Confirm');
    await see(page, 'Subscription deactivated successfully');
    await see(page, 'Inactive');
    await page.getByRole('button', { name: 'Back' }).filter({ visible: true }).click();
    await see(page, '4 Active Subscriptions');
    await open(page, 'PrimaryControls');
    await see(page, '₹ 18,949');
    // Relies on the cancelled subscription, Raga Music, being the first in asha's record.
    assert.equal(personNamed('asha').mandates[0].status, 'cancelled');
  },
);

journey(
  'a customer buys a merchant’s subscription with a points discount after cancelling the first payment',
  'asha',
  async (page) => {
    await signIn(page);
    await open(page, 'AllSubscriptions');
    await press(page, 'Music Box');
    await page.getByRole('radio', { name: /^Yearly/ }).click();
    await press(page, 'Buy Now');
    await see(page, '₹ 1,800.00');
    // Can be called twice, because closing the message about the cancelled payment leaves the
    // customer on the page with "Proceed to Pay". The exact name keeps "Pay" from matching longer
    // link names.
    const pay = async (way: string) => {
      await press(page, 'Proceed to Pay');
      await page.frameLocator('iframe').getByRole('link', { name: way, exact: true }).click();
    };
    await pay('Cancel');
    await see(page, 'Nothing was paid.');
    await press(page, 'Close');
    await pay('Pay');
    await see(page, 'Order Details');
    // The back button skips the page that sold the subscription, because that page has closed.
    await page.getByRole('button', { name: 'Back' }).filter({ visible: true }).click();
    await see(page, 'Choose Plan');
    const orders = ordersOf(personNamed('asha')).map(({ way, netAmount, points }) => [
      way,
      netAmount,
      points,
    ]);
    // Each attempt leaves its own order. The second one has the same amount and points as the
    // first, 1,800 and 800, so the cancelled payment must not have used up the discount.
    assert.deepEqual(orders, [
      ['failed', 1800, 800],
      ['paid', 1800, 800],
    ]);
  },
);
