/*
 * Buys goods and pays bills from the `GalleryPayments` page, going through the app's own payment
 * options and then the payment page in an iframe. `payAt` chooses the outcome there, and the app
 * must report it. Several journeys then compare the result with the sandbox's orders, points and
 * EMIs. Planned delays hold back chosen responses, so that double clicks and late-loading options
 * can be tested.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { ordersOf } from '../sandbox/answers/storeOrders';
import { planAnswer } from '../sandbox/journal';
import { personNamed } from '../sandbox/state';
import { journey, open, press, see, signIn } from './phone';

/**
 * The name must match exactly, because "Pay" is also the beginning of "Pay with a UPI app", and a
 * click on two matching links would fail.
 */
const payAt = (page: Page, button: string) =>
  page.frameLocator('iframe').getByRole('link', { name: button, exact: true }).click();

journey(
  'a gift card is paid by card and points, and the home tab immediately shows the new balance',
  'asha',
  async (page) => {
    await signIn(page);
    await see(page, '₹ 1,37,499');
    await open(page, 'GalleryPayments');
    await press(page, 'A gift card');
    await page.getByRole('checkbox', { name: /800 Reward Points/ }).click();
    // The delay keeps the first request pending while the second click of the double click
    // arrives. The check for a single order below shows that the second click buys nothing.
    planAnswer({ key: 'createOrder', delayMs: 500 });
    await page.getByRole('button', { name: 'Buy For ₹ 1,800.00' }).dblclick();
    await payAt(page, 'Pay');
    await see(page, 'Processing Your Payment');
    await see(page, 'PURCHASED SUCCESS');
    assert.equal(ordersOf(personNamed('asha')).length, 1);

    await page.getByRole('button', { name: 'Back' }).filter({ visible: true }).click();
    // The balance falls only by the amount paid by card: 1,37,499 − 1,800 = 1,35,699. The 800
    // points are recorded separately.
    await see(page, '₹ 1,35,699');
    assert.equal(personNamed('asha').rewards.used[0].rewardPoints, 800);
  },
);

for (const [customer, rewardPoints] of [
  ['a customer with reward points', 4200],
  ['a customer without reward points', 0],
] as const)
  journey(`for ${customer}, payment options that load late don’t move the others`, 'asha', async (page) => {
    personNamed('asha').rewardPoints = rewardPoints;
    await signIn(page);
    await open(page, 'GalleryPayments');
    // The two responses arrive at different times, after 1 and 2.5 seconds, so the layout can be
    // measured before and after each of them.
    planAnswer({ key: 'storeEmiPlans', delayMs: 1000 });
    planAnswer({ key: 'useRewardPoints', delayMs: 2500 });
    // The wait is set up before the press that leads to the request, so the response can't slip
    // past it. It is awaited only after the positions have been measured.
    const pointsLoaded = page.waitForResponse(/useRewardPoints/);
    await press(page, 'Running shoes');
    const inFull = page.getByRole('radio', { name: 'Pay full amount' });
    const byEmi = page.getByRole('radio', { name: 'Choose from EMI' });
    await inFull.waitFor();
    const first = await inFull.boundingBox();
    await byEmi.waitFor();
    assert.deepEqual(await inFull.boundingBox(), first);

    // Scrolls to the end, where the options would move if the page became shorter.
    await page.getByText(/^You will be earning/).scrollIntoViewIfNeeded();
    const places = () => Promise.all([inFull.boundingBox(), byEmi.boundingBox()]);
    const before = await places();
    await pointsLoaded;
    // The response has arrived, but the page still needs a moment to draw it. Without the pause,
    // the positions could be compared before anything has had the chance to move.
    await page.waitForTimeout(300);
    assert.equal(await page.getByRole('switch', { name: 'Use reward points' }).count(), rewardPoints ? 1 : 0);
    assert.deepEqual(await places(), before);
  });

journey(
  'the customer selects a delivery address for a pair of shoes and pays for the shoes in EMIs',
  'asha',
  async (page) => {
    await signIn(page);
    await open(page, 'GalleryPayments');
    await press(page, 'Running shoes');
    await see(page, 'Please select an address to proceed.');
    await page.getByRole('radio', { name: /Lake Road/ }).click();
    await press(page, 'View all EMI options');
    await page
      .getByRole('dialog')
      .getByRole('radio', { name: /x 9 m$/ })
      .click();
    await press(page, 'Done');
    await page.getByRole('button', { name: /^Buy For ₹ 777 x 9 m/ }).click();
    await payAt(page, 'Cancel');
    await see(page, 'CANCEL');

    // The cancelled payment doesn't carry over, so the address is selected again for the second
    // order.
    await press(page, 'Running shoes');
    await page.getByRole('radio', { name: /Lake Road/ }).click();
    await page.getByRole('button', { name: /^Buy For ₹ 2,231 x 3 m/ }).click();
    await payAt(page, 'Pay');
    await see(page, 'PURCHASED SUCCESS');
    // Both orders use `plan-9`, so only the tenure tells them apart: nine months for the failed
    // one and three for the paid one. The first entry in `emis` must then have three instalments,
    // not nine.
    const tenures = ordersOf(personNamed('asha')).map(({ body, way }) => [way, body.emiInfo]);
    assert.deepEqual(tenures, [
      ['failed', { planId: 'plan-9', duration: { tenure: 9, tenureType: 'M' } }],
      ['paid', { planId: 'plan-9', duration: { tenure: 3, tenureType: 'M' } }],
    ]);
    assert.equal(personNamed('asha').emis[0].totalInstalments, 3);
  },
);

journey(
  'if the bank refuses a bill payment on the payment gateway’s page, the app reports a failed payment',
  'tara',
  async (page) => {
    await signIn(page);
    await open(page, 'GalleryPayments');
    await press(page, 'A bill');
    await payAt(page, 'Continue');
    await payAt(page, 'The bank refuses');
    await see(page, 'INITIATE FAIL');
  },
);

journey(
  'an order can be paid in a UPI app that the customer opens from the payment page',
  'tara',
  async (page) => {
    await signIn(page);
    await open(page, 'GalleryPayments');
    await press(page, 'A gift card');
    await page.getByRole('button', { name: /^Buy For/ }).click();
    // The wait for the new page starts together with the click. If it started afterwards, a page
    // that opens at once could be missed.
    const [app] = await Promise.all([page.context().waitForEvent('page'), payAt(page, 'Pay with a UPI app')]);
    await app.getByText('Pay').click();
    await app.getByText('Paid.').waitFor();
    await app.close();
    await see(page, 'PURCHASED SUCCESS');
  },
);
