/*
 * Checks the page that takes the down payment for an EMI plan, from opening it to the finished
 * conversion. The tests sign in a sandbox customer, change the ledger or queue responses, and then
 * read the screen and the recorded requests. Most of the order matters: a payment booked after
 * data was fetched makes that data outdated, and a queued response has to be in place before the
 * request that it answers.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { billPayment, book, payByMonth } from '../../../sandbox/records/ledger';
import { mockNextResponse, phone, requests, resetSandbox, signInAs } from '../../../sandbox/testing';
import { lastBill } from '../../../shared/cardBill/lastBill';
import { balanceEmiIntent } from '../../../shared/emi/balanceEmiIntent';
import { balanceEmiPlan } from '../../../shared/emi/balanceEmiPlan';
import { requestOf } from '../../../shared/emi/conversion/convertToInstalments';
import { eligibleTransactions } from '../../../shared/emi/eligibleTransactions';
import { renderScreen } from '../../../ui/testing/renderScreen';
import PaymentConfirmation from './PaymentConfirmation';

beforeEach(resetSandbox);

/**
 * Opens the page for a plan on the bill, since requestData has no txnId. The details are spread
 * last, so they can replace requestData. They also replace the default as a whole, so a test that
 * passes its own has to repeat callBalanceEmiApi.
 */
const openAs = (paymentStatus: number, details: object = { callBalanceEmiApi: true }) => {
  const requestData = { amount: 20000, planId: 'bp-1', tenure: 6, tenureUnit: 'M' };
  const paymentInformation = { paymentStatus, requestData, ...details };
  renderScreen(PaymentConfirmation, { paymentInformation }, ['EmiConvertSuccess']);
};

test.each([
  ['before the page opens', 8],
  ['while the page opens', 4],
])(
  'if the down payment for an EMI plan arrives %s, the page of the plan confirms the payment',
  async (_, status) => {
    const { bill } = await signInAs('sohail');
    // Covers the minimum amount due before the page opens, so the page has to confirm the payment
    // whether the status it receives is 8 or 4.
    bill.repayments = bill.mad;
    openAs(status);
    await screen.findByText('Thank you for making this payment successfully');
    await screen.findByText('EMI Conversion');
  },
);

test('the page of an EMI plan shows how much of the down payment is left to pay', async () => {
  await signInAs('sohail');
  openAs(4);
  await screen.findByText('₹ 1,130.00');
  screen.getByRole('button', { name: 'Pay Minimum Amount Due' });
});

test('the customer can make the down payment for an EMI plan that the backend sends as JSON text', async () => {
  await signInAs('sohail');
  // Here requestData is a string instead of an object. The payment button appears only if the page
  // can read an amount and a tenure from what the fetch returns.
  const intent = { status: 4, requestData: '{"amount":20000,"planId":"bp-1","tenure":6,"tenureUnit":"M"}' };
  mockNextResponse({ key: 'getIntent', status: 200, body: intent });
  openAs(4, { requestData: (await balanceEmiIntent.fetch())?.requestData, callBalanceEmiApi: true });
  await screen.findByRole('button', { name: 'Pay Minimum Amount Due' });
  // The JSON text now breaks off in the middle. The fetch must still resolve and keep the status
  // instead of rejecting.
  mockNextResponse({ key: 'getIntent', status: 200, body: { ...intent, requestData: '{"amount":' } });
  expect(await balanceEmiIntent.fetch()).toMatchObject({ status: 4 });
});

test('the down payment for an EMI plan can’t be made again if it was made on another phone', async () => {
  const person = await signInAs('sohail');
  await lastBill.fetch();
  openAs(4);
  const pay = await screen.findByRole('button', { name: 'Pay Minimum Amount Due' });
  await screen.findByText('₹ 1,130.00');
  // Booked only after the page has shown ₹ 1,130.00, so the page still offers a payment that is no
  // longer due when the button is pressed.
  book(person, billPayment(1130));
  fireEvent.press(pay);
  await screen.findByText('Thank you for making this payment successfully');
  expect(requests('jusPayConfirmPayment')).toEqual([]);
});

/**
 * Uses queryByText, which returns null when nothing matches, because the tests need to assert that
 * the request to pay is absent.
 */
const asksToPay = () => screen.queryByText(/^Please make the payment/) !== null;

test('if the bank takes a long time to confirm the down payment, the bill is still converted to EMIs', async () => {
  const { emis } = await signInAs('sohail');
  openAs(4);
  await screen.findByText('₹ 1,130.00');
  const says = { key: 'jusPayConfirmPayment', status: 200, body: { response: { state: 'pending' } } };
  // The bank keeps answering “pending”, so the payment stays unconfirmed through repeated checks.
  mockNextResponse({ ...says, times: 9 });
  // The status of the plan can’t be read for a while either. The delay leaves time to look at the
  // page in between.
  mockNextResponse({ key: 'getIntent', status: 500, delayMs: 100, times: 2 });
  phone.sdkChoices = ['Pay'];
  fireEvent.press(screen.getByRole('button', { name: 'Pay Minimum Amount Due' }));
  await waitFor(() => expect(requests('getIntent')).toHaveLength(2), { timeout: 5000 });
  expect(asksToPay()).toBe(false);
  await screen.findByText('EmiConvertSuccess', {}, { timeout: 5000 });
  // Exactly one EMI over 20000 shows that the conversion was neither lost nor run twice.
  expect(emis.filter(({ totalPrincipalAmt }) => totalPrincipalAmt === 20000)).toHaveLength(1);
});

test('a customer who has already made the down payment for an EMI plan isn’t asked to pay again', async () => {
  const { bill } = await signInAs('sohail');
  bill.repayments = bill.mad;
  // Only the first status request fails. The page must offer a retry without asking for money, and
  // the retry then finds the payment that is already on the bill.
  mockNextResponse({ key: 'getIntent', status: 500, delayMs: 100 });
  openAs(4);
  const retry = await screen.findByRole('button', { name: 'Retry' });
  expect(asksToPay()).toBe(false);
  fireEvent.press(retry);
  await screen.findByText('Thank you for making this payment successfully');
});

test('if the whole bill is paid, the page for converting the bill to EMIs says that the offer has ended', async () => {
  const sohail = await signInAs('sohail');
  openAs(4);
  await screen.findByText('₹ 1,130.00');
  book(sohail, billPayment(22600));
  // Imitates a customer who returns to the app after paying elsewhere. The page was already
  // showing the old amount due when the payment was booked.
  await act(() => phone.send('appState', 'background'));
  await act(() => phone.send('appState', 'active'));
  await screen.findByText('This EMI offer has ended');
  screen.getByText('Your bill is paid.');
});

test('if the whole bill was paid while the customer chose an EMI plan for it, the plan’s page asks for no down payment', async () => {
  const sohail = await signInAs('sohail');
  // Loads the plan and its status before the bill is paid, so the page opens with data from before
  // the payment. The madAmount of 1130 passed below is outdated in the same way.
  await Promise.all([balanceEmiPlan.fetch(), balanceEmiIntent.fetch()]);
  book(sohail, billPayment(22600));
  openAs(4, { madAmount: 1130, callBalanceEmiApi: false });
  await screen.findByText('Your bill is paid.');
});

test('if the bank has converted the whole bill to EMIs, the page doesn’t call the bill paid while the plan can’t be loaded', async () => {
  const sohail = await signInAs('sohail');
  await balanceEmiIntent.fetch();
  // Moves the full 22600 into six instalments. The bill then counts as FULLY_PAID although the
  // customer has not paid it off.
  payByMonth(sohail, { merchantName: 'Card bill', category: 'BILL', amount: 22600 }, 6);
  mockNextResponse({ key: 'getIntent', status: 500, times: 9 });
  openAs(4);
  // Waits until the bill reads FULLY_PAID. Without this, the error text could be found before the
  // misleading state was there to test.
  await waitFor(() => expect(lastBill.getData()?.billedSummary?.statementState).toBe('FULLY_PAID'));
  await screen.findByText('We couldn’t load the status of your payment.');
});

test('if a down payment is declined, the customer can pay again and convert the purchase to EMIs', async () => {
  await signInAs('ritu');
  const [purchase] = (await eligibleTransactions.fetch()).list;
  // Removes src, so the page has to work out from the txnId that the plan is for a purchase. The
  // request checked at the end must contain PURCHASE.
  const requestData = { ...requestOf(purchase, { tenure: 6, tenureUnit: 'M' }), src: undefined };
  const paymentInformation = { paymentStatus: 10, requestData, madAmount: 1420, callBalanceEmiApi: false };
  renderScreen(PaymentConfirmation, { paymentInformation }, ['EmiConvertSuccess']);
  await screen.findByText('Payment Failed');
  // The choice in the payment SDK is set before the press, because the press starts the payment.
  phone.sdkChoices = ['Pay'];
  fireEvent.press(await screen.findByRole('button', { name: 'Try again' }));
  await screen.findByText('EmiConvertSuccess', {}, { timeout: 5000 });
  expect(requests('convertToInstallment')).toMatchObject([
    { body: { txnId: purchase.transactionId, src: 'PURCHASE', tenure: 6 } },
  ]);
});

test('if an EMI conversion fails after the down payment, the customer can retry it without paying a second time', async () => {
  await signInAs('sohail');
  openAs(4);
  await screen.findByText('₹ 1,130.00');
  phone.sdkChoices = ['Pay'];
  // The payment succeeds but the first conversion is answered with 409. The second attempt gets
  // the sandbox’s normal answer.
  mockNextResponse({ key: 'convertToInstallment', status: 409 });
  fireEvent.press(screen.getByRole('button', { name: 'Pay Minimum Amount Due' }));
  fireEvent.press(await screen.findByRole('button', { name: 'Convert to EMIs' }, { timeout: 5000 }));
  await screen.findByText('EmiConvertSuccess', {}, { timeout: 5000 });
  // One processed payment proves that “Convert to EMIs” repeats the conversion alone.
  expect(requests('jusPayProcessPayment')).toHaveLength(1);
});
