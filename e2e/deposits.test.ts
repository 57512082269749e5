/*
 * These tests pay for fixed deposits, top them up and replace a card in the sandboxed app, then
 * check both the screens and the sandbox's own records. The test code drives the page by its
 * labels, while it reads and changes the sandbox's people, charges and request journal directly.
 * Signing in again in the middle of a test plays a restart, so the next screen can't rely on what
 * the app held in memory. Moving a person one day on lets pending payments, refunds and deposits
 * progress, so the place of that call among the other steps decides which status the app can show.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { bankDay } from '../sandbox/bankDay';
import { forgetPlans, journal, planAnswer } from '../sandbox/journal';
import { chargesOf } from '../sandbox/records/depositOrder';
import { personNamed } from '../sandbox/state';
import { atHome, journey, open, press, pressInSheet, see, waitForRoute } from './phone';

/** Logs in again, as after a restart of the app. */
const signInAs = (page: Page, person: string) =>
  page.evaluate((name) => window.sandbox?.signIn(name), person);

/**
 * The label has to match completely, so '₹ 5,000' doesn't accept '₹ 5,000.00'. Hidden elements are
 * removed before the first match is taken, because otherwise a hidden copy of the amount could be
 * waited for in vain.
 */
const money = (page: Page, text: string) =>
  page.getByLabel(text, { exact: true }).filter({ visible: true }).first().waitFor();
/**
 * Changes the person in the sandbox without touching the page, so the app has to find out by
 * itself what has happened since.
 */
const aDayLater = (name: string) => bankDay(personNamed(name));

/** Accepts the card offer and continues to the payment of the fixed deposit (FD). */
async function applyFor(page: Page, person: string): Promise<void> {
  // The first screen has to be there before signing in: `signInAs` silently does nothing while the
  // page has no `window.sandbox`.
  await see(page, 'Welcome back');
  await signInAs(page, person);
  await press(page, 'Continue');
  await press(page, 'Confirm FD Amount');
  await press(page, 'Get Quorvel');
  await page.getByRole('checkbox').click();
  await press(page, 'Get Quorvel Now');
  await waitForRoute(page, 'FDCreation');
}

journey(
  'a fixed deposit is charged only once, even if the app can’t load the payment status',
  'uma',
  async (page) => {
    await applyFor(page, 'uma');
    await money(page, '₹ 5,000');
    await page.getByRole('checkbox').click();
    // Planned before the payment starts, so that the first status request already fails. The high
    // count keeps the failures going until `forgetPlans` ends them.
    planAnswer({ key: 'paymentOrderStatus', status: 0, times: 99 });
    // If the app accepted both clicks, the journal would contain two payment orders, and the last
    // assertion would fail.
    await page.getByRole('button', { name: 'Pay via UPI' }).dblclick();
    // The customer pays, but the payment page closes without a result for the app.
    await press(page, 'Pay, then close');
    await see(page, 'We’re checking your payment');
    await press(page, 'Choose another way to pay');
    await press(page, 'Pay via NETBANKING');
    // The first payment may already have gone through, so the app asks before it starts a second
    // one. Waiting keeps the first payment.
    await pressInSheet(page, 'Wait');
    // From here on, the status can be loaded again. Nothing is pressed before the success page, so
    // the app has to ask for the status again by itself.
    forgetPlans();
    await see(page, 'FD Payment Successful');
    await press(page, 'Start KYC');
    await waitForRoute(page, 'QuorvelReady');
    // The first number counts the charges, the second one the requests for a payment order. Net
    // banking as a second payment or an accepted double click would turn a 1 into a 2.
    assert.deepEqual([chargesOf(personNamed('uma')).length, journal('paymentOrder').length], [1, 1]);
  },
);

journey(
  'if the payment for a fixed deposit is confirmed late, the app still shows the result, even after a restart',
  'uma',
  async (page) => {
    await applyFor(page, 'uma');
    await page.getByRole('checkbox').click();
    await press(page, 'Pay via UPI');
    await press(page, 'Pay, known tomorrow');
    // The restart happens while the payment is still open, so the app has to find the pending
    // payment again instead of offering a new one.
    await signInAs(page, 'uma');
    await see(page, 'Your bank is confirming your payment');
    await press(page, 'Check status');
    await see(page, 'Your bank hasn’t confirmed your payment yet');
    await press(page, 'Choose another way to pay');
    await see(page, 'Have you already paid for your FD?');
    // The confirmation arrives while the app is asking whether the customer has already paid. The
    // success page has to replace this question without another press.
    aDayLater('uma');
    await see(page, 'FD Payment Successful');
    await press(page, 'Start KYC');
    await waitForRoute(page, 'QuorvelReady');
    assert.equal(chargesOf(personNamed('uma')).length, 1);
  },
);

journey(
  'if the payment for a fixed deposit is refunded, the customer can pay by bank transfer instead',
  'uma',
  async (page) => {
    await applyFor(page, 'uma');
    await page.getByRole('checkbox').click();
    await press(page, 'Pay via UPI');
    await press(page, 'Pay, and get it back');
    await press(page, 'See refund details');
    await see(page, 'Under Process');
    await press(page, 'Got it');
    aDayLater('uma');
    await press(page, 'Check status');
    await waitForRoute(page, 'FDCreation');
    // A click toggles the checkbox, so this step relies on the box being empty again after the
    // refund.
    await page.getByRole('checkbox').click();
    await press(page, 'Bank Transfer (IMPS/NEFT)');
    await see(page, 'Please make sure you transfer only ₹ 5,000.00 as FD amount.');
    // Until the bank transfer has arrived, the app still shows the payment page.
    await signInAs(page, 'uma');
    await waitForRoute(page, 'FDCreation');
    aDayLater('uma');
    await press(page, 'Already sent a transfer? Track it');
    // This page writes the amount without a space or a comma, unlike the pages before it.
    await see(page, '₹5000');
    await press(page, 'Check your FD status');
    await waitForRoute(page, 'QuorvelReady');
  },
);

journey(
  'if a payment to increase the fixed deposit is already pending, the app shows this payment instead of starting another payment',
  'omar',
  async (page) => {
    await see(page, 'Welcome back');
    await signInAs(page, 'omar');
    await open(page, 'MyFDPage');
    await page.getByRole('button', { name: /^Increase Credit Limit/ }).click();
    await press(page, 'Choose an amount');
    await page.getByRole('radio', { name: '₹ 10,000' }).click();
    await page.getByRole('checkbox').click();
    await press(page, 'Proceed');
    await pressInSheet(page, 'Continue');
    await press(page, 'Pay via UPI');
    await press(page, 'Pay, known tomorrow');
    await see(page, 'Your bank is confirming your payment');
    await open(page, 'HomeScreen');
    // A push message can open the page with the amounts directly. This page must show the pending payment too.
    await open(page, 'SelectFDScreen');
    await see(page, 'Your bank is confirming your payment');
    await money(page, '₹ 10,000');
    // Several pages can have a “Back” button at the same time, and Playwright refuses to click if
    // more than one matches. The last one in the document is taken.
    await page.getByRole('button', { name: 'Back' }).last().click();
    await waitForRoute(page, 'Profile');
    // The customer stays on the profile page while the payment is confirmed, so the page has to
    // update itself.
    aDayLater('omar');
    await see(page, 'Your FD of ₹ 10,000: paid');
    assert.equal(chargesOf(personNamed('omar')).length, 1);
  },
);

// The same top-up of ₹ 10,000 raises the first limit by 11,000 (55,000 to 66,000) and the second
// one by 9,000 (45,000 to 54,000). A page that simply adds the amount of the deposit to the limit
// would fail for both.
for (const [name, presentLimit, newLimit] of [
  ['omar', '₹ 55,000', '₹ 66,000.00'],
  ['harish', '₹ 45,000', '₹ 54,000.00'],
]) {
  journey(
    `the test customer ${name} tops up the fixed deposit, and all pages show the higher credit limit`,
    name,
    async (page) => {
      await see(page, 'Welcome back');
      await signInAs(page, name);
      await open(page, 'MyFDPage');
      await page.getByRole('button', { name: /^Increase Credit Limit/ }).click();
      await press(page, 'Choose an amount');
      await see(page, `Your credit limit now: ${presentLimit}`);
      await page.getByRole('radio', { name: '₹ 10,000' }).click();
      // The limit announced before the payment has to be the same as the one shown after the
      // deposit exists, which is checked with the same value below.
      await money(page, newLimit);
      await page.getByRole('checkbox').click();
      await press(page, 'Proceed');
      await pressInSheet(page, 'Continue');
      await press(page, 'Pay via UPI');
      await press(page, 'Pay');
      await see(page, 'Payment received');
      await atHome(page);
      // The payment is confirmed, but the bank hasn't created the deposit yet.
      await open(page, 'LimitIncreaseLandingPage');
      await see(page, 'Confirmation Pending');
      aDayLater(name);
      // Leaves the page and opens it again, so that it is built anew with the status after the
      // bank day.
      await page.getByRole('button', { name: 'Back' }).last().click();
      await waitForRoute(page, 'Profile');
      await open(page, 'LimitIncreaseLandingPage');
      await see(page, 'Your credit limit has increased');
      await money(page, newLimit);
      await press(page, 'See my FDs');
      await money(page, '₹ 10,000');
      await open(page, 'HomeScreen');
      // The home screen shows the limit without decimals. Cutting the last three characters turns
      // '₹ 66,000.00' into '₹ 66,000'.
      await see(page, `of ${newLimit.slice(0, -3)}`);
    },
  );
}

journey(
  'a customer replaces the card with another bank’s card, and can restart the app at each step',
  'rustom',
  async (page) => {
    await see(page, 'Welcome back');
    await signInAs(page, 'rustom');
    await press(page, 'Know More');
    await see(page, 'Your new Quorvel card from Bank of Baroda');
    await press(page, 'Accept');
    await waitForRoute(page, 'MigrationPending');
    // The page closes automatically, and the customer can still use the old card.
    await atHome(page);
    aDayLater('rustom');
    await signInAs(page, 'rustom');
    await press(page, 'Continue');
    await see(page, 'Kaveri Electronics has not collected');
    aDayLater('rustom');
    await page.getByRole('button', { name: 'Back' }).last().click();
    await atHome(page);
    await page.getByRole('button', { name: /^Your new card is almost ready/ }).click();
    await see(page, '₹ 36,634.23');
    await page.getByRole('radio', { name: /HDFC/ }).click();
    await press(page, 'Proceed');
    await see(page, 'Proceeding to the next step');
    // If a link opens another page before the countdown ends, the old card isn't blocked.
    await open(page, 'CustomerSupport');
    // Gives a countdown that is wrongly still running the time to end and to block the card,
    // before the journal is checked.
    await page.waitForTimeout(4000);
    await page.goBack();
    assert.deepEqual(journal('blockCard'), []);
    await press(page, 'Proceed');
    await see(page, 'Your old card is blocked');
    await signInAs(page, 'rustom');
    await see(page, 'Your Quorvel is getting ready!');
    aDayLater('rustom');
    await signInAs(page, 'rustom');
    await see(page, 'Your BOBCARD Quorvel credit card is ready');
    // `all` doesn't wait but takes the checkboxes that exist at this moment, so the text above has
    // to be visible first.
    for (const box of await page.getByRole('checkbox').all()) await box.click();
    await press(page, 'Get Your Quorvel');
    await see(page, 'Activation in progress');
    await press(page, 'Done');
    await see(page, 'Important things to note!');
    await press(page, 'Got It');
    await atHome(page);
    await open(page, 'QuorvelStatement');
    await press(page, 'FD Statement');
    await see(page, '₹ 16,865.77');
    // The abandoned countdown and the restarts must not add another request: the card is blocked
    // exactly once.
    assert.equal(journal('blockCard').length, 1);
  },
);
