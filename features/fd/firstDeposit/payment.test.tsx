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

/** What the customer presses at the gateway. */
function pay(choice: string, method = UPI): void {
  phone.sdkChoices = [choice];
  fireEvent.press(screen.getByText(method));
}

test('the amount on the page is charged, once the terms are accepted', async () => {
  const open = jest.spyOn(gatewayCheckout, 'open');
  await signInAs('uma');
  renderScreen(FDCreation, { status: 'CREATE' }, others);
  await screen.findByLabelText('₹ 20,000');
  expect(screen.queryByRole('button', { name: UPI })).toBeNull();
  fireEvent.press(screen.getByRole('checkbox'));
  expect(screen.queryByText('There is no way to pay right now.')).toBeNull();
  // A second press comes before the page has changed.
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
  'whatever the checkout says, the backend knows what was paid: %s',
  async (choice) => {
    await openPayment();
    pay(choice);
    await screen.findByText('FDCreationSuccess');
  },
);

test('while nobody can say what was paid, nothing is paid again by mistake', async () => {
  await openPayment();
  mockNextResponse({ key: 'paymentOrderStatus', status: 0, times: 99 });
  pay('Pay');
  await screen.findByText('We’re checking your payment');
  fireEvent.press(screen.getByText('Choose another way to pay'));
  await screen.findByText('Have you already paid?');
  // Bank transfers count too.
  fireEvent.press(screen.getByText('Bank Transfer (IMPS/NEFT)'));
  fireEvent.press(await screen.findByText('Wait'));
  fireEvent.press(await screen.findByText('Have you already paid?'));
  await screen.findByText('We’re checking your payment');
  forgetPlans();
  await screen.findByText('FDCreationSuccess');
  expect(requests('paymentOrder')).toHaveLength(1);
});

test('one that nobody has paid is no obstacle', async () => {
  await openPayment();
  pay('Back');
  await waitFor(() => expect(requests('paymentOrderStatus')).not.toEqual([]));
  await screen.findByText(UPI);
  expect(screen.queryByText('Have you already paid?')).toBeNull();
  pay('Pay');
  await screen.findByText('FDCreationSuccess');
  expect(chargesOf(personNamed('uma'))).toHaveLength(1);
});

test('a pending payment is made again only by whoever means it, and isn’t forgotten for the next one', async () => {
  await openPayment();
  pay('Pay, known tomorrow');
  await screen.findByText('Your payment is being confirmed');
  fireEvent.press(screen.getByText('Choose another way to pay'));
  // This failure is no news for a customer who doesn't pay again.
  mockNextResponse({ key: 'fdBankTransferStatus', status: 500 });
  fireEvent.press(await screen.findByText(UPI));
  await screen.findByText('Your FD of ₹ 20,000');
  fireEvent.press(screen.getByText('Wait'));
  fireEvent.press(await screen.findByText(UPI));
  expect(requests('paymentOrder')).toHaveLength(1);
  phone.sdkChoices = ['Back'];
  fireEvent.press(await screen.findByText('Pay again'));
  await waitFor(() => expect(requests('paymentOrder')).toHaveLength(2));
  fireEvent.press(await screen.findByText('Have you already paid?'));
  await screen.findByText('Transaction ID: fd-uma-1');
  // The bank confirms it, and the page says so by itself.
  bankDay(personNamed('uma'));
  await screen.findByText('FDCreationSuccess');
  expect(told).toEqual(['Your bank hasn’t confirmed it yet']);
});

test('whoever missed that the deposit is made is led on, and pays no second one', async () => {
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

test('a payment that is confirmed while the question stands there isn’t made again', async () => {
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

test('what becomes of it is told wherever the applicant is, also after a new start of the app', async () => {
  const { navigation } = await openPayment();
  pay('Pay, known tomorrow');
  await screen.findByText('Your payment is being confirmed');
  act(() => navigation.navigate('BankTransfer'));
  bankDay(personNamed('uma'));
  await waitFor(() => expect(told).toEqual(['Your FD of ₹ 20,000: paid']));
  act(() => navigation.goBack());
  await screen.findByText('FDCreationSuccess');
  screen.unmount();

  await openPayment('vik');
  pay('Pay, known tomorrow');
  await screen.findByText('Your payment is being confirmed');
  screen.unmount();
  await signInAs('vik');
  renderScreen(FDCreation, { status: 'PENDING' }, others);
  await screen.findByText('Transaction ID: fd-vik-1');
  bankDay(personNamed('vik'));
  await screen.findByText('Payment received');
});

test('a checkout that comes late opens over no other page', async () => {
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

test('who pays while a transfer is on its way is asked first', async () => {
  await openPayment();
  const transfers = [{ status: 'In Progress', amount: 20_000, date: '2024-03-05T16:07:00' }];
  mockNextResponse({ key: 'fdBankTransferStatus', status: 200, body: { transfers }, times: 2 });
  pay('Pay');
  await screen.findByText('Your transfer of ₹ 20,000');
  screen.getByText('5th March, 4:07 PM');
  fireEvent.press(screen.getByText('Wait'));
  await screen.findByText(UPI);
  expect(requests('paymentOrder')).toEqual([]);
});

test.each([
  ['Fail at the bank', 'Your payment didn’t go through', 'FDSummary'],
  ['Give up at the bank', 'The payment was stopped', 'FDSummary'],
])('"%s" ends with "%s"', async (choice, title, next) => {
  await openPayment();
  pay(choice);
  await screen.findByText(title);
  fireEvent.press(screen.getByText('Try again'));
  await screen.findByText(next);
});

test('money that comes back leads to its page, and where nothing is to be paid nobody pays', async () => {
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

test('a bank of the older way is thanked on the page, which goes on by itself', async () => {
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
  await screen.findByText('Your FD amount is now ₹ 30,000.');
  fireEvent.press(screen.getByText('Don’t pay'));
  await screen.findByLabelText('₹ 30,000');
  expect(open).not.toHaveBeenCalled();
  pay('Pay');
  await screen.findByText('FDCreationSuccess');
  expect(chargesOf(personNamed('uma'))).toMatchObject([{ amount: 30_000 }]);
});

test('what can’t be loaded can be tried again, or left', async () => {
  await signInAs('uma');
  mockNextResponse({ key: 'fdPaymentMethods', status: 500, times: 2 });
  renderScreen(FDCreation, { status: 'CREATE' }, others);
  fireEvent.press(await screen.findByText('Retry'));
  await screen.findByText('We couldn’t load your payment');
  fireEvent.press(await screen.findByText('Retry'));
  await screen.findByText(UPI);
  expect(creditOffer.getData()?.fdAmount).toBe(20_000);
});

test('an offer without a deposit is no amount to wait for', async () => {
  await openPayment();
  mockNextResponse({ key: 'fetch_credit_offer', status: 200, body: { offer: { approvedOffer: 22_000 } } });
  await act(() => phone.send('appState', 'background'));
  await act(() => phone.send('appState', 'active'));
  fireEvent.press(await screen.findByText('Retry'));
  await screen.findByLabelText('₹ 20,000');
});

test('who comes back finds the payment as it is, and a message alone begins none', async () => {
  const { navigation } = await openPayment();
  pay('Pay, known tomorrow');
  await screen.findByText('Your payment is being confirmed');
  act(() => navigation.navigate('BankTransfer'));
  act(() => navigation.goBack());
  await screen.findByText('Your payment is being confirmed');
  screen.unmount();

  renderScreen(FDCreation, undefined, others);
  await act(async () => {});
  expect(screen.queryByText(UPI)).toBeNull();
});
