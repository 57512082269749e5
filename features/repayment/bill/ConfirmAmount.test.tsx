/*
 * Renders the bill payment page with sandbox data and checks which amounts it offers, which one it
 * selects by default and when it declines to pay. A test signs in a sandbox person and queues
 * special answers with `mockNextResponse` before the request that should receive them, because the
 * page reads the bill as soon as it has the focus. `book` records a payment that the page hasn't
 * seen yet, and `phone` sends the app to the background and back, which makes the page read the
 * bill again. Some tests also look at the recorded `requests`, because a text on the page doesn't
 * prove that no payment was started.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { getFormattedDate } from '../../../core/helpers/dates';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { billPayments } from '../../../sandbox/answers/billPage';
import { daysFromNow } from '../../../sandbox/records/dates';
import { billPayment, book } from '../../../sandbox/records/ledger';
import { mockNextResponse, personNamed, phone, requests, signInAs, travelTo } from '../../../sandbox/testing';
import { billSummary } from '../../../shared/cardBill/billSummary';
import { lastBill, lastBillWithOutstanding } from '../../../shared/cardBill/lastBill';
import { QuorvelUPISDK } from '../../../shared/paymentSdk/QuorvelUPISDK';
import { renderScreen } from '../../../ui/testing/renderScreen';
import { typeKeys } from '../../../ui/testing/typeKeys';
import ConfirmAmount from './ConfirmAmount';

test('the bill payment page selects the total amount due by default', async () => {
  await signInAs('asha');
  renderScreen(ConfirmAmount);
  await screen.findByRole('button', { name: 'Pay ₹ 12,500.50' });
  await screen.findByRole('button', { name: /^Remind me/ });
});

test.each([
  ['has paid the bill', 'sunita'],
  ['has never had a bill', 'aditya'],
])('if a customer %s, the bill payment page says that there is no bill to pay', async (_, name) => {
  await signInAs(name);
  renderScreen(ConfirmAmount);
  await screen.findByText('You have no bill to pay now.');
  // A string name has to match in full, so this finds the button only while it shows no amount,
  // which means that nothing is selected.
  screen.getByRole('button', { name: 'Pay' });
  expect(screen.queryByRole('button', { name: /^Remind me/ })).toBeNull();
});

test('while an earlier bill payment is pending, the bill payment page selects no amount by default', async () => {
  await signInAs('asha');
  const payment = { transactionToken: 't-1', state: 'pending', provider: 'JUSPAY', amount: 12500.5 };
  const body = { currentOutstanding: { coTotal: 12500.5, repayments: [payment] } };
  mockNextResponse({ key: 'customerBillSummary', status: 200, body });
  renderScreen(ConfirmAmount);
  await screen.findByRole('button', { name: /^Your payment of ₹ 12,500.50/ });
  // The radio button is also unchecked before the earlier payments are known. The test therefore
  // waits for the pending payment first, or it would pass without testing its effect.
  await screen.findByRole('radio', { name: /^Total/, checked: false });
  screen.getByRole('button', { name: 'Pay' });
});

// At any time of day, the date in one of the last two time zones differs from the date in India.
test.each(['Asia/Kolkata', 'Pacific/Pago_Pago', 'Pacific/Kiritimati'])(
  'a customer with an overdue bill can promise to pay tomorrow, even if the phone’s time zone is %s',
  async (zone) => {
    await signInAs('kunal');
    travelTo(zone);
    renderScreen(ConfirmAmount);
    fireEvent.press(await screen.findByRole('button', { name: 'I’ll pay by this date' }));
    await screen.findByText('Due Tomorrow');
    const tomorrow = daysFromNow(1);
    // `toMatchObject` also compares the length of an array, so a second promise sent by the same
    // press would fail here.
    expect(requests('postRepaymentPTP')).toMatchObject([{ body: { selectedDate: tomorrow } }]);
    const written = getFormattedDate({ date: tomorrow, format: 'DD MMM,YYYY' });
    screen.getByText(`You have selected ${written} for your bill payment`);
  },
);

test('if the bill can’t be refetched, the bill payment page warns that the details may be old', async () => {
  await signInAs('asha');
  // Loads the bill before the error is queued, so the failure hits a refetch and the page still
  // has old details to show.
  await lastBillWithOutstanding.fetch();
  mockNextResponse({ key: 'customerBillLastStatus', status: 500 });
  renderScreen(ConfirmAmount);
  await screen.findByText(/You may be seeing old details/);
  // After the failed refetch the bill may already be paid, so the button must not show a default
  // amount.
  screen.getByRole('button', { name: 'Pay' });
});

test('the other ways to pay appear after the amounts, and stay visible during a retry', async () => {
  await signInAs('asha');
  // Another page has already loaded the bill, and couldn't refetch it.
  await lastBillWithOutstanding.fetch();
  // The first failure is used up by the fetch below and the second by the page's own request, so
  // the request after "Retry" succeeds.
  mockNextResponse({ key: 'customerBillLastStatus', status: 500, times: 2 });
  await lastBillWithOutstanding.fetch().catch(() => {});
  renderScreen(ConfirmAmount);
  const bankTransfer = { name: /^Pay by bank transfer/ };
  // The shared query has old data by now, but this page's own first request hasn't ended. That is
  // why the placeholder is shown and the bank transfer row is still missing.
  screen.getByLabelText('Loading your bill');
  expect(screen.queryByRole('button', bankTransfer)).toBeNull();

  await screen.findByRole('button', bankTransfer);
  fireEvent.press(screen.getByRole('button', { name: 'Retry' }));
  screen.getByLabelText('Loading your bill');
  // `hasFetched` stays true after the first failed request, so the row remains while the
  // placeholder is back above it.
  screen.getByRole('button', bankTransfer);
  await screen.findByRole('button', { name: 'Pay ₹ 12,500.50' });
});

test('a bill that was paid in another app can’t be paid again', async () => {
  const person = await signInAs('asha');
  renderScreen(ConfirmAmount);
  await screen.findByRole('button', { name: 'Pay ₹ 12,500.50' });
  await screen.findByLabelText('₹ 1,37,499.50');
  await act(() => phone.send('appState', 'background'));
  // Booked while the app is in the background, so the page can learn of the payment only by
  // reading the bill again on return. The label then grows by the paid amount: 1,37,499.50 +
  // 12,500.50 = 1,50,000.00.
  book(person, billPayment(12500.5));
  await act(() => phone.send('appState', 'active'));
  await screen.findByText('You have no bill to pay now.');
  await screen.findByLabelText('₹ 1,50,000.00');
  screen.getByRole('button', { name: 'Pay' });
});

test('a bill that was paid in another app can’t be paid again, even if the old bill arrives after the payment', async () => {
  const person = await signInAs('asha');
  const body = await lastBill.fetch();
  // Replays the unpaid bill 50 ms late. The page's first request is thus still running when the
  // payment is booked and the app returns, and its outdated answer must not win over the newer
  // one.
  mockNextResponse({ key: 'customerBillLastStatus', status: 200, body, delayMs: 50 });
  renderScreen(ConfirmAmount);
  await act(() => phone.send('appState', 'background'));
  book(person, billPayment(12500.5));
  await act(() => phone.send('appState', 'active'));
  await screen.findByText('You have no bill to pay now.');
});

test('if the customer has already paid the bill on another phone, they can’t pay it again on this phone', async () => {
  const person = await signInAs('asha');
  renderScreen(ConfirmAmount);
  const pay = await screen.findByRole('button', { name: 'Pay ₹ 12,500.50' });
  // Sends no app state event, so the page still offers the old amount. The check has to happen
  // after the press and before `jusPayConfirmPayment`.
  book(person, billPayment(12500.5));
  fireEvent.press(pay);
  await screen.findByText('You have no bill to pay now.');
  expect(requests('jusPayConfirmPayment')).toEqual([]);
});

test('a bill that was paid in another app can’t be paid again, even if only this page still shows the old bill', async () => {
  const person = await signInAs('asha');
  await billSummary.fetch();
  renderScreen(ConfirmAmount);
  await screen.findByRole('button', { name: 'Pay ₹ 12,500.50' });
  await act(() => phone.send('appState', 'background'));
  book(person, billPayment(12500.5));
  // Brings only the summary up to date. The queued error then keeps the old bill on the page, so
  // the two queries disagree about the payment.
  await billSummary.refetch();
  mockNextResponse({ key: 'customerBillLastStatus', status: 500 });
  await act(() => phone.send('appState', 'active'));
  await screen.findByText(/You may be seeing old details/);
  // The failed refetch has removed the default selection, so the test has to select the total
  // itself before it can pay.
  fireEvent.press(await screen.findByRole('radio', { name: /^Total/ }));
  fireEvent.press(await screen.findByRole('button', { name: 'Pay ₹ 12,500.50' }));
  await screen.findByText('You have no bill to pay now.');
  expect(requests('jusPayConfirmPayment')).toEqual([]);
});

test('after a partial payment, the customer can pay the rest of the bill', async () => {
  const person = await signInAs('asha');
  new QuorvelUPISDK().terminate();
  // One entry per payment: the first stays open for a while, and the second is declined.
  phone.sdkChoices = ['Pay, known in a minute', 'Be declined'];
  renderScreen(ConfirmAmount, undefined, ['RePaymentStatus']);
  fireEvent.press(await screen.findByRole('radio', { name: /^Minimum/ }));
  fireEvent.press(await screen.findByRole('button', { name: 'Pay ₹ 625.00' }));
  await screen.findByRole('button', { name: /^Your payment of ₹ 625.00/ });

  fireEvent.press(await screen.findByRole('radio', { name: /^Total/ }));
  // The payment of ₹ 625.00 is still open, so this press leads to a question about it instead of a
  // second payment.
  fireEvent.press(await screen.findByRole('button', { name: 'Pay ₹ 12,500.50' }));
  await screen.findByText(/^Your bill payment of ₹ 625.00/);
  // Makes the end of the first payment known at once instead of after a minute. The rest is then
  // 12,500.50 − 625.00 = 11,875.50.
  Object.assign(billPayments(person).get('t-asha-1')?.end ?? {}, { knownAt: 0 });
  fireEvent.press(await screen.findByRole('button', { name: 'Pay ₹ 11,875.50' }));
  await screen.findByText('RePaymentStatus');
  // Exactly two payments may be sent. A third entry with 12500.5 would mean that the press during
  // the open payment had gone through.
  expect(requests('jusPayProcessPayment').map(({ body }) => body)).toMatchObject([
    { amount: 625 },
    { amount: 11875.5 },
  ]);
});

test('the customer can type a custom amount and pay it towards the bill', async () => {
  await signInAs('asha');
  renderScreen(ConfirmAmount);
  fireEvent.press(await screen.findByRole('radio', { name: /^Pay Custom/ }));
  typeKeys('Paying Amount', '500');
  fireEvent.press(screen.getByRole('button', { name: 'Pay Now' }));
  // The typed amount is sent as text, while the amounts offered by the bill are sent as numbers,
  // so '500' is quoted here.
  await waitFor(() => expect(requests('jusPayProcessPayment')).toMatchObject([{ body: { amount: '500' } }]));
});

test('if the customer’s card is closed, the bill payment page doesn’t offer AutoPay', async () => {
  personNamed('charu').outstanding = 4200;
  const { cards } = await signInAs('charu');
  // The page reads the card state from the session data, so it has to be set before rendering.
  GLOBAL_DATA.cardState[0] = cards[0].cardState;
  renderScreen(ConfirmAmount);
  await screen.findByText('Current outstanding');
  await screen.findByRole('button', { name: /^Pay by bank transfer/ });
  // Absence proves something only after loading. The bank transfer row appears once the first
  // request has ended, so AutoPay would be visible by now. The pattern covers both "AutoPay" and
  // "Auto-Pay".
  for (const text of ['Available limit', 'How do we calculate these amounts?', /Auto-?Pay/i])
    expect(screen.queryByText(text)).toBeNull();
});

test('if the bill of a closed card can’t be loaded, the customer can try again', async () => {
  personNamed('charu').outstanding = 4200;
  const { cards } = await signInAs('charu');
  GLOBAL_DATA.cardState[0] = cards[0].cardState;
  mockNextResponse({ key: 'customerBillLastStatus', status: 500, times: 2 });
  renderScreen(ConfirmAmount);
  fireEvent.press(await screen.findByRole('button', { name: 'Retry' }));
  await screen.findByText('Current outstanding');
  // Two failed requests and the successful one after "Retry", so a single press is enough.
  expect(requests('customerBillLastStatus')).toHaveLength(3);
});

test('a customer with a settlement pays the settlement amount instead of the full bill', async () => {
  await signInAs('usha');
  renderScreen(ConfirmAmount, undefined, ['OverdueConfirmAmount']);
  // The settlement's page replaces this one, which happens only if the next amount due of the
  // settlement is above 0.
  await screen.findByText('OverdueConfirmAmount');
});

test('if earlier payments can’t be loaded, the bill payment page selects no amount by default', async () => {
  await signInAs('asha');
  mockNextResponse({ key: 'customerBillSummary', status: 500 });
  renderScreen(ConfirmAmount);
  // The bill itself loads, so the total is offered. It stays unselected because an open payment
  // can't be ruled out without the summary.
  await screen.findByRole('radio', { name: /^Total/, checked: false });
  screen.getByRole('button', { name: 'Pay' });
});
