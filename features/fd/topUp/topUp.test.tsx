import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { gatewayCheckout } from '../../../platform/gatewayCheckout';
import { toast } from '../../../platform/toast';
import { bankDay } from '../../../sandbox/bankDay';
import { forgetPlans } from '../../../sandbox/journal';
import { checkoutEnds, endOrder } from '../../../sandbox/records/depositOrder';
import { receiveTopUp } from '../../../sandbox/records/topUp';
import { mockNextResponse, personNamed, phone, requests, signInAs } from '../../../sandbox/testing';
import { deposits } from '../../../shared/fd/deposits';
import { readCreditLimitIncrease } from '../../../shared/fd/readCreditLimitIncrease';
import { balances } from '../../../shared/repayment/balances';
import { renderScreen } from '../../../ui/testing/renderScreen';
import { typeKeys } from '../../../ui/testing/typeKeys';
import LimitIncreaseLandingPage from './LimitIncreaseLandingPage';
import PaymentScreen from './PaymentScreen';
import SelectFDScreen from './SelectFDScreen';

const others = [
  'PaymentScreen',
  'SelectFDScreen',
  'FDConfirmationPending',
  'PostIncreaseFD',
  'Profile',
  'LimitIncreaseLandingPage',
  'BankTransfer',
  'LiteFDStatus',
];

const UPI = 'Pay via UPI';

let told: string[];
beforeEach(() => {
  told = [];
  jest.spyOn(toast, 'show').mockImplementation((text) => void told.push(text));
});
afterEach(() => jest.restoreAllMocks());

async function openAmounts(name: string) {
  await signInAs(name);
  await readCreditLimitIncrease();
  return renderScreen(SelectFDScreen, undefined, others);
}
const choose = (rupees: string) => fireEvent.press(screen.getByRole('radio', { name: `₹ ${rupees}` }));
const proceed = async () => {
  await waitFor(() => expect(screen.getByRole('button', { name: 'Proceed' })).toBeEnabled());
  fireEvent.press(screen.getByRole('button', { name: 'Proceed' }));
  fireEvent.press(await screen.findByRole('button', { name: 'Continue' }));
};

test('each amount shows its own limit, which is fetched once', async () => {
  await openAmounts('omar');
  await screen.findByLabelText('₹ 57,200.00');
  // While this response is pending, the limit of another amount must not be shown.
  mockNextResponse({ key: 'calculateFD_Modify', delayMs: 50 });
  choose('10,000');
  expect(screen.queryByLabelText('₹ 57,200.00')).toBeNull();
  await screen.findByLabelText('₹ 66,000.00');
  choose('2,000');
  screen.getByLabelText('₹ 57,200.00');
  expect(requests('calculateFD_Modify').map(({ body }) => body)).toEqual([
    { amount: 2000, topUp: true },
    { amount: 10_000, topUp: true },
  ]);
});

test('a limit that can’t be loaded can be loaded again, and the amount can’t be confirmed until then', async () => {
  mockNextResponse({ key: 'calculateFD_Modify', status: 500 });
  await openAmounts('omar');
  fireEvent.press(await screen.findByText('We couldn’t calculate your new limit. Try again'));
  fireEvent.press(screen.getByRole('checkbox'));
  expect(told).toEqual(['Something went wrong. Please try again!']);
  await screen.findByLabelText('₹ 57,200.00');
});

test.each([
  ['omar', 1],
  // Harish's bank accepts every amount without a confirmation request.
  ['harish', 0],
])('%s continues to the payment after %i confirmation request(s)', async (name, times) => {
  await openAmounts(name);
  fireEvent.press(await screen.findByRole('checkbox'));
  choose('10,000');
  await proceed();
  await screen.findByText('PaymentScreen');
  expect(requests('confirmTopUP')).toHaveLength(times);
});

test('a confirmation whose response is lost may be valid, and a refusal shows its reason', async () => {
  await openAmounts('omar');
  fireEvent.press(await screen.findByRole('checkbox'));
  mockNextResponse({ key: 'confirmTopUP', isLost: true });
  await proceed();
  await screen.findByText('PaymentScreen');
  screen.unmount();

  personNamed('omar').creditLimit = 149_000;
  await openAmounts('omar');
  fireEvent.press(await screen.findByRole('checkbox'));
  await proceed();
  await waitFor(() => expect(told).toContain('Your credit limit can’t be more than ₹ 1,50,000'));
});

test('without an offer, the customer can’t choose an amount', async () => {
  await signInAs('omar');
  renderScreen(SelectFDScreen, undefined, others);
  await screen.findByText('Profile');
});

test.each([
  ['FD_CONFIRMED_BY_CUSTOMER', 'PaymentScreen'],
  ['REFUNDED', 'PaymentScreen'],
  ['PAYMENT_PENDING', 'PaymentScreen'],
  ['PAYMENT_RECEIVED', 'FDConfirmationPending'],
  ['FD_PENDING', 'FDConfirmationPending'],
  ['FD_CREATED', 'PostIncreaseFD'],
  ['FD_TOPUP_PAYMENT_NOT_STARTED', 'Choose an amount'],
  ['SOMETHING_NEW', 'Choose an amount'],
])('a top-up with the status %s continues with "%s"', async (status, next) => {
  await signInAs('omar');
  mockNextResponse({ key: 'fd_cli_status', status: 200, body: { status, newFDAmount: '10000' } });
  const { navigation } = renderScreen(LimitIncreaseLandingPage, undefined, others);
  await screen.findByText(next);
  // Going back doesn't open the next page again.
  if (next !== 'Choose an amount') act(() => navigation.goBack());
  if (next !== 'Choose an amount') await screen.findByText('home');
});

test('if the backend returns no confirmed amount, the customer chooses an amount again', async () => {
  await signInAs('omar');
  mockNextResponse({ key: 'fd_cli_status', status: 200, body: { status: 'FD_CONFIRMED_BY_CUSTOMER' } });
  renderScreen(LimitIncreaseLandingPage, undefined, others);
  await screen.findByText('SelectFDScreen');
});

test.each([
  ['PAYMENT_PENDING', 'PaymentScreen'],
  ['PAYMENT_RECEIVED', 'FDConfirmationPending'],
])(
  'a push notification for the choice of an amount opens the next step of a top-up with the status %s',
  async (status, next) => {
    await signInAs('omar');
    await readCreditLimitIncrease();
    mockNextResponse({ key: 'fd_cli_status', status: 200, body: { status, newFDAmount: '10000' } });
    renderScreen(SelectFDScreen, undefined, others);
    await screen.findByText(next);
  },
);

test('a typed amount is kept while the customer uses another app', async () => {
  await openAmounts('omar');
  fireEvent.press(await screen.findByText('Enter another amount'));
  typeKeys('Enter FD Amount', '12000');
  await act(comeBack);
  await waitFor(() => expect(requests('fd_cli_status')).toHaveLength(2));
  expect(screen.getByLabelText('Enter FD Amount')).toHaveProp('value', '12000');
});

async function openPayment(newFDAmount = 10_000) {
  const page = renderScreen(PaymentScreen, { status: 'CREATE', newFDAmount }, others);
  await screen.findByText(UPI);
  return page;
}
function pay(choice: string): void {
  phone.sdkChoices = [choice];
  fireEvent.press(screen.getByText(UPI));
}

test('a top-up updates the FDs and the credit limit, and the back button returns to the home page', async () => {
  await signInAs('omar');
  await Promise.all([deposits.fetch(), balances.fetch()]);
  const { pressBack } = await openPayment();
  pay('Pay');
  await screen.findByText('Payment received');
  expect(requests('paymentOrder')[0].query).toEqual({ method: 'upi', isTopUp: 'true', fdAmount: '10000' });
  expect(requests('fdDetails')).toHaveLength(2);
  expect(requests('balanceDetails')).toHaveLength(2);
  pressBack();
  await screen.findByText('home');
});

test.each([
  ['in paise', 1_000_000, undefined],
  ['in rupees', 10_000, undefined],
  ['that differs from the page', 1_005_050, '₹ 10,050.50'],
])('an order with an amount %s can be paid', async (_, amount, price) => {
  const open = jest.spyOn(gatewayCheckout, 'open').mockResolvedValue();
  await signInAs('omar');
  await openPayment();
  // The response has no list if the customer has never sent a transfer.
  mockNextResponse({ key: 'fdBankTransferStatus', status: 200, body: {}, times: 2 });
  mockNextResponse({ key: 'paymentOrder', status: 200, body: { txnId: 'fd-9', sdkPayload: { amount } } });
  mockNextResponse({ key: 'paymentOrderStatus', status: 200, body: { status: 'SUCCESS' } });
  fireEvent.press(screen.getByText(UPI));
  if (price) {
    const agree = await screen.findByText(`Pay ${price}`);
    expect(open).not.toHaveBeenCalled();
    fireEvent.press(agree);
  }
  await screen.findByText('Payment received');
  screen.getByLabelText(price ?? '₹ 10,000');
});

test('paying again asks first, even if the order had another amount than the chosen one', async () => {
  jest.spyOn(gatewayCheckout, 'open').mockResolvedValue();
  await signInAs('omar');
  await openPayment();
  mockNextResponse({
    key: 'paymentOrder',
    status: 200,
    body: { txnId: 'fd-9', sdkPayload: { amount: 1_005_050 } },
  });
  mockNextResponse({ key: 'paymentOrderStatus', status: 200, body: { status: 'PENDING' }, times: 99 });
  fireEvent.press(screen.getByText(UPI));
  fireEvent.press(await screen.findByText('Pay ₹ 10,050.50'));
  await screen.findByText('Your bank is confirming your payment');
  screen.unmount();
  forgetPlans();
  mockNextResponse({ key: 'paymentOrderStatus', status: 200, body: { status: 'SUCCESS' }, times: 99 });
  await waitFor(() => expect(told).toEqual(['Your FD of ₹ 10,050.50: paid']));
  await openPayment();
  fireEvent.press(screen.getByText(UPI));
  await screen.findByText('You have already made this payment');
});

test('after a restart of the app, a pending payment is still known, and paying again asks first', async () => {
  await signInAs('omar');
  await openPayment();
  pay('Pay, known tomorrow');
  await screen.findByText('Your bank is confirming your payment');
  screen.unmount();

  const omar = await signInAs('omar');
  await openPayment(50_000);
  pay('Pay');
  await screen.findByText('Your FD of ₹ 10,000');
  fireEvent.press(screen.getByText('Wait'));
  await screen.findByText('Have you already paid for your FD?');
  // The bank confirms the payment, so the next payment starts without a question.
  bankDay(omar);
  await waitFor(() => expect(told).toEqual(['Your FD of ₹ 10,000: paid']));
  fireEvent.press(screen.getByText(UPI));
  await screen.findByText('Payment received');
  screen.getByLabelText('₹ 50,000');
});

test('a customer who closes the checkout and pays in the bank’s app sees that the payment was received', async () => {
  const omar = await signInAs('omar');
  await openPayment();
  pay('Back');
  await waitFor(() => expect(requests('paymentOrderStatus')).not.toEqual([]));
  await screen.findByText(UPI);
  endOrder(omar.depositOrders[0], checkoutEnds.Pay);
  await screen.findByText('Payment received');
});

test('a refund is announced and doesn’t prevent the next payment', async () => {
  await signInAs('omar');
  await openPayment();
  pay('Pay, known tomorrow');
  await screen.findByText('Your bank is confirming your payment');
  screen.unmount();

  mockNextResponse({ key: 'paymentOrderStatus', status: 200, body: { status: 'REFUNDED' } });
  await openPayment();
  await waitFor(() => expect(told).toEqual(['Your FD of ₹ 10,000: you’ll get a refund']));
  mockNextResponse({ key: 'fd_cli_status', status: 200, body: { status: 'REFUNDED', newFDAmount: 10_000 } });
  pay('Pay');
  await screen.findByText('Payment received');
});

test.each([
  ['is pending', { status: 'PAYMENT_PENDING', newFDAmount: 50_000 }, 'Your earlier payment may be pending'],
  [
    'was made for this amount',
    { status: 'PAYMENT_RECEIVED', newFDAmount: 10_000 },
    'You have already made this payment',
  ],
  ['was made for another amount', { status: 'PAYMENT_RECEIVED', newFDAmount: 50_000 }, undefined],
])(
  'after a payment from another phone that %s, paying again asks the right question',
  async (_, body, question) => {
    await signInAs('omar');
    await openPayment();
    mockNextResponse({ key: 'fd_cli_status', status: 200, body, times: 9 });
    phone.sdkChoices = ['Back', 'Pay'];
    fireEvent.press(screen.getByText(UPI));
    if (question) {
      await screen.findByText(question);
      expect(requests('paymentOrder')).toEqual([]);
      fireEvent.press(screen.getByText('Pay again'));
    }
    await waitFor(() => expect(requests('paymentOrderStatus')).not.toEqual([]));
    // The last attempt didn't lead to a payment, so the next attempt asks again.
    fireEvent.press(await screen.findByText(UPI));
    if (question) fireEvent.press(await screen.findByText('Pay again'));
    await screen.findByText('Payment received');
  },
);

test('if the amount changes, the customer is asked only once about a pending payment', async () => {
  jest.spyOn(gatewayCheckout, 'open').mockResolvedValue();
  await signInAs('omar');
  await openPayment();
  const open = { status: 'PAYMENT_PENDING', newFDAmount: 50_000 };
  mockNextResponse({ key: 'fd_cli_status', status: 200, body: open, times: 9 });
  const order = { txnId: 'fd-9', sdkPayload: { amount: 1_005_050 } };
  mockNextResponse({ key: 'paymentOrder', status: 200, body: order });
  mockNextResponse({ key: 'paymentOrderStatus', status: 200, body: { status: 'SUCCESS' } });
  fireEvent.press(screen.getByText(UPI));
  fireEvent.press(await screen.findByText('Pay again'));
  fireEvent.press(await screen.findByText('Pay ₹ 10,050.50'));
  await screen.findByText('Payment received');
  expect(requests('fd_cli_status')).toHaveLength(2);
});

async function comeBack(): Promise<void> {
  await phone.send('appState', 'background');
  await phone.send('appState', 'active');
}

test('a bank transfer that arrives doesn’t close the page while the customer is about to pay', async () => {
  const omar = await signInAs('omar');
  await openPayment();
  receiveTopUp(omar, 10_000);
  await act(comeBack);
  pay('Pay');
  fireEvent.press(await screen.findByText('Done'));
  await screen.findByText(UPI);
  expect(requests('paymentOrder')).toEqual([]);
});
