/*
 * Checks that the payment page for an overdue bill doesn't take the same money twice. The tests
 * change the sandbox's records while the page is in the background or before it opens, make chosen
 * requests fail or wait, and then look at what the page offers and whether a payment is confirmed.
 * Two tests cover the opposite risk, that the customer gets stuck on the page or can't pay a new
 * instalment.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { EMI_SOURCE } from '../../../core/records/EMI_SOURCE';
import { toast } from '../../../platform/toast';
import { creditBill } from '../../../sandbox/records/bill';
import { billPayment, book } from '../../../sandbox/records/ledger';
import type { Person } from '../../../sandbox/records/person';
import { settleDues } from '../../../sandbox/records/settling';
import { mockNextResponse, phone, requests, signInAs } from '../../../sandbox/testing';
import { billSummary } from '../../../shared/cardBill/billSummary';
import { lastBill } from '../../../shared/cardBill/lastBill';
import { renderScreen } from '../../../ui/testing/renderScreen';
import OverdueConfirmAmount from './OverdueConfirmAmount';

// Makes `toast.show` real again after the tests that spy on it.
afterEach(() => jest.restoreAllMocks());

// The columns are the name, the person, the route params, the amount credited elsewhere and the
// expected button.
test.each([
  // A settlement costs less than the bill, which is ₹ 48,000.
  ['a settlement', 'kunal', { flowType: 'SETTLEMENT', amount: 28800 }, 48000, 'Pay ₹ 28,800.00'],
  ['a first payment', 'kunal', { flowType: 'EMI', amount: 2400 }, 2400, 'Pay ₹ 2,400.00'],
])(
  'on the payment page for an overdue bill, %s that was paid elsewhere can’t be paid again',
  async (_, name, params, paid, button) => {
    const { bill } = await signInAs(name);
    renderScreen(OverdueConfirmAmount, params);
    await screen.findByRole('button', { name: button });
    // The credit is booked between background and active, so the page can learn of it only after
    // the customer returns.
    await act(() => phone.send('appState', 'background'));
    creditBill(bill, paid);
    await act(() => phone.send('appState', 'active'));
    await screen.findByText('There is nothing to pay here');
  },
);

const bill = { merchantName: 'Card bill', txnAmount: 45600, amount: 45600, planId: 'bp-1' };
/**
 * With both `preConversionData` and `emiCalculatedData`, the page can build a plan. The settlement
 * has neither, so `awaitPlan` does nothing for it.
 */
const emis = {
  flowType: 'EMI',
  amount: 2400,
  preConversionData: { ...bill, src: EMI_SOURCE.statementBalance },
  emiCalculatedData: { tenure: 6, tenureUnit: 'M' },
};
// The number says how often the confirmation is answered with "pending". After 9 such answers the
// settlement is confirmed late. With infinity the payment stays open, so the EMI plan's page has
// to open without a confirmation.
test.each([
  ['opens the payment status', { flowType: 'SETTLEMENT', amount: 28800 }, 9, 'RePaymentStatus'],
  // The page of the EMI plan shows whether the bill was converted.
  ['opens the page of the EMI plan', emis, Number.POSITIVE_INFINITY, 'PaymentConfirmation'],
])(
  'if the bank confirms a payment for an overdue bill late, the customer doesn’t stay on the payment page: the app %s',
  async (_, params, times, page) => {
    await signInAs('kunal');
    renderScreen(OverdueConfirmAmount, params, [page]);
    const says = { key: 'jusPayConfirmPayment', status: 200, body: { response: { state: 'pending' } } };
    mockNextResponse({ ...says, times });
    // Has to be set before the press, because the payment asks for this choice.
    phone.sdkChoices = ['Pay'];
    fireEvent.press(await screen.findByRole('button', { name: /^Pay ₹/ }));
    await screen.findByText(page);
  },
);

const last = 21600;
/**
 * The customer can pay the next instalment of ₹ 3,600 or all of the remaining ₹ 21,600.
 */
const instalments = { flowType: 'SETTLEMENT', expectedRemainingAmount: 3600, payableRemainingAmount: last };
const isNotMade = 'Your bill is now lower, so this payment was not made. Please check the new amount.';

/** Pays a settlement on another phone. Afterwards, `billSummary` is the only cached bill that is up to date. */
async function payElsewhere(person: Person, amount: number) {
  // The fetch comes last, so that `billSummary` already contains the lower bill.
  book(person, billPayment(amount));
  settleDues(person, { amount, paid: amount });
  await billSummary.fetch();
}

test('if the amount to pay for an overdue bill can’t be loaded, the payment page shows a "Retry" button', async () => {
  await signInAs('usha');
  // Fails one request, so the one sent by "Retry" succeeds. The result is ₹ 3,600 although the
  // params say 9000, which shows that the amount was loaded.
  mockNextResponse({ key: 'repaymentSttleSummry', status: 500 });
  renderScreen(OverdueConfirmAmount, {
    flowType: 'SETTLEMENT',
    expectedRemainingAmount: 9000,
    payableRemainingAmount: 27000,
  });
  const retry = await screen.findByRole('button', { name: 'Retry' });
  // The button has no amount, because nothing is selected after a failed load.
  screen.getByRole('button', { name: 'Pay' });
  fireEvent.press(retry);
  await screen.findByRole('button', { name: 'Pay ₹ 3,600.00' });
});

test('after an instalment of a settlement, the next one can be paid even if only the bill couldn’t be refetched', async () => {
  const person = await signInAs('usha');
  renderScreen(OverdueConfirmAmount, instalments);
  await screen.findByRole('button', { name: 'Pay ₹ 3,600.00' });
  await act(() => phone.send('appState', 'background'));
  await payElsewhere(person, 3600);
  // The instalments still load and now offer ₹ 6,000. The page's old bill must not be taken as a
  // sign that this new instalment was already paid.
  mockNextResponse({ key: 'customerBillLastStatus', status: 500 });
  await act(() => phone.send('appState', 'active'));
  fireEvent.press(await screen.findByRole('radio', { name: /6,000/ }));
  phone.sdkChoices = ['Pay'];
  fireEvent.press(await screen.findByRole('button', { name: 'Pay ₹ 6,000.00' }));
  // The confirmation request shows that the payment wasn't stopped.
  await waitFor(() => expect(requests('jusPayConfirmPayment')).not.toEqual([]));
});

test('the last instalment of a settlement that was paid elsewhere can’t be paid again, even if the page still shows the old amounts', async () => {
  const person = await signInAs('usha');
  renderScreen(OverdueConfirmAmount, instalments);
  await screen.findByRole('button', { name: 'Pay ₹ 3,600.00' });
  await act(() => phone.send('appState', 'background'));
  await payElsewhere(person, last);
  // Both requests fail, so the page keeps the old amounts and preselects none. The test therefore
  // has to choose ₹ 21,600 itself.
  for (const key of ['customerBillLastStatus', 'repaymentSttleSummry'])
    mockNextResponse({ key, status: 500 });
  await act(() => phone.send('appState', 'active'));
  fireEvent.press(await screen.findByRole('radio', { name: /21,600/ }));
  fireEvent.press(await screen.findByRole('button', { name: 'Pay ₹ 21,600.00' }));
  await screen.findByText('There is nothing to pay here');
  // The message alone wouldn't prove that no payment was attempted.
  expect(requests('jusPayConfirmPayment')).toEqual([]);
});

test('an instalment that was paid elsewhere can’t be paid again while the payment page refetches the amounts', async () => {
  const show = jest.spyOn(toast, 'show');
  const person = await signInAs('usha');
  renderScreen(OverdueConfirmAmount, instalments);
  fireEvent.press(await screen.findByRole('radio', { name: /Custom/ }));
  fireEvent.changeText(await screen.findByLabelText('Paying Amount'), '3600');
  await act(() => phone.send('appState', 'background'));
  await payElsewhere(person, 3600);
  // The delay keeps the old amounts on the page while "Pay Now" is pressed.
  for (const key of ['customerBillLastStatus', 'repaymentSttleSummry'])
    mockNextResponse({ key, delayMs: 5000 });
  await act(() => phone.send('appState', 'active'));
  // Uses `getByRole` instead of waiting, so that the press comes before the delayed answers.
  fireEvent.press(screen.getByRole('button', { name: 'Pay Now' }));
  await waitFor(() => expect(show).toHaveBeenCalledWith(isNotMade, 'long'));
});

test('an instalment that was paid elsewhere can’t be paid again if the payment page can’t load the current amounts', async () => {
  const show = jest.spyOn(toast, 'show');
  const person = await signInAs('usha');
  // Caches the bill from before the payment. The page can't load its own bill here, so `payAmount`
  // falls back to `lastBill`, and the lower `billSummary` reveals that ₹ 3,600 was paid in the
  // meantime.
  await lastBill.fetch();
  await payElsewhere(person, 3600);
  for (const key of ['customerBillLastStatus', 'repaymentSttleSummry'])
    mockNextResponse({ key, status: 500 });
  renderScreen(OverdueConfirmAmount, instalments);
  await screen.findByRole('button', { name: 'Retry' });
  // Nothing is preselected after the failed load, but the amounts from the params can still be
  // chosen.
  fireEvent.press(screen.getByRole('radio', { name: /3,600/ }));
  fireEvent.press(screen.getByRole('button', { name: 'Pay ₹ 3,600.00' }));
  await waitFor(() => expect(show).toHaveBeenCalledWith(isNotMade, 'long'));
});
