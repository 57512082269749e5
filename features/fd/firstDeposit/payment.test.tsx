import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { gatewayCheckout } from '../../../platform/gatewayCheckout';
import { toast } from '../../../platform/toast';
import { answerNext, personNamed, phone, requests, signInAs } from '../../../sandbox/testing';
import { openPage } from '../../../ui/testing/openPage';
import FDCreation from './FDCreation';

// Nobody waits for the five seconds between the questions.
jest.mock('../../../core/helpers/sleep', () => ({ sleep: () => Promise.resolve() }));

const others = ['FDCreationSuccess', 'LiteFDStatus', 'FDSummary', 'BankTransfer', 'ErrorScreen'];
const UPI = 'Pay via UPI';

let told: string[];
beforeEach(() => {
  told = [];
  jest.spyOn(toast, 'show').mockImplementation((text) => void told.push(text));
});
afterEach(() => jest.restoreAllMocks());

async function openPayment(name = 'uma') {
  await signInAs(name);
  const page = openPage(FDCreation, { status: 'CREATE' }, others);
  fireEvent.press(await screen.findByRole('checkbox'));
  return page;
}

/** What the customer presses at the gateway. */
function pay(choice: string, method = UPI): void {
  phone.sdkChoices = [choice];
  fireEvent.press(screen.getByText(method));
}
const chargesOf = (name: string) =>
  personNamed(name).depositOrders.filter(({ end }) => end?.state === 'SUCCESS');

test('the amount on the page is charged, once the terms are accepted', async () => {
  const open = jest.spyOn(gatewayCheckout, 'open');
  await signInAs('uma');
  openPage(FDCreation, { status: 'CREATE' }, others);
  await screen.findByLabelText('₹ 20,000');
  expect(screen.queryByRole('button', { name: UPI })).toBeNull();
  fireEvent.press(screen.getByRole('checkbox'));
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
  expect(chargesOf('uma')).toMatchObject([{ amount: 20_000 }]);
});

test.each([
  ['the checkout was closed after it', 'Pay, then close', undefined],
  ['the checkout called it a failure', 'Pay, but read that it failed', undefined],
  ['nobody heard what became of it', 'Pay', { key: 'paymentOrderStatus', status: 0 }],
])('a payment isn’t made again when %s', async (_, choice, answer) => {
  await openPayment();
  if (answer) answerNext(answer);
  pay(choice);
  await screen.findByText('Have you paid already?');
  // Bank transfers count too.
  fireEvent.press(screen.getByText('Bank Transfer (IMPS/NEFT)'));
  await screen.findByText('FDCreationSuccess');
  expect(chargesOf('uma')).toHaveLength(1);
  expect(requests('paymentOrder')).toHaveLength(1);
});

test('while an earlier payment can’t be looked up, nothing begins; one that nobody made is no obstacle', async () => {
  await openPayment();
  pay('Back');
  await screen.findByText('Have you paid already?');
  answerNext({ key: 'paymentOrderStatus', status: 500 });
  fireEvent.press(screen.getByText(UPI));
  await waitFor(() => expect(told).toEqual(['Error in Service']));
  expect(requests('paymentOrder')).toHaveLength(1);
  await screen.findByText(UPI);
  pay('Pay');
  await screen.findByText('FDCreationSuccess');
  expect(chargesOf('uma')).toHaveLength(1);
});

test('a pending payment is asked for four times, and made again only by who means it', async () => {
  await openPayment();
  pay('Pay, known tomorrow');
  await screen.findByText('Your payment is being confirmed');
  expect(requests('paymentOrderStatus')).toHaveLength(4);
  fireEvent.press(screen.getByText('Pay in another way'));
  fireEvent.press(await screen.findByText(UPI));
  fireEvent.press(await screen.findByText('Wait for it'));
  await screen.findByText('Your payment is being confirmed');
  expect(requests('paymentOrder')).toHaveLength(1);

  fireEvent.press(screen.getByText('Pay in another way'));
  fireEvent.press(await screen.findByText(UPI));
  phone.sdkChoices = ['Pay'];
  fireEvent.press(await screen.findByText('Pay again'));
  await screen.findByText('FDCreationSuccess');
  expect(requests('paymentOrder')).toHaveLength(2);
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
  answerNext({ key: 'paymentOrder', status: 226, body: {} });
  pay('Pay');
  await waitFor(() => expect(requests('paymentOrder')).toHaveLength(2));
  expect(open).toHaveBeenCalledTimes(1);
});

test('a bank of the older way is thanked on the page, which goes on by itself', async () => {
  await openPayment('vik');
  pay('Pay');
  await screen.findByText('We have your money');
  expect(phone.reports.map(({ name }) => name)).toContain('FD_PAY_BELOW_50K');
});

test('an amount that has changed is shown before it is charged', async () => {
  const open = jest.spyOn(gatewayCheckout, 'open');
  await openPayment();
  const { deposit } = personNamed('uma').application;
  if (deposit) deposit.amount = 30_000;
  pay('Pay');
  await screen.findByLabelText('₹ 30,000');
  expect(open).not.toHaveBeenCalled();
  expect(told).toEqual(['The amount has changed. Please look at it again.']);
});

test('what can’t be loaded can be tried again, or left', async () => {
  await signInAs('uma');
  answerNext({ key: 'fdPaymentMethods', status: 500, times: 2 });
  openPage(FDCreation, { status: 'CREATE' }, others);
  fireEvent.press(await screen.findByText('Retry'));
  await screen.findByText('We couldn’t load your payment');
  fireEvent.press(await screen.findByText('Retry'));
  await screen.findByText(UPI);
  expect(GLOBAL_DATA.fdAmount[0]).toBe(20_000);
});

test('who comes back finds the payment as it is, and a message alone begins none', async () => {
  const { navigation } = await openPayment();
  pay('Pay, known tomorrow');
  await screen.findByText('Your payment is being confirmed');
  act(() => navigation.navigate('BankTransfer'));
  act(() => navigation.goBack());
  await screen.findByText('Your payment is being confirmed');
  screen.unmount();

  openPage(FDCreation, undefined, others);
  await act(async () => {});
  expect(screen.queryByText(UPI)).toBeNull();
});
