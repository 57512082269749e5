/*
 * Follows one customer from the first card through UPI, a purchase, EMIs and two monthly bills to
 * a second sign-up. The steps build on each other: every expected amount results from the
 * purchases, bills and payments before it, so a changed step changes the numbers after it. After
 * the steps that move money, expectEverywhere restarts the app and compares the pages with each
 * other.
 */
import type { Page } from 'playwright-core';
import { dayAndMonth } from '../core/helpers/dayRecords';
import { personNamed } from '../sandbox/state';
import { getFirstCard } from './applying';
import { atHome, enterPin, journey, open, press, see, send } from './phone';
import { bindSim, NEW_PIN, setPin } from './signUp';
import { swipe } from './swipe';

/**
 * The exact match keeps "₹ 800" from finding "₹ 800.00". Hidden matches are skipped, and the first
 * visible one is enough, because a page can show the same amount more than once.
 */
const amount = (page: Page, rupees: string) =>
  page.getByLabel(`₹ ${rupees}`, { exact: true }).filter({ visible: true }).first().waitFor();

/** Restarts the app and checks that all pages show the same available limit and the same dues. */
async function expectEverywhere(page: Page, account: { available: string; owed: string; due?: string }) {
  // Reloading discards what the page held in memory, so the PIN is needed again before amounts can
  // be compared.
  await page.reload();
  await enterPin(page, NEW_PIN);
  await atHome(page);
  await amount(page, account.available);
  await amount(page, account.owed);
  await page.getByRole('tab', { name: 'Service' }).click();
  // Money can be owed before there is a bill: after the purchase, 12,000.00 is owed without a due
  // date. The Service tab is then checked only for the missing bill, not for the amount.
  await (account.due ? see(page, `Pay by ${account.due}`) : see(page, 'You don’t have a bill yet.'));
  if (account.due) await amount(page, account.owed);
  await open(page, 'QuorvelStatement');
  await amount(page, account.owed);
}

journey(
  'a new customer uses the card for some months, then loses the phone and signs up again',
  'kavya',
  async (page) => {
    const kavya = personNamed('kavya');
    await getFirstCard(page);

    await page.getByRole('button', { name: 'Set up UPI' }).click();
    await press(page, 'Proceed to send SMS');
    await press(page, 'Send');
    await press(page, 'Harbour Bank');
    await page.getByRole('radio', { name: /XXXXXX2468/ }).click();
    await press(page, 'Confirm');
    await see(page, 'Set up UPI Number');
    await page.keyboard.press('Escape');
    await press(page, 'Done');
    await atHome(page);

    // The void keeps evaluate from waiting for the result of the purchase, so the test can go on
    // to the swipe that approves it.
    await page.evaluate(
      () => void window.sandbox?.buy({ merchantName: 'Kaveri Electronics', amount: 12000 }),
    );
    await swipe(page);
    await see(page, 'Transaction Verified!');
    await press(page, 'Done');
    await send(page, 'link', { url: 'upi://pay?pa=ravi@arbor&pn=Ravi%20Kumar&am=800' });
    await press(page, 'Pay ₹ 800');
    await press(page, 'Pay');
    await see(page, 'Successful');
    await press(page, 'Done');
    // The two amounts add up to a limit of 1,50,000. The UPI payment of ₹ 800 changes neither of
    // them.
    await expectEverywhere(page, { available: '1,38,000.00', owed: '12,000.00' });
    await open(page, 'ActivityHistory');
    await see(page, 'Kaveri Electronics · Kavya');
    await see(page, '+ 240');
    await open(page, 'UPITransactionList');
    await see(page, 'Ravi Kumar');

    // After the conversion to EMIs, the bill contains only the monthly instalments of this purchase.
    await open(page, 'DashboardEmi');
    await press(page, 'Got It');
    await press(page, 'Convert your purchase at Kaveri Electronics to EMI');
    await page.getByRole('radio', { name: '6 months' }).click();
    await press(page, 'Convert to EMI');
    await page.getByRole('checkbox').click();
    await press(page, 'Confirm');
    await see(page, 'Your Transaction has been converted to EMI');
    // The conversion takes the purchase out of the current dues, but its 12,000 still occupies the
    // limit.
    await expectEverywhere(page, { available: '1,38,000.00', owed: '0.00' });

    await page.evaluate(() => window.sandbox?.closeMonth('kavya'));
    const due = dayAndMonth(new Date(Date.now() + 19 * 24 * 3_600_000));
    // Closing the month lowers the limit by 447.22, from 1,38,000.00 to 1,37,552.78.
    await expectEverywhere(page, { available: '1,37,552.78', owed: '2,373.52', due });
    await press(page, 'Pay Now');
    await see(page, 'Pay ₹ 2,373.52');
    // The app ignores taps on a button that has just appeared.
    await page.waitForTimeout(100);
    await press(page, 'Pay ₹ 2,373.52');
    await press(page, 'Pay');
    await see(page, 'Payment received');
    await page.evaluate(() => window.sandbox?.closeMonth('kavya'));
    // The payment raises the limit to 1,39,926.30, and closing the second month takes 178.31 from
    // it, which leaves 1,39,747.99.
    await expectEverywhere(page, { available: '1,39,747.99', owed: '2,133.50', due });

    // The customer signs up on a new phone. All data comes from the backend.
    await page.goto(`${new URL(page.url()).origin}/?as=kavya&speed=20`);
    await bindSim(page, kavya.mobile);
    await press(page, 'Continue with Google');
    await press(page, kavya.email);
    await page.getByLabel('PAN').fill(kavya.pan);
    await press(page, 'Next');
    await setPin(page);
    await atHome(page);
    await page.getByRole('button', { name: 'Set up UPI' }).click();
    await press(page, 'Allow');
    await press(page, 'Proceed to send SMS');
    await press(page, 'Send');
    await see(page, 'Your UPI ID: kavya.iyer@qv');
    // The same three values as before the change of phone show that the new sign-up altered
    // nothing in the account.
    await expectEverywhere(page, { available: '1,39,747.99', owed: '2,133.50', due });
  },
);
