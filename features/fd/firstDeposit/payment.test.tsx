import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { sleep } from '../../../core/helpers/sleep';
import { gatewayCheckout } from '../../../platform/gatewayCheckout';
import { toast } from '../../../platform/toast';
import { bankDay } from '../../../sandbox/bankDay';
import { forgetPlans } from '../../../sandbox/journal';
import { chargesOf } from '../../../sandbox/records/depositOrder';
import { mockNextResponse, personNamed, phone, requests, signInAs } from '../../../sandbox/testing';
import { creditOffer } from '../../../shared/decision/offer/CreditOffer';
import { renderScreen } from '../../../ui/testing/renderScreen';
import FDCreation from './FDCreation';

const others = [
  'FDCreationSuccess',
  'LiteFDStatus',
  'FDSummary',
  'BankTransfer',
  'BankTransferTransactionDetails',
  'ErrorScreen',
];
const UPI = 'Pay via UPI';

let told: string[];
beforeEach(() => {
  told = [];
  jest.spyOn(toast, 'show').mockImplementation((text) => void told.push(text));
});
afterEach(() => jest.restoreAllMocks());

async function openPayment(name = 'uma') {
  await signInAs(name);
  const page = renderScreen(FDCreation, { status: 'CREATE' }, others);
  fireEvent.press(await screen.findByRole('checkbox'));
  return page;
}

/** Starts a payment. `choice` is the button that the customer presses in the checkout. */
function pay(choice: string, method = UPI): void {
  phone.sdkChoices = [choice];
  fireEvent.press(screen.getByText(method));
}

test('the amount on the page is charged after the terms are accepted', async () => {
  const open = jest.spyOn(gatewayCheckout, 'open');
  await signInAs('uma');
  renderScreen(FDCreation, { status: 'CREATE' }, others);
  await screen.findByLabelText('₹ 20,000');
  expect(screen.queryByRole('button', { name: UPI })).toBeNull();
  fireEvent.press(screen.getByRole('checkbox'));
  expect(screen.queryByText('You can’t pay for your FD right now.')).toBeNull();
  // Both presses happen before the page has updated.
  act(() => {
    pay('Pay');
    pay('Pay');
  });
  await screen.findByText('FDCreationSuccess');
  expect(requests('paymentOrder')).toEqual([
    expect.objectContaining({
      query: { method: 'upi', isTopUp: 'false', tncAccepted: 'true' },
      headers: expect.objectContaining({ tncaccepted: 'true' }),
    }),
  ]);
  const [order] = open.mock.calls[0];
  expect(order).toMatchObject({ amount: 2_000_000 });
  expect(order).not.toHaveProperty('callback_url');
  expect(chargesOf(personNamed('uma'))).toMatchObject([{ amount: 20_000 }]);
});

test.each(['Pay, then close', 'Pay, but read that it failed'])(
  'the backend decides if the payment was made, whatever the checkout returns: %s',
  async (choice) => {
    await openPayment();
    pay(choice);
    await screen.findByText('FDCreationSuccess');
  },
);

test('while the result of a payment is unknown, paying again asks first', async () => {
  await openPayment();
  mockNextResponse({ key: 'paymentOrderStatus', status: 0, times: 99 });
  pay('Pay');
  await screen.findByText('We’re checking your payment');
  fireEvent.press(screen.getByText('Choose another way to pay'));
  await screen.findByText('Have you already paid for your FD?');
  // Paying by bank transfer also asks first, because it could charge the customer twice.
  fireEvent.press(screen.getByText('Bank Transfer (IMPS/NEFT)'));
  fireEvent.press(await screen.findByText('Wait'));
  fireEvent.press(await screen.findByText('Have you already paid for your FD?'));
  await screen.findByText('We’re checking your payment');
  forgetPlans();
  await screen.findByText('FDCreationSuccess');
  expect(requests('paymentOrder')).toHaveLength(1);
});

test('an unpaid order doesn’t prevent another payment', async () => {
  await openPayment();
  pay('Back');
  await waitFor(() => expect(requests('paymentOrderStatus')).not.toEqual([]));
  await screen.findByText(UPI);
  expect(screen.queryByText('Have you already paid for your FD?')).toBeNull();
  pay('Pay');
  await screen.findByText('FDCreationSuccess');
  expect(chargesOf(personNamed('uma'))).toHaveLength(1);
});

test('a pending payment is only repeated if the customer confirms, and later payments still ask about it', async () => {
  await openPayment();
  pay('Pay, known tomorrow');
  await screen.findByText('Your bank is confirming your payment');
  fireEvent.press(screen.getByText('Choose another way to pay'));
  // The check for bank transfers fails, but a customer who doesn't pay again sees no error.
  mockNextResponse({ key: 'fdBankTransferStatus', status: 500 });
  fireEvent.press(await screen.findByText(UPI));
  await screen.findByText('Your FD of ₹ 20,000');
  fireEvent.press(screen.getByText('Wait'));
  fireEvent.press(await screen.findByText(UPI));
  expect(requests('paymentOrder')).toHaveLength(1);
  phone.sdkChoices = ['Back'];
  fireEvent.press(await screen.findByText('Pay again'));
  await waitFor(() => expect(requests('paymentOrder')).toHaveLength(2));
  fireEvent.press(await screen.findByText('Have you already paid for your FD?'));
  await screen.findByText('Transaction ID: fd-uma-1');
  // The bank confirms the payment, and the page updates automatically.
  bankDay(personNamed('uma'));
  await screen.findByText('FDCreationSuccess');
  expect(told).toEqual(['Your bank hasn’t confirmed your payment yet']);
});

test('a customer whose FD was opened meanwhile continues without a second payment', async () => {
  const { navigation } = await openPayment();
  pay('Pay, known tomorrow');
  fireEvent.press(await screen.findByText('Choose another way to pay'));
  await screen.findByText(UPI);
  act(() => navigation.navigate('BankTransfer'));
  bankDay(personNamed('uma'));
  await waitFor(() => expect(told).toEqual(['Your FD of ₹ 20,000: paid']));
  act(() => navigation.goBack());
  fireEvent.press(await screen.findByText(UPI));
  await screen.findByText('FDCreationSuccess');
  expect(requests('paymentOrder')).toHaveLength(1);
});

test('a payment that is confirmed while the app asks about paying again isn’t repeated', async () => {
  await openPayment('vik');
  pay('Pay, known tomorrow');
  fireEvent.press(await screen.findByText('Choose another way to pay'));
  fireEvent.press(await screen.findByText(UPI));
  await screen.findByText('Pay again');
  bankDay(personNamed('vik'));
  await screen.findByText('Payment received');
  await waitFor(() => expect(screen.queryByText('Pay again') === null).toBe(true));
  expect(requests('paymentOrder')).toHaveLength(1);
});

test('the result of a payment is announced on any page, even after a restart of the app', async () => {
  const { navigation } = await openPayment();
  pay('Pay, known tomorrow');
  await screen.findByText('Your bank is confirming your payment');
  act(() => navigation.navigate('BankTransfer'));
  bankDay(personNamed('uma'));
  await waitFor(() => expect(told).toEqual(['Your FD of ₹ 20,000: paid']));
  act(() => navigation.goBack());
  await screen.findByText('FDCreationSuccess');
  screen.unmount();

  await openPayment('vik');
  pay('Pay, known tomorrow');
  await screen.findByText('Your bank is confirming your payment');
  screen.unmount();
  await signInAs('vik');
  renderScreen(FDCreation, { status: 'PENDING' }, others);
  await screen.findByText('Transaction ID: fd-vik-1');
  bankDay(personNamed('vik'));
  await screen.findByText('Payment received');
});

test('a checkout that loads late doesn’t open over another page', async () => {
  const open = jest.spyOn(gatewayCheckout, 'open');
  const { navigation } = await openPayment();
  mockNextResponse({ key: 'paymentOrder', delayMs: 200 });
  pay('Pay');
  await waitFor(() => expect(requests('paymentOrder')).toHaveLength(1));
  act(() => navigation.navigate('BankTransfer'));
  await act(() => sleep(300));
  act(() => navigation.goBack());
  await screen.findByText(UPI);
  expect(open).not.toHaveBeenCalled();
});

test('paying while a bank transfer is pending asks first', async () => {
  await openPayment();
  const transfers = [{ status: 'In Progress', amount: 20_000, date: '2024-03-05T16:07:00' }];
  mockNextResponse({ key: 'fdBankTransferStatus', status: 200, body: { transfers }, times: 2 });
  pay('Pay');
  await screen.findByText('Your bank transfer of ₹ 20,000');
  screen.getByText('5th March, 4:07 PM');
  fireEvent.press(screen.getByText('Wait'));
  await screen.findByText(UPI);
  expect(requests('paymentOrder')).toEqual([]);
});

test.each([
  ['Fail at the bank', 'Your payment didn’t go through', 'FDSummary'],
  ['Give up at the bank', 'Payment cancelled', 'FDSummary'],
])('choosing "%s" shows "%s"', async (choice, title, next) => {
  await openPayment();
  pay(choice);
  await screen.findByText(title);
  fireEvent.press(screen.getByText('Try again'));
  await screen.findByText(next);
});

test('a refunded payment opens the refund page, and if there is nothing to pay, no checkout opens', async () => {
  const open = jest.spyOn(gatewayCheckout, 'open');
  await openPayment();
  pay('Pay, and get it back');
  await screen.findByText('LiteFDStatus');
  screen.unmount();

  await openPayment('vik');
  mockNextResponse({ key: 'paymentOrder', status: 226, body: {} });
  pay('Pay');
  await waitFor(() => expect(requests('paymentOrder')).toHaveLength(2));
  expect(open).toHaveBeenCalledTimes(1);
});

test('for a bank with the older flow, the page confirms the payment and continues automatically', async () => {
  await openPayment('vik');
  pay('Pay');
  await screen.findByText('Payment received');
  expect(phone.reports.map(({ name }) => name)).toContain('FD_PAY_BELOW_50K');
});

test('an amount that has changed is shown before it is charged', async () => {
  const open = jest.spyOn(gatewayCheckout, 'open');
  await openPayment();
  const { deposit } = personNamed('uma').application;
  if (deposit) deposit.amount = 30_000;
  pay('Pay');
  await screen.findByText('You now need to pay ₹ 30,000 for your FD.');
  fireEvent.press(screen.getByText('Don’t pay'));
  await screen.findByLabelText('₹ 30,000');
  expect(open).not.toHaveBeenCalled();
  pay('Pay');
  await screen.findByText('FDCreationSuccess');
  expect(chargesOf(personNamed('uma'))).toMatchObject([{ amount: 30_000 }]);
});

test('if the page can’t be loaded, the customer can try again or leave', async () => {
  await signInAs('uma');
  mockNextResponse({ key: 'fdPaymentMethods', status: 500, times: 2 });
  renderScreen(FDCreation, { status: 'CREATE' }, others);
  fireEvent.press(await screen.findByText('Retry'));
  await screen.findByText('We couldn’t load the payment page');
  fireEvent.press(await screen.findByText('Retry'));
  await screen.findByText(UPI);
  expect(creditOffer.getData()?.fdAmount).toBe(20_000);
});

test('an offer without an FD amount shows an error instead of loading forever', async () => {
  await openPayment();
  mockNextResponse({ key: 'fetch_credit_offer', status: 200, body: { offer: { approvedOffer: 22_000 } } });
  await act(() => phone.send('appState', 'background'));
  await act(() => phone.send('appState', 'active'));
  fireEvent.press(await screen.findByText('Retry'));
  await screen.findByLabelText('₹ 20,000');
});

test('a customer who returns sees the pending payment, and a push notification doesn’t start a new one', async () => {
  const { navigation } = await openPayment();
  pay('Pay, known tomorrow');
  await screen.findByText('Your bank is confirming your payment');
  act(() => navigation.navigate('BankTransfer'));
  act(() => navigation.goBack());
  await screen.findByText('Your bank is confirming your payment');
  screen.unmount();

  renderScreen(FDCreation, undefined, others);
  await act(async () => {});
  expect(screen.queryByText(UPI)).toBeNull();
});
