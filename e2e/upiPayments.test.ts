import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { planAnswer } from '../sandbox/journal';
import { personNamed } from '../sandbox/state';
import { atHome, enterPin, journey, press, see, send, signIn, waitForRoute } from './phone';

const link = (query: string) => ({ url: `upi://pay?${query}` });
const fruits = link('pa=fruits@arbor&pn=Fresh%20Fruit%20Mart&am=350');
const music = link('pa=raga@arbor&pn=Raga%20Music&am=400');

/** Returns the customer's UPI payments in the simulated backend, as "<UPI ID> <amount>". */
const ledger = (name: string) =>
  personNamed(name).upi.payments.map(({ payeeVpa, amount }) => `${payeeVpa} ${amount}`);

const chooseOnPage = (page: Page, choice: string) =>
  page.getByRole('button', { name: choice, exact: true }).click();

journey(
  'if several UPI payment links arrive, only the payee on the screen is paid, and a double click pays only once',
  'asha',
  async (page) => {
    await signIn(page);
    // The name of the first link's payee arrives late. It must not be shown for the second link.
    planAnswer({ key: 'getValidVpa', delayMs: 2500 });
    await send(page, 'link', fruits);
    await send(page, 'link', music);
    await see(page, 'Paying Raga Music');
    await page.waitForTimeout(2500);
    await see(page, 'Paying Raga Music');

    await page.getByRole('button', { name: 'Pay ₹ 400' }).dblclick();
    await chooseOnPage(page, 'Lose the connection');
    await see(page, 'Successful');
    await see(page, 'To Raga Music');
    assert.deepEqual(ledger('asha'), ['raga@arbor 400.00']);
    await press(page, 'Done');
    await atHome(page);

    // If the customer closes the UPI PIN page, the typed amount and note remain and nothing is paid.
    await send(page, 'link', link('pa=ravi@arbor&pn=Ravi%20Kumar'));
    await page.getByLabel('Amount').fill('1250.5');
    await page.getByLabel('Note').fill('Rent');
    await press(page, 'Pay ₹ 1,250.5');
    await see(page, 'Enter UPI PIN to pay');
    await page.keyboard.press('Escape');
    await press(page, 'Pay ₹ 1,250.5');
    // Another payment link arrives while the UPI PIN page is open.
    await see(page, 'Enter UPI PIN to pay');
    await send(page, 'link', fruits);
    await chooseOnPage(page, 'Pay');
    await see(page, 'To Ravi Kumar');
    await press(page, 'Done');
    await see(page, 'Paying Fresh Fruit Mart');
    assert.deepEqual(ledger('asha').slice(1), ['ravi@arbor 1250.50']);
  },
);

journey(
  'while a UPI payment is pending, tapping the same payment link again doesn’t pay twice',
  'asha',
  async (page) => {
    const tapAndPay = async () => {
      await send(page, 'link', link('pa=fruits@arbor&pn=Fresh%20Fruit%20Mart&am=900&tr=INV7'));
      await press(page, 'Pay ₹ 900');
    };
    await signIn(page);
    await tapAndPay();
    await chooseOnPage(page, 'Leave it pending');
    await see(page, 'Pending');
    await press(page, 'Done');

    await tapAndPay();
    await see(page, 'Your earlier payment may be pending');
    await press(page, 'Wait');
    const [payment] = personNamed('asha').upi.payments;
    payment.gatewayResponseCode = '00';
    await see(page, '₹ 900 to Fresh Fruit Mart: paid');
    await press(page, 'Pay ₹ 900');
    await see(page, 'You have already made this payment');
    await press(page, 'Done');
    assert.deepEqual(ledger('asha'), ['fruits@arbor 900.00']);
  },
);

journey(
  'if a payment link starts the app, the customer can make the payment after the login',
  'priya',
  async (page) => {
    await page.evaluate((url) => {
      if (window.sandbox) window.sandbox.phone.launchUrl = url;
    }, link('pa=fruits@arbor&pn=Fruits&am=20').url);
    await enterPin(page);
    await see(page, 'Paying Fruits');
    // Each new link replaces the previous one, even before the home page is open. At the end, the customer taps the
    // first link again.
    await send(page, 'link', music);
    await see(page, 'Paying Raga Music');
    await send(page, 'link', link('pa=fruits@arbor&pn=Fruits&am=20'));
    await see(page, 'Paying Fruits');
    await press(page, 'Pay ₹ 20 PIN-free');
    await see(page, 'Successful');
    assert.deepEqual(ledger('priya'), ['fruits@arbor 20.00']);
    // After the payment, the phone returns to the app that contained the payment link, and Quorvel opens its home page.
    await waitForRoute(page, 'OpenDashboard');
  },
);

journey(
  'a customer links a bank account during a payment to a friend, because friends can’t be paid by credit card',
  'ketaki',
  async (page) => {
    await signIn(page);
    await send(page, 'link', link('pa=raga@arbor&pn=Raga%20Music&am=400'));
    await see(page, 'RuPay Credit Card');
    // Presses the app's own back button, because iPhones have none.
    await press(page, 'Back');
    await atHome(page);

    await send(page, 'link', link('pa=ravi@arbor&pn=Ravi%20Kumar&am=200'));
    await press(page, 'Harbour Bank');
    await page.getByRole('radio', { name: /XXXXXX2468/ }).click();
    await press(page, 'Confirm');
    await see(page, 'Set up UPI Number');
    await page.keyboard.press('Escape');
    // The sheet with the bank accounts is still open. Its button also pays.
    await page.getByRole('radio', { name: /XXXXXX2468/, checked: true }).waitFor();
    await page.getByRole('button', { name: 'Pay ₹ 200' }).last().click();
    await chooseOnPage(page, 'Pay');
    await see(page, 'Successful');
    assert.deepEqual(ledger('ketaki'), ['ravi@arbor 200.00']);
  },
  'ios',
);

/** Simulates a collect request whose push notification the customer taps. */
async function tapRequest(page: Page, id = 'n1'): Promise<void> {
  const data = {
    redirectionType: 'UPI',
    redirectionValue: 'COLLECT_TRANSACTION',
    notifee: JSON.stringify({ id, title: 'Ravi' }),
  };
  await send(page, 'push', { messageId: id, data });
  await send(page, 'notification', { id });
}

journey(
  'a customer who taps a notification while entering the UPI PIN still sees the result of the payment',
  'asha',
  async (page) => {
    const tapOnPinPage = async (id: string) => {
      await send(page, 'link', fruits);
      await press(page, 'Pay ₹ 350');
      await see(page, 'Enter UPI PIN to pay');
      await tapRequest(page, id);
    };
    await signIn(page);
    await tapOnPinPage('n1');
    await chooseOnPage(page, 'Let the bank refuse');
    await see(page, 'Insufficient funds');
    await press(page, 'Done');
    await see(page, 'Payment Requests');

    // The back button closes the UPI PIN page, not the collect request.
    await tapOnPinPage('n2');
    await page.keyboard.press('Escape');
    await see(page, 'Payment Requests');
  },
);

journey('a customer can pay or decline a collect request, or report its sender', 'asha', async (page) => {
  await signIn(page);
  await tapRequest(page);
  await see(page, 'Payment Requests');
  await page.getByRole('button', { name: 'Block or report this person' }).first().click();
  await press(page, 'Report this user');
  await press(page, 'Spam');
  await see(page, 'Ravi Kumar reported successfully!');

  await page.getByRole('button', { name: 'Decline' }).last().click();
  await see(page, 'Transaction Declined');
  await press(page, 'Approve');
  await press(page, 'Pay ₹ 250.00');
  await chooseOnPage(page, 'Pay');
  await see(page, 'Successful');
  assert.deepEqual(ledger('asha'), ['ravi@arbor 250.00']);
  assert.equal(personNamed('asha').upi.collects.length, 0);
});

journey('a UPI payment can be repeated from the payment history', 'rajat', async (page) => {
  await signIn(page);
  await see(page, 'rajat@qv');
  await page.getByRole('tab', { name: 'Insights' }).click();
  await see(page, 'VynPlanner is here!');
  await page.keyboard.press('Escape');
  await page.getByRole('tab', { name: 'UPI', exact: true }).click();
  await see(page, 'Transaction History');

  // Rajat has 2,000 payments. The app loads more of them at the end of the list, and renders only the rows near the
  // visible area.
  await page.getByLabel('₹ 75.00').first().hover();
  await page.mouse.wheel(0, 100_000);
  await page.getByLabel('₹ 2,274.00').waitFor();
  const drawn = await page.getByRole('button', { name: /Paid|Received/ }).count();
  assert.ok(drawn < 80, `${drawn} rows are drawn`);

  await page
    .getByRole('button', { name: /Ravi Kumar/ })
    .first()
    .click();
  await see(page, 'Transaction Completed');
  await press(page, 'Pay again');
  await page.getByLabel('Amount').fill('76');
  await press(page, 'Pay ₹ 76');
  await chooseOnPage(page, 'Pay');
  await see(page, 'Successful');
  await press(page, 'Done');
  await see(page, 'Transaction Details');
  assert.deepEqual(ledger('rajat'), ['ravi@arbor 76.00']);
  await press(page, 'Back');
  await page.getByLabel('₹ 76.00').waitFor();
});
