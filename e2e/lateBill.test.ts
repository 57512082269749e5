/*
 * Drives a browser page through the ways to deal with a late bill: paying in full or in parts,
 * converting to EMIs, settling, and catching up on a missed instalment. Most journeys go through
 * openOffer, which logs in and expands one offer card before it presses the card's button. The
 * page is checked for its text, while bodies reads the sandbox's journal to count and inspect the
 * requests that the app has sent. Some journeys also change the sandbox directly, to fail, delay
 * or settle something that pressing buttons alone doesn't control.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { billPayments } from '../sandbox/answers/billPage';
import { journal, planAnswer } from '../sandbox/journal';
import { personNamed } from '../sandbox/state';
import { atHome, journey, open, press, see, signIn, waitForRoute } from './phone';

/**
 * The cast lets a check pick any field by name, but nothing verifies the shape at run time: a
 * missing field comes out as undefined. The exact counts below rely on the journal holding no
 * matching requests from an earlier journey.
 */
const bodies = (key: string) => journal(key).map(({ body }) => body as Record<string, unknown>);
const agree = (page: Page) => page.getByRole('checkbox').click();

/** Opens one of the repayment offers for a late bill, starting with the login. */
async function openOffer(page: Page, offer: string, button: string): Promise<void> {
  await signIn(page);
  await page.getByRole('button', { name: /Easier ways to pay/ }).click();
  // Without exact, Playwright also accepts longer names that contain the offer's name, and an
  // action on a locator with several matches throws.
  const card = page.getByRole('button', { name: offer, exact: true });
  await card.waitFor();
  // A card that is already open is left alone, so the function works whichever card the page
  // expands first. A card without the attribute gives null and isn't clicked either.
  if ((await card.getAttribute('aria-expanded')) === 'false') await card.click();
  await press(page, button);
}

journey(
  'a late bill is paid in parts, and the repayment plan is shown on the next visit',
  'kunal',
  async (page) => {
    await openOffer(page, 'Pay in parts', 'Proceed');
    await page.getByRole('radio', { name: '6 months' }).click();
    await see(page, '₹ 7,280');
    await agree(page);
    await page.getByRole('button', { name: /Pay ₹ 2,400.00 to activate/ }).click();
    await press(page, 'Pay ₹ 2,400.00');
    await press(page, 'Pay');
    await see(page, 'We’ll update your payment plan within 24 to 48 hours.');
    // Choosing another tenure and agreeing must not ask for the schedule again: one calculation
    // has to serve the whole journey.
    assert.equal(bodies('repaymentScheduleCalculator').length, 1);
    // Comparing the whole list checks the number of payments along with their content, as a second
    // request would add a second pair. The ₹ 2,400.00 on the button must arrive as the number
    // 2400.
    assert.deepEqual(
      bodies('jusPayProcessPayment').map(({ amount, additionalData }) => [amount, additionalData]),
      [[2400, { channel: 'APP', repaymentType: 'REP_MULTI_NOIMPACT' }]],
    );

    await press(page, 'Done');
    await open(page, 'RepaymentAvail');
    await see(page, 'Your payment plan has started');
    await see(page, '6 Months');
  },
);

journey(
  'a late bill that is already paid can’t be paid again through a repayment offer',
  'kunal',
  async (page) => {
    await signIn(page);
    await press(page, 'Pay Now');
    await press(page, 'Pay ₹ 48,000.00');
    await press(page, 'Pay, known in a minute');
    await see(page, 'We will notify you about your payment soon');
    await press(page, 'Back');
    await page.getByRole('button', { name: /Easier ways to pay/ }).click();
    // The first payment has no known result yet, so the offer still leads to a payment of the full
    // ₹ 48,000.00. This second attempt must stop at the warning about the pending payment, and the
    // count of 1 at the end proves that it sent no request.
    await press(page, 'Use your card again');
    await press(page, 'Pay now');
    await press(page, 'Pay ₹ 48,000.00');
    await see(page, 'Your earlier payment may be pending');
    await press(page, 'Wait');

    const payment = billPayments(personNamed('kunal')).get('t-kunal-1');
    // Changes the stored payment while the page is still waiting, and the success message must
    // then appear without another press. If the payment or its end is missing, the change goes to
    // a throwaway object and the next check is the one that fails.
    Object.assign(payment?.end ?? {}, { knownAt: 0 });
    await see(page, 'Your bill payment of ₹ 48,000.00: The payment is successfully credited to your Quorvel');
    await see(page, 'There is nothing to pay here');
    await press(page, 'Go to Home');
    await see(page, 'Bill paid');
    assert.equal(bodies('jusPayProcessPayment').length, 1);
  },
);

journey(
  'a customer with a late bill must confirm a repayment plan twice if the plan is reported to the credit bureaus',
  'prakash',
  async (page) => {
    await openOffer(page, 'Pay in parts', 'Proceed');
    await agree(page);
    await press(page, 'Activate');
    await see(page, 'Are you sure?');
    // The question must appear before any consent is sent. The filter is on the field's value, so
    // requests to the same key with another intent don't count.
    assert.equal(
      bodies('repaymentIntent').filter(({ repaymentIntent }) => repaymentIntent === 'consent').length,
      0,
    );
    await press(page, 'Accept & Proceed');
    await see(page, 'Your payment plan has started');
  },
);

journey(
  'a customer with a late bill makes a down payment, and the bill is converted to the selected EMI plan',
  'kunal',
  async (page) => {
    await openOffer(page, 'Convert your bill to EMIs', 'See EMI plans');
    await page.getByRole('radio', { name: '9 months' }).click();
    await press(page, 'Convert to EMI');
    await agree(page);
    await press(page, 'Pay Down Payment Now');
    await press(page, 'Pay ₹ 2,400.00');
    await press(page, 'Be declined');
    await see(page, 'Payment failed');
    // A declined down payment must not start the conversion.
    assert.equal(bodies('convertToInstallment').length, 0);

    await press(page, 'Try again');
    await press(page, 'Pay ₹ 2,400.00');
    // Must be planned before the press that leads to the conversion. The 409 hits the first
    // conversion request only, so the later press on Convert to EMIs succeeds without any further
    // setup.
    planAnswer({ key: 'convertToInstallment', status: 409 });
    await press(page, 'Pay');
    await see(page, 'Your down payment is under process. Please try after 24 hours.');
    await press(page, 'Convert to EMIs');
    await see(page, 'Your Balance has been converted to EMI');
    // The first 9 belongs to the request that was answered with 409, the second to the retry. Both
    // must carry the tenure that was selected before the declined payment.
    assert.deepEqual(
      bodies('convertToInstallment').map(({ tenure }) => tenure),
      [9, 9],
    );
    // One declined and one accepted payment. Retrying the conversion must not charge the down
    // payment again.
    assert.equal(bodies('jusPayProcessPayment').length, 2);
  },
);

journey(
  'a late bill is converted to EMIs even if the customer leaves the page before the down payment is confirmed',
  'kunal',
  async (page) => {
    await openOffer(page, 'Convert your bill to EMIs', 'See EMI plans');
    await press(page, 'Convert to EMI');
    await agree(page);
    await press(page, 'Pay Down Payment Now');
    await press(page, 'Pay ₹ 2,400.00');
    // Holds the confirmation back for two seconds, which leaves time to press Back while the down
    // payment is still unconfirmed. The conversion must follow anyway, and only once.
    planAnswer({ key: 'jusPayConfirmPayment', delayMs: 2000 });
    await press(page, 'Pay');
    await page.getByRole('button', { name: 'Back', exact: true }).click();
    await atHome(page);
    await see(page, 'Your bill has been converted to EMI');
    assert.equal(bodies('convertToInstallment').length, 1);
    await page.getByText(/^Overdue since/).waitFor({ state: 'detached' });
  },
);

journey(
  'a customer must confirm the settlement of a late bill twice, and can pay the settlement in parts',
  'kunal',
  async (page) => {
    await openOffer(page, 'Close your dues', 'Choose');
    await page.getByRole('radio', { name: /Settle your dues/ }).click();
    await press(page, 'Continue');
    await press(page, 'Accept & Proceed');
    await waitForRoute(page, 'OverdueConfirmAmount');
    await see(page, 'Pay ₹ 28,800.00');
    // The confirmation sheet has to be gone before Back is pressed, so that the press acts on the
    // page and not on a sheet above it.
    await page.getByRole('dialog').waitFor({ state: 'hidden' });
    await press(page, 'Back');
    await press(page, 'Pay a smaller amount');
    await page.getByLabel('Paying Amount').fill('5,000');
    await press(page, 'Pay Now');
    await press(page, 'Pay');
    await see(page, 'You have paid a part of the amount you agreed to pay.');
    await press(page, 'Done');
    await open(page, 'RepaymentAvail');
    // What is left of the settlement after the part payment: 28,800 − 5,000 = 23,800.
    await page.getByLabel('₹ 23,800.00').first().waitFor();
  },
);

journey(
  'a customer who has already paid the minimum amount due can convert an overdue bill to EMIs without a down payment',
  'kunal',
  async (page) => {
    const { bill, repaymentOffers } = personNamed('kunal');
    // Two records have to agree: the repayments cover the minimum due, and the EMI offer has
    // nothing of it unpaid. Both are set before the login, so that the app never sees the earlier
    // values.
    bill.repayments = bill.mad;
    repaymentOffers.EMI = { ...repaymentOffers.EMI, unpaidMad: 0 };
    await signIn(page);
    await open(page, 'RepaymentAvail');
    await page.getByRole('button', { name: 'Convert your bill to EMIs' }).click();
    await press(page, 'See EMI plans');
    await press(page, 'Convert to EMI');
    await agree(page);
    await press(page, 'Confirm');
    await see(page, 'Your Balance has been converted to EMI');
    await press(page, 'Back');
    await atHome(page);
  },
);

journey(
  'a customer who has missed an instalment of their debt settlement can pay the instalment on the settlement page',
  'usha',
  async (page) => {
    await signIn(page);
    await page.getByRole('button', { name: /^Your settlement/ }).click();
    await see(page, 'Missed');
    await press(page, 'Pay ₹ 3,600.00');
    await waitForRoute(page, 'OverdueConfirmAmount');
    await press(page, 'Pay ₹ 3,600.00');
    await press(page, 'Pay');
    await see(page, 'Payment received');
    await press(page, 'Done');
    await page.getByRole('button', { name: /^Your settlement/ }).click();
    await page.getByRole('button', { name: 'Pay ₹ 6,000.00' }).waitFor();
    // count doesn't wait, so it is only meaningful after the button for the next instalment has
    // appeared. The filter leaves out text on pages that are in the document but not visible.
    assert.equal(await page.getByText('Missed').filter({ visible: true }).count(), 0);

    // The home tab shows what is left of the settlement, not the whole debt.
    await press(page, 'Back');
    await page.getByLabel('₹ 18,000.00').first().waitFor();
    await press(page, 'Pay Now');
    // Pay Now must lead to the next instalment of ₹ 6,000.00, although ₹ 18,000.00 is left in
    // total.
    await page.getByRole('button', { name: 'Pay ₹ 6,000.00' }).waitFor();
    await see(page, '₹ 18,000.00');
  },
);
